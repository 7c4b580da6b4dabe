import { firstRow, tickerRoll } from './tickerRoll'

// The column of the indices A, B, C; rows 0 and 4 are copies.
const column = ['C', 'A', 'B', 'C', 'A']

test.each([
  ['up', ['C', 'A', 'B', 'C', 'A', 'B']],
  ['down', ['A', 'C', 'B', 'A', 'C', 'B']],
] as const)('rolling %s shows %j without a jump', (direction, shown) => {
  let row = firstRow(direction, 3)
  let seen = column[row]
  for (const expected of shown) {
    const roll = tickerRoll(direction, row, 3)
    expect([seen, column[roll.from]]).toEqual([expected, expected])
    seen = column[roll.to]
    row = roll.to
  }
})
