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
