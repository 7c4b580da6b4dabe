/** Milliseconds after which the work runs even if the app is still busy. */
const AT_LATEST = 1000

/** Runs the work once the app has drawn what it was drawing and answered the touches that were waiting. */
export function afterInteractions(work: () => void) {
  requestIdleCallback(work, { timeout: AT_LATEST })
}

/** The same as a promise: `await appAtRest()` before drawing what could make a screen's entrance stutter. */
export const appAtRest = () => new Promise<void>(afterInteractions)
