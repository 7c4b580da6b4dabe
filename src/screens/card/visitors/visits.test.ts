import { slotScale } from './slotScale'
import { visitShares } from './visitShares'

test('all plans count as one kind, and bygone material not at all', () => {
  const visits = [1, 2, 5, 6, 8, 10, 12, 99].map((type) => ({ type, count: type }))
  expect(visitShares(visits).map(({ label, value }) => [label, value])).toEqual([
    ['Tavric早报', 5],
    ['Tavric早报', 12],
    ['其他', 99],
    ['Miravo统计', 18],
  ])
})

test.each([
  ['nothing', [], 5],
  ['few', [0, 4], 5],
  ['some', [5], 10],
  ['many', [3, 731], 1000],
])('the scale for %s', (_case, counts, top) => {
  const scale = slotScale(counts)
  expect(scale).toEqual([0, 1, 2, 3, 4, 5].map((step) => (top / 5) * step))
})
