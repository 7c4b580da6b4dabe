/** The two places at which the sheet comes to rest. */
export const RAISED = 0
export const LOWERED = 500

/** Where the sheet goes when the finger leaves it there. */
export function restOf(position: number): number {
  'worklet'
  return position > 125 ? LOWERED : RAISED
}
