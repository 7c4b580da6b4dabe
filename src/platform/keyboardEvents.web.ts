import type { KeyboardEvent } from 'react-native'
import type * as Phone from './keyboardEvents'

/** Checks no classes, since the elements of a web page in a frame have classes of their own. */
function isField(target: EventTarget | null): target is HTMLElement {
  const element = target as Partial<HTMLElement> | null
  return Boolean(element?.matches?.('input, textarea') || element?.isContentEditable)
}

/** Browsers send no events for the keyboard. It counts as open while a text field has the focus. */
export const addKeyboardListener: typeof Phone.addKeyboardListener = (name, handler) => {
  const isShow = name === 'keyboardDidShow'
  // Only iOS sends the events before the keyboard moves.
  if (!isShow && name !== 'keyboardDidHide') return { remove() {} }
  const listener = ({ target, relatedTarget }: FocusEvent) => {
    if (isField(target) && !isField(relatedTarget)) handler(keyboardEvent())
  }
  const event = isShow ? 'focusin' : 'focusout'
  document.addEventListener(event, listener)
  return { remove: () => document.removeEventListener(event, listener) }
}

export const isKeyboardUp: typeof Phone.isKeyboardUp = () => isField(document.activeElement)

/** Closes the keyboard first, as a phone does at the back key. Returns whether it was open. */
export function putKeyboardAway({ activeElement }: Document): boolean {
  if (!isField(activeElement)) return false
  activeElement.blur()
  return true
}

function keyboardEvent(): KeyboardEvent {
  const endCoordinates = { screenX: 0, screenY: window.innerHeight, width: window.innerWidth, height: 0 }
  return { duration: 0, easing: 'keyboard', endCoordinates }
}
