type Options = { /** Milliseconds after which the work runs even if the app is still busy. */ atLatest?: number }

/** Runs the work once the app has drawn what it was drawing and answered the touches that were waiting. */
export function afterInteractions(work: () => void, { atLatest = 1000 }: Options = {}): { cancel(): void } {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, 0)
    return { cancel: () => clearTimeout(timer) }
  }
  const request = requestIdleCallback(() => work(), { timeout: atLatest })
  return { cancel: () => cancelIdleCallback(request) }
}

/** The same as a promise: `await appAtRest()` before drawing what could make a screen's entrance stutter. */
export function appAtRest(): Promise<void> {
  return new Promise((resolve) => void afterInteractions(resolve))
}
