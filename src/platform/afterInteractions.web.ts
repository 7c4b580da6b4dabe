/**
 * Runs the work next. In browsers no screen slides in that it could disturb, and waiting for an idle moment would show
 * every screen later.
 */
export function afterInteractions(work: () => void) {
  setTimeout(work)
}

/** The same as a promise. */
export const appAtRest = () => new Promise<void>(afterInteractions)
