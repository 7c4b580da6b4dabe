import { useEffect, useEffectEvent } from 'react'
import { type BackKeyHandler, addBackKeyListener as listenToPhone } from './hardwareBackKey'

export { type BackKeyHandler, exitApp } from './hardwareBackKey'

/** What lies over the whole app. Screens may still open below it, and would otherwise be asked first. */
let covers: BackKeyHandler[] = []

export function addBackKeyListener(handler: BackKeyHandler) {
  return listenToPhone(() => covers.toReversed().some((cover) => cover()) || handler())
}

function addCover(cover: BackKeyHandler) {
  covers = [...covers, cover]
  const subscription = addBackKeyListener(() => false) // where no screen listens
  return {
    remove() {
      covers = covers.filter((other) => other !== cover)
      subscription.remove()
    },
  }
}

/** Answers the back key while the component lives and `isEnabled` holds; over the whole app, before any screen. */
export function useBackKey(handler: BackKeyHandler, isEnabled = true, isOverApp = false) {
  // What has just closed must not take a press that comes before its listener is removed.
  const press = useEffectEvent(() => isEnabled && handler())
  useEffect(() => {
    if (!isEnabled) return
    const subscription = (isOverApp ? addCover : addBackKeyListener)(() => press())
    return () => subscription.remove()
  }, [isEnabled, isOverApp])
}
