// The blur of the shadow for each depth. The shadow is one unit lower than the number of the depth.
const BLURS = [1, 2, 4, 5, 8, 10, 10, 10, 12, 14, 15, 17, 19, 21, 22, 24, 26, 28, 29, 31, 33, 35, 36, 38]
const HIGHEST = BLURS.length - 1

/** The shadow of a card at a depth from 0 to 23. While `pressed` goes from 0 to 1, the card sinks by two levels. */
export function shadowStyle(depth: number, pressed: number) {
  'worklet'
  const from = Math.min(Math.max(depth, 0), HIGHEST)
  const to = Math.min(Math.max(depth - 2, 0), HIGHEST)
  const level = Math.floor(from + (to - from) * Math.min(Math.max(pressed, 0), 1))
  const blur = BLURS[level] ?? 1
  return {
    shadowOffset: { width: 0, height: Math.max(1, Math.floor((level + 1) / 2)) },
    shadowOpacity: ((level - 1) * (0.6 - 0.2)) / HIGHEST + 0.2,
    shadowRadius: ((blur - 1) * (16 - 1)) / (38 - 1) + 1,
    elevation: level + 1,
  }
}
