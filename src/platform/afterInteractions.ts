/** In milliseconds. After this time the work runs even if the app is still busy. */
const AT_LATEST = 1000

/** Runs the work when the app is idle, after it has finished drawing and answered the waiting touches. */
export function afterInteractions(work: () => void) {
  requestIdleCallback(work, { timeout: AT_LATEST })
}

/**
 * The same as a promise. Use `await appAtRest()` before drawing anything that could make a screen's opening animation
 * stutter.
 */
export const appAtRest = () => new Promise<void>(afterInteractions)
