/** The number at a knob's place on the track; only the very start is 0. */
export function progressAt(x: number, trackLength: number, maxProgress: number): number {
  'worklet'
  // A knob set on a number's own place must not slip to the next one through rounding.
  return Math.min(Math.max(Math.ceil((x * maxProgress) / trackLength - 1e-6), 0), maxProgress)
}

export function knobPlace(progress: number, trackLength: number, maxProgress: number): number {
  return Math.min(Math.max((progress * trackLength) / maxProgress, 0), trackLength)
}
