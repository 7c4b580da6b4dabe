import type { KeyboardEvent } from 'react-native'
import type * as Phone from './keyboardEvents'

const isField = (target: EventTarget | null) =>
  target instanceof HTMLElement && (target.matches('input, textarea') || target.isContentEditable)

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

function keyboardEvent(): KeyboardEvent {
  const endCoordinates = { screenX: 0, screenY: window.innerHeight, width: window.innerWidth, height: 0 }
  return { duration: 0, easing: 'keyboard', endCoordinates }
}
