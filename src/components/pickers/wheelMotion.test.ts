/*
 * Checks the calculations without rendering a wheel: `rowAt` must undo the placement by `rowLook`,
 * `release` must end on an existing row within the limits of its duration, and `draggedTo` must
 * slow the wheel only outside its ends.
 */
import { draggedTo, ROW_HEIGHT, release, rowAt, rowLook, WHEEL_HEIGHT } from './wheelMotion'

test('a touch finds the row that is drawn under it', () => {
  const offset = 10 * ROW_HEIGHT
  for (const row of [8, 9, 10, 11, 12]) {
    const { translateY } = rowLook(row * ROW_HEIGHT - offset)
    expect(rowAt(offset, WHEEL_HEIGHT / 2 + translateY, 31)).toBe(row)
  }
})

// A speed of 1500 adds 500 pixels: from row 4, 184 + 500 = 684, and 684 / 46 is about 14.9, so the
// wheel stops at row 15.
test.each([
  ['left at rest, it takes the nearest row', { offset: 4.4 * ROW_HEIGHT, speed: 0 }, 4],
  ['flicked, it goes on', { offset: 4 * ROW_HEIGHT, speed: 1500 }, 15],
  ['flicked back', { offset: 12 * ROW_HEIGHT, speed: -1500 }, 1],
  ['it stops at its last row', { offset: 25 * ROW_HEIGHT, speed: 4000 }, 30],
  ['pulled beyond its first row, it returns', { offset: -40, speed: -300 }, 0],
])('%s', (_case, { offset, speed }, expected) => {
  const { row, duration } = release(offset, speed, 31)
  expect(row).toBe(expected)
  expect(duration).toBeGreaterThanOrEqual(250)
  expect(duration).toBeLessThanOrEqual(1000)
})

test('beyond its ends it gives way by a third', () => {
  expect([-90, 46, 30 * ROW_HEIGHT + 90].map((offset) => draggedTo(offset, 31))).toEqual([
    -30,
    46,
    30 * ROW_HEIGHT + 30,
  ])
})
