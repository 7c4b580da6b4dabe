/*
 * Checks the arithmetic of the charts with plain numbers and without rendering: scales and their
 * labels, curve points, the item under a touch and the date labels. The tests that need positions
 * share one frame. Their expected x values, from 58 to 358, hold only while
 * dimensions.chartDashFromX is 58.
 */
import { chartFrame, getDates, itemAt, paddedScale, plot, roundScale, scaleLabels } from './chartGeometry'

const frame = chartFrame(368, 200) // its grid is 300 wide and 160 high

// For 4 and 0 a step of 1 spans exactly 4, but the range must be smaller than the span, so 1.2 is
// taken. For 12.34 and 0.5 a step of 3 is wide enough but ends at 12, so 4 follows. For 1700 and
// -10 even the last candidate, 500, fails: it runs from -500 to 1500. The plain range is then cut
// into four.
test.each([
  ['as wide as four steps', [4, 0], { max: 4.8, min: 0, gap: 1.2 }],
  ['flat', [2, 2], { max: 5, min: 1, gap: 1 }],
  ['around 0', [3.2, -1.5], { max: 4.8, min: -1.6, gap: 1.6 }],
  ['too high for the first fitting step', [12.34, 0.5], { max: 16, min: 0, gap: 4 }],
  ['all losses', [-3, -7.5], { max: -2.8, min: -8.4, gap: 1.4 }],
  ['wide', [150, -20], { max: 150, min: -50, gap: 50 }],
  ['too wide for any round step', [1700, -10], { max: 1700, min: -10, gap: 427.5 }],
])('the scale of returns that are %s', (_case, values, expected) => {
  const scale = roundScale(values)
  for (const key of ['max', 'min', 'gap'] as const) expect(scale[key]).toBeCloseTo(expected[key])
})

test('labels name the grid lines, and no line is minus nothing', () => {
  expect(scaleLabels(roundScale([3.2, -1.5]), 2, '%')).toEqual(['4.80%', '3.20%', '1.60%', '0.00%', '-1.60%'])
  expect(scaleLabels(paddedScale([2, 3]), 4, '%')).toEqual(['3.1000%', '2.8000%', '2.5000%', '2.2000%', '1.9000%'])
})

test('curves span the grid, whatever their number of points', () => {
  const scale = { max: 3, min: 1, gap: 0.5 }
  const ends = (values: number[]) => [plot(values, scale, frame)[0], plot(values, scale, frame).at(-1)]
  expect(ends([1, 2, 3])).toEqual([
    { x: 58, y: 175 },
    { x: 358, y: 15 },
  ])
  expect(ends([3, 1])[1]).toEqual({ x: 358, y: 175 })
  // A single value stays at the left end, and equal limits must not lead to a division by zero.
  expect(plot([7], { max: 7, min: 7, gap: 0 }, frame)).toEqual([{ x: 58, y: 175 }])
})

// With five items each part is 60 wide and includes its right edge: 60 still gives item 0, and
// 60.5 gives item 1. Touches outside the grid go to the nearest item. With no items the result is
// 0, which is no valid index.
test.each([
  [0, 5, 0],
  [58 + 60, 5, 0],
  [58 + 60.5, 5, 1],
  [58 + 299, 5, 4],
  [900, 5, 4],
  [58 + 150, 3, 1],
  [200, 0, 0],
])('a touch at %d finds among %d items number %d', (x, count, expected) =>
  expect(itemAt(x, count, frame)).toBe(expected),
)

test('the dates shown are the first, the middle and the last', () => {
  const texts = (days: string) => getDates([...days], frame).map(({ text, textAnchor }) => text + textAnchor)
  expect(texts('abcdefg')).toEqual(['astart', 'dmiddle', 'gend'])
  expect(texts('ab')).toEqual(['astart', 'bend'])
  expect(texts('a')).toEqual(['astart'])
})
