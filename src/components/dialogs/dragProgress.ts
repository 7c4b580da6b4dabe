/** The number at a place of the track. Only its very beginning is 0. */
export function progressAt(x: number, trackLength: number, maxProgress: number): number {
  'worklet'
  // Rounding errors must not move a knob from its own number to the next one.
  return Math.min(Math.max(Math.ceil((x * maxProgress) / trackLength - 1e-6), 0), maxProgress)
}

export function knobPlace(progress: number, trackLength: number, maxProgress: number): number {
  return Math.min(Math.max((progress * trackLength) / maxProgress, 0), trackLength)
}
