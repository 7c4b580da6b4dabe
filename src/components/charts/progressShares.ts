/** Limits a percentage to the range from 0 to 100. */
export function validProgress(percent: number): number {
  return Math.min(Math.max(percent, 0), 100)
}

/** The percentage of the whole that is reached; 0 if there is no whole yet. */
export function reachedPercent(reached: number, whole: number): number {
  return whole ? validProgress((reached * 100) / whole || 0) : 0
}
