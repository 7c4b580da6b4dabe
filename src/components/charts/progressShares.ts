/** Brings a percentage into 0 to 100. */
export function validProgress(percent: number): number {
  return Math.min(Math.max(percent, 0), 100)
}

/** How much of the whole is reached, in percent; nothing when there is no whole yet. */
export function reachedPercent(reached: number, whole: number): number {
  return whole ? validProgress((reached * 100) / whole || 0) : 0
}
