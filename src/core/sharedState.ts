import { useSyncExternalStore } from 'react'

/** One value that the whole app shares while it runs. Use it for things too small or too short-lived for the store. */
export function createSharedState<Value>(initial: Value) {
  let current = initial
  const listeners = new Set<() => void>()
  const get = () => current
  const subscribe = (listener: () => void) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }
  return {
    get,
    set(value: Value) {
      current = value
      for (const listener of listeners) listener()
    },
    // The name has to begin with "use": the React compiler takes it for a hook then. It would skip other calls in most
    // renderings.
    useValue: () => useSyncExternalStore(subscribe, get, get),
  }
}
