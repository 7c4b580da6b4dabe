import { NavigationRouteContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { createSharedState } from '@/core/sharedState'
import { isIOS } from '@/res/device'

/** The keys of the screens that can't be closed by a swipe at the moment. A key appears once for each reason. */
export const heldScreens = createSharedState<readonly string[]>([])

/**
 * On iPhones a swipe from the edge closes the screen with everything that is open on it. It doesn't while `isHeld` is
 * true.
 */
export function useHoldScreen(isHeld: boolean) {
  const key = useContext(NavigationRouteContext)?.key
  useEffect(() => {
    if (!isIOS || !isHeld || !key) return
    heldScreens.set([...heldScreens.get(), key])
    return () => heldScreens.set(heldScreens.get().toSpliced(heldScreens.get().indexOf(key), 1))
  }, [isHeld, key])
}
