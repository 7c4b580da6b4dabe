import { debounce } from 'es-toolkit/function/debounce'
import { useEffect, useEffectEvent, useState } from 'react'

/**
 * Runs the action once the calls have paused for `wait` milliseconds, with what the last one gave. One window for as
 * long as the component lives, whatever new function each drawing brings.
 */
export function useDebounced<Args extends unknown[]>(action: (...args: Args) => void, wait: number) {
  const run = useEffectEvent(action)
  const [debounced] = useState(() => debounce((...args: Args) => run(...args), wait))
  useEffect(() => () => debounced.cancel(), [debounced])
  return debounced
}
