import type { KeyboardEvent } from 'react-native'
import type * as Phone from './keyboardEvents'

/** Also one of a web page in a frame, whose elements are of classes of their own. */
function isField(target: EventTarget | null): target is HTMLElement {
  const element = target as Partial<HTMLElement> | null
  return Boolean(element?.matches?.('input, textarea') || element?.isContentEditable)
}

/** A browser says nothing of its keyboard: it counts as open while a text field has the focus. */
export const addKeyboardListener: typeof Phone.addKeyboardListener = (name, handler) => {
  const isShow = name === 'keyboardDidShow'
  // Only iOS tells of the keyboard in advance.
  if (!isShow && name !== 'keyboardDidHide') return { remove() {} }
  const listener = ({ target, relatedTarget }: FocusEvent) => {
    if (isField(target) && !isField(relatedTarget)) handler(keyboardEvent())
  }
  const event = isShow ? 'focusin' : 'focusout'
  document.addEventListener(event, listener)
  return { remove: () => document.removeEventListener(event, listener) }
}

export const isKeyboardUp: typeof Phone.isKeyboardUp = () => isField(document.activeElement)

/** What a phone does at the back key before the app hears of it. Answers whether there was a keyboard to put away. */
export function putKeyboardAway({ activeElement }: Document): boolean {
  if (!isField(activeElement)) return false
  activeElement.blur()
  return true
}

function keyboardEvent(): KeyboardEvent {
  const endCoordinates = { screenX: 0, screenY: window.innerHeight, width: window.innerWidth, height: 0 }
  return { duration: 0, easing: 'keyboard', endCoordinates }
}
