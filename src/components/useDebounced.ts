import { debounce } from 'es-toolkit/function/debounce'
import { useEffect, useEffectEvent, useState } from 'react'

/**
 * Runs the action after the calls have paused for `wait` milliseconds, with the arguments of the last one. The pause
 * isn't affected by new drawings of the component.
 */
export function useDebounced<Args extends unknown[]>(action: (...args: Args) => void, wait: number) {
  const run = useEffectEvent(action)
  const [debounced] = useState(() => debounce((...args: Args) => run(...args), wait))
  useEffect(() => () => debounced.cancel(), [debounced])
  return debounced
}
