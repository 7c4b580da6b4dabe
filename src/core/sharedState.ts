import { useSyncExternalStore } from 'react'

/** One value that the whole app shares while it runs, for what is too small or too passing for the central store. */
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
    // The React compiler knows hooks by such names, and takes a call of any other function out of most renderings.
    useValue: () => useSyncExternalStore(subscribe, get, get),
  }
}
