/*
 * Checks which cell a dragged point belongs to, with seven cells in rows of four, and how the list
 * of keys changes after a move.
 */
import { cellPlace, movedTo, nearestCell } from './sortableCells'

/**
 * Neighbouring cells start 92 apart (80 + 12), so an x of 50 rounds to column 1.
 */
const layout = { columns: 4, width: 80, height: 80, gap: 12 }

test.each([
  ['where it was', cellPlace(5, layout), 5],
  ['a little past the middle', { x: 50, y: 3 }, 1],
  ['beyond the left edge', { x: -400, y: 92 }, 4],
  ['behind the last cell', { x: 276, y: 92 }, 6],
  ['far below', { x: 0, y: 900 }, 6],
])('a cell dragged %s', (_case, { x, y }, index) => expect(nearestCell(x, y, 7, layout)).toBe(index))

test('the others close up behind a moved cell', () => {
  expect(movedTo(['a', 'b', 'c', 'd'], 'd', 0)).toEqual(['d', 'a', 'b', 'c'])
  expect(movedTo(['a', 'b', 'c', 'd'], 'a', 2)).toEqual(['b', 'c', 'a', 'd'])
})
