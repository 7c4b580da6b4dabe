/** A fling faster than this, in points a second, decides by itself. */
const FLING = 1200

// Worklets: offsets run from 0 (the panel fills the screen) to `height` (it is out of sight).

export function clampOffset(offset: number, height: number): number {
  'worklet'
  return Math.min(Math.max(offset, 0), height)
}

/** An open panel stays only when it is let go near the top and not flung down. */
export function staysOpen(offset: number, velocity: number, height: number): boolean {
  'worklet'
  return offset < 0.25 * height && velocity < FLING
}

/** A panel pulled up by its button opens after a quarter of the way, or when it is flung up. */
export function opens(offset: number, velocity: number, height: number): boolean {
  'worklet'
  return offset < 0.75 * height || velocity < -FLING
}
