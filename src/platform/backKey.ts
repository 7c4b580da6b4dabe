import { useEffect, useEffectEvent } from 'react'
import { type BackKeyHandler, addBackKeyListener as listenToPhone } from './hardwareBackKey'

export { type BackKeyHandler, exitApp } from './hardwareBackKey'

/**
 * The handlers of layers that cover the whole app. They are asked first, even if a screen below them was opened later.
 */
let covers: BackKeyHandler[] = []

export function addBackKeyListener(handler: BackKeyHandler) {
  return listenToPhone(() => covers.toReversed().some((cover) => cover()) || handler())
}

function addCover(cover: BackKeyHandler) {
  covers = [...covers, cover]
  const subscription = addBackKeyListener(() => false) // so that the covers are asked even when no screen listens
  return {
    remove() {
      covers = covers.filter((other) => other !== cover)
      subscription.remove()
    },
  }
}

/**
 * Calls the handler for the back key while `isEnabled` is true. With `isOverApp` it is asked before those of all
 * screens.
 */
export function useBackKey(handler: BackKeyHandler, isEnabled = true, isOverApp = false) {
  // A layer that has just closed must not take the next press, which may come before its listener is removed.
  const press = useEffectEvent(() => isEnabled && handler())
  useEffect(() => {
    if (!isEnabled) return
    const subscription = (isOverApp ? addCover : addBackKeyListener)(() => press())
    return () => subscription.remove()
  }, [isEnabled, isOverApp])
}
