import { useEffect, useEffectEvent } from 'react'
import type { KeyboardEventListener, KeyboardEventName } from 'react-native'
import { addKeyboardListener } from './keyboardEvents'

function useKeyboardEvent(name: KeyboardEventName, handler: KeyboardEventListener) {
  const handle = useEffectEvent(handler)
  useEffect(() => {
    const subscription = addKeyboardListener(name, (event) => handle(event))
    return () => subscription.remove()
  }, [name])
}

export const useKeyboardDidShow = (handler: KeyboardEventListener) => useKeyboardEvent('keyboardDidShow', handler)
export const useKeyboardDidHide = (handler: KeyboardEventListener) => useKeyboardEvent('keyboardDidHide', handler)
/** Only iOS sends this event, before the keyboard moves. */
export const useKeyboardWillShow = (handler: KeyboardEventListener) => useKeyboardEvent('keyboardWillShow', handler)
export const useKeyboardWillHide = (handler: KeyboardEventListener) => useKeyboardEvent('keyboardWillHide', handler)
