import { Keyboard, type KeyboardEventListener, type KeyboardEventName } from 'react-native'

export function addKeyboardListener(name: KeyboardEventName, handler: KeyboardEventListener): { remove(): void } {
  return Keyboard.addListener(name, handler)
}
