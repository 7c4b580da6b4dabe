/** The two positions in which the sheet can stay. */
export const RAISED = 0
export const LOWERED = 500

/** The position to which the sheet moves after the finger has left it. */
export function restOf(position: number): number {
  'worklet'
  return position > 125 ? LOWERED : RAISED
}
