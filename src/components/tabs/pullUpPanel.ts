/** In points a second. A faster movement decides whether the panel opens, wherever it is let go. */
const FLING = 1200

// Worklets. Offsets go from 0 (the panel fills the screen) to `height` (it is hidden).

export function clampOffset(offset: number, height: number): number {
  'worklet'
  return Math.min(Math.max(offset, 0), height)
}

/** An open panel stays open only if it is let go near the top and wasn't moved down quickly. */
export function staysOpen(offset: number, velocity: number, height: number): boolean {
  'worklet'
  return offset < 0.25 * height && velocity < FLING
}

/** A panel that is pulled up opens after a quarter of the way, or if it was moved up quickly. */
export function opens(offset: number, velocity: number, height: number): boolean {
  'worklet'
  return offset < 0.75 * height || velocity < -FLING
}
