import { useEffect } from 'react'
import { updateGestureEnable } from '@/core/store/slices/gestureEnable'
import { store } from '@/core/store/store'

/** For screens that only their own buttons may close: turns off the swipe back while they are open. */
export function useSwipeBackOff() {
  useEffect(() => {
    store.dispatch(updateGestureEnable(false))
    return () => void store.dispatch(updateGestureEnable(true))
  }, [])
}
