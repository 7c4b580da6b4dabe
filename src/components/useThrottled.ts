import { useRef } from 'react'

/**
 * Lets the first call through and drops those that follow within `wait` milliseconds, whatever new function each drawing
 * brings. Answers whether the call went through.
 */
export function useThrottled<Args extends unknown[]>(action: (...args: Args) => void, wait: number) {
  const lastTime = useRef(Number.NEGATIVE_INFINITY)
  return (...args: Args): boolean => {
    const time = performance.now() // goes on evenly when the phone's clock is set back
    if (time - lastTime.current < wait) return false
    lastTime.current = time
    action(...args)
    return true
  }
}
