/** Random numbers that are the same at every start. A friend's holdings or a fund's prices depend only on their id. */
export type Dice = {
  /** At least 0 and less than 1. */
  next(): number
  /** A whole number from `least` to `most`, including both. */
  int(least: number, most: number): number
  happens(probability: number): boolean
  pick<T>(from: readonly T[]): T
  /** A number around 0, rarely beyond 2 or -2. */
  swing(): number
  /** A round amount of money. Small ones are more frequent. */
  amount(least: number, most: number): number
}

export function dice(seed: string): Dice {
  let state = hash(seed)
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
  const int = (least: number, most: number) => least + Math.floor(next() * (most - least + 1))
  return {
    next,
    int,
    happens: (probability) => next() < probability,
    pick: (from) => from[int(0, from.length - 1)]!,
    swing: () => (next() + next() + next() + next() - 2) * 1.7,
    amount(least, most) {
      const sum = least * (most / least) ** next()
      const step = 10 ** Math.floor(Math.log10(sum)) / 2
      return Math.max(least, Math.round(sum / step) * step)
    },
  }
}

function hash(text: string): number {
  let value = 2166136261
  for (const character of text) value = Math.imul(value ^ character.codePointAt(0)!, 16777619)
  return value >>> 0
}
