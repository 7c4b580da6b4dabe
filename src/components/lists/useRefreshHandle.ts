import { type Ref, useImperativeHandle, useRef } from 'react'

/** The home tab calls this when it comes to the front or is pulled down. */
export type RefreshHandle = { refresh(): void }

const LEAST_INTERVAL = 3000

/**
 * Lets the home tab refresh a panel. Coming to the front, a pull and the panel's own first load may happen together, so
 * only the first call within three seconds loads. Returns the same function for the panel.
 */
export function useRefreshHandle(ref: Ref<RefreshHandle> | undefined, load: () => void) {
  const lastTime = useRef(Number.NEGATIVE_INFINITY)
  const refresh = () => {
    const time = performance.now()
    if (time - lastTime.current < LEAST_INTERVAL) return
    lastTime.current = time
    load()
  }
  useImperativeHandle(ref, () => ({ refresh }))
  return refresh
}
