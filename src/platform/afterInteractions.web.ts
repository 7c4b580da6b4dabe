/**
 * Runs the work at the next turn. In browsers no opening animation could stutter, and waiting for an idle moment would
 * only delay every screen.
 */
export function afterInteractions(work: () => void) {
  setTimeout(work)
}

/** The same as a promise. */
export const appAtRest = () => new Promise<void>(afterInteractions)
