/*
 * Feeds real arcs from ringArcs into ringLabels and compares each label's quarter and its angle in
 * whole degrees.
 */
import { ringArcs } from './ringArcs'
import { ringLabels } from './ringLabels'

// Shares of 15, 15 and 70 have their middles near 27, 81 and 234 degrees. The first two share a
// quarter, so they move to 22.5 and 67.5.
test.each([
  ['one quarter each', [20, 30, 50], ['rightUp 45', 'rightDown 135', 'leftDown 225']],
  ['two arcs in a quarter', [15, 15, 70], ['rightUp 23', 'rightUp 68', 'leftDown 225']],
  ['a whole ring', [5], ['rightDown 135']],
  ['arcs without a length', [0, 0, 5], ['rightUp 23', 'rightUp 68', 'rightDown 135']],
])('labels stand in the quarter of their arc, each in its own place: %s', (_case, values, places) => {
  const items = values.map((value) => ({ value, color: 'red' }))
  const labels = ringLabels(ringArcs(items, { x: 0, y: 0 }, 1))
  expect(labels.map(({ quarter, angle }) => `${quarter} ${Math.round((angle * 180) / Math.PI)}`)).toEqual(places)
})
