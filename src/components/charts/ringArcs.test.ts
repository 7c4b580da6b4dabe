/*
 * Checks the arcs by reading the large-arc flag and the end point back out of the path string. The
 * centre is 0 and the radius 1, so an end point is simply the sine and the negated cosine of its
 * angle.
 */
import { ringArcs } from './ringArcs'

const centre = { x: 0, y: 0 }
const arcs = (...values: number[]) =>
  ringArcs(
    values.map((value) => ({ value, color: 'red' })),
    centre,
    1,
  )
/** The flag for an arc of more than half the ring, and the end of the arc. */
const endOf = ({ d }: { d: string }) => /A 1 1 0 (\d) 1 (\S+) (\S+)/.exec(d)!.slice(1).map(Number)

test('shares follow one another around the ring', () => {
  const [quarter, rest] = arcs(100, 300)
  // 100 of 400 is a quarter turn, which ends at the right, at (1, 0).
  expect(endOf(quarter!)).toEqual([0, expect.closeTo(1, 4), expect.closeTo(0, 4)])
  expect(endOf(rest!)).toEqual([1, expect.closeTo(0, 4), expect.closeTo(-1, 4)])
  expect(rest!.startAngle).toBe(quarter!.endAngle)
  expect(arcs(-300, 100)[1]!.angle).toBeCloseTo(2 * Math.PI, 3)
})

test.each([
  ['one share', [5], 'red'],
  ['nothing to share', [0, 0], '#E9E9E9'],
])('%s makes a whole ring, whose ends must differ to be drawn', (_case, values, color) => {
  const ring = arcs(...values)
  expect(ring).toMatchObject([{ color }])
  // The ring starts at x = 0, so another x at its end proves a gap.
  expect(endOf(ring[0]!)[1]).not.toBe(0)
})
