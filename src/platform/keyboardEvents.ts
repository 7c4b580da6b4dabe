import { Keyboard, type KeyboardEventListener, type KeyboardEventName } from 'react-native'

export function addKeyboardListener(name: KeyboardEventName, handler: KeyboardEventListener): { remove(): void } {
  return Keyboard.addListener(name, handler)
}

/** A field can have the focus without an open keyboard: the back key closes it, and some phones have real keys. */
export const isKeyboardUp = (): boolean => Keyboard.isVisible()
