import { Keyboard, type KeyboardEventListener, type KeyboardEventName } from 'react-native'

export function addKeyboardListener(name: KeyboardEventName, handler: KeyboardEventListener): { remove(): void } {
  return Keyboard.addListener(name, handler)
}

/** A field may have the focus without it: the back key hides the keyboard, and some phones have keys of their own. */
export const isKeyboardUp = (): boolean => Keyboard.isVisible()
