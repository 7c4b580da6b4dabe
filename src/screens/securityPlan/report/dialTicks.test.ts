import { dialTicks, litTicks } from './dialTicks'

test('the ticks run clockwise from the lower left and change their colour on the way', () => {
  const ticks = dialTicks({ lineNums: 50, startColor: '#FFA556', endColor: '#5078ED' })
  const [first, last] = [ticks[0]!, ticks.at(-1)!]
  expect([first.color, last.color]).toEqual(['#ffa556', '#5378e9'])
  expect([first.from.x < 90, first.from.y > 90, last.from.x > 90, last.from.y > 90]).toEqual([true, true, true, true])
  expect(ticks[24]!.from.y).toBeLessThan(5)
  expect(first.from.x + last.from.x).toBeCloseTo(180)
})

test.each([
  [0, 0],
  [0.01, 1],
  [0.29, 14],
  [0.5, 25],
  [1, 50],
])('a rate of %d lights %d ticks of 50', (rate, lit) => expect(litTicks(rate, 50)).toBe(lit))
