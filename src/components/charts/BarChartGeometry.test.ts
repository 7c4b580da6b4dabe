/*
 * Checks the scale, the layout of the bars, the touch lookup and the choice of labels with plain
 * numbers, without rendering a chart. Expected positions come from barFrame, so they follow its
 * measures.
 */
import {
  barFrame,
  barWidth,
  type ChartBarObj,
  generateLineObjs,
  generateStarBottomDates,
  leastCount,
  nearestBar,
  topOfScale,
} from './BarChartGeometry'

test.each([
  ['nothing', [], 0],
  ['small amounts', [800], 1000],
  ['just above them', [20, 1001], 2000],
  ['a round amount stays', [300_000], 300_000],
  ['losses alone', [-500], 1000],
])('the top of the scale: %s', (_case, amounts, top) => expect(topOfScale(amounts, 1000)).toBe(top))

test('small counts stand on whole steps', () => {
  // A count of 42 is below 50 and gets the least top 60. 101 exceeds the least top of 100 and is
  // rounded up at its first digit to 200.
  const tops = [3, 7, 42, 99, 101].map((count) => topOfScale([count], leastCount([count])))
  expect(tops).toEqual([12, 20, 60, 100, 200])
})

test('what is there can be seen, and nothing is nothing', () => {
  const bars = generateLineObjs([0, 0.1, -500, 100], 100, 12)
  expect(bars.map(({ length }) => length)).toEqual([0, 2, 2, barFrame.base - barFrame.top])
})

test('bars end where the chart does, however many there are', () => {
  for (const count of [2, 12, 60]) {
    const width = barWidth(count, 12)
    const bars = generateLineObjs(Array(count).fill(1), 1, width)
    expect(bars[0]!.x - width / 2).toBeCloseTo(barFrame.left)
    expect(bars.at(-1)!.x + width / 2).toBeCloseTo(barFrame.right)
    expect(bars[1]!.x - bars[0]!.x).toBeGreaterThan(width)
  }
})

test('a finger picks the nearest bar, and the left one between two', () => {
  const bars = [10, 20, 30].map((x): ChartBarObj => ({ x, length: 1, touchY: 0 }))
  expect([0, 15, 16, 99].map((x) => nearestBar(bars, x))).toEqual([0, 0, 1, 2])
  expect(nearestBar([], 5)).toBe(-1)
})

test('names that would run into each other make room for the newest', () => {
  const names = ['1', '2', '3', '4']
  const bars = [100, 130, 160, 190].map((x): ChartBarObj => ({ x, length: 1, touchY: 0 }))
  // The bars are 30 apart, so a label of 58 needs every second bar. Counting starts at the last
  // one, which leaves indices 3 and 1.
  expect(generateStarBottomDates(names, bars, 58).map(({ text }) => text)).toEqual(['2', '4'])
})
