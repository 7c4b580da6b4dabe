import { useRef } from 'react'

/**
 * Runs the first call and ignores those that follow within `wait` milliseconds, even if the component is drawn again.
 * Returns true if the call was run.
 */
export function useThrottled<Args extends unknown[]>(action: (...args: Args) => void, wait: number) {
  const lastTime = useRef(Number.NEGATIVE_INFINITY)
  return (...args: Args): boolean => {
    const time = performance.now() // isn't affected when the phone's clock is changed
    if (time - lastTime.current < wait) return false
    lastTime.current = time
    action(...args)
    return true
  }
}
