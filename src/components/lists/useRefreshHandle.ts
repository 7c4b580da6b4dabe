import { type Ref, useImperativeHandle, useRef } from 'react'

/** What the home tab asks of its panels when it comes to the front or is pulled down. */
export type RefreshHandle = { refresh(): void }

const LEAST_INTERVAL = 3000

/**
 * Lets the home tab load a panel anew. Coming to the front, a pull and the panel's own first load may fall together: of
 * calls within three seconds only the first one loads. Gives the panel the same function.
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
