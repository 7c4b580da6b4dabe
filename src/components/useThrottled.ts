import { useRef } from 'react'

type Call = { handler: unknown; wait: number; time: number }

/**
 * Lets the first call through and drops those that follow within `wait` milliseconds. Another handler starts afresh:
 * what a button now stands for has not been done yet. Answers whether the call went through.
 */
export function useThrottled<Args extends unknown[]>(handler: (...args: Args) => void, wait: number) {
  const last = useRef<Call>(undefined)
  return (...args: Args): boolean => {
    const time = performance.now() // goes on evenly when the phone's clock is set back
    const isSame = last.current?.handler === handler && last.current.wait === wait
    if (isSame && time - (last.current?.time ?? 0) < wait) return false
    last.current = { handler, wait, time }
    handler(...args)
    return true
  }
}
