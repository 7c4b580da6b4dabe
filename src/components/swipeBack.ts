import { NavigationRouteContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { createSharedState } from '@/core/sharedState'
import { isIOS } from '@/res/device'

/** The keys of the screens that no swipe closes at the moment, each as often as there are reasons. */
export const heldScreens = createSharedState<readonly string[]>([])

/** An iPhone's swipe from the edge takes the whole screen, with all that is open on it. While `isHeld`, it doesn't. */
export function useHoldScreen(isHeld: boolean) {
  const key = useContext(NavigationRouteContext)?.key
  useEffect(() => {
    if (!isIOS || !isHeld || !key) return
    heldScreens.set([...heldScreens.get(), key])
    return () => heldScreens.set(heldScreens.get().toSpliced(heldScreens.get().indexOf(key), 1))
  }, [isHeld, key])
}
