import { useEffect, useEffectEvent } from 'react'
import { addBackKeyListener, type BackKeyHandler } from './hardwareBackKey'

export { addBackKeyListener, type BackKeyHandler, exitApp } from './hardwareBackKey'

/** Answers the back key while the component lives and `isEnabled` holds. */
export function useBackKey(handler: BackKeyHandler, isEnabled = true) {
  const press = useEffectEvent(handler)
  useEffect(() => {
    if (!isEnabled) return
    const subscription = addBackKeyListener(() => press())
    return () => subscription.remove()
  }, [isEnabled])
}
