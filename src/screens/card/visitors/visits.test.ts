import { markText, slotScale } from './slotScale'
import { visitShares, visitTotal } from './visitShares'

test('all plans count as one kind, and bygone material not in the total', () => {
  const visits = [1, 2, 5, 6, 8, 10, 12, 99].map((type) => ({ type, count: type }))
  expect(visitShares(visits).map(({ label, value }) => [label, value])).toEqual([
    ['Tavric早报', 1],
    ['Tavric早报', 5],
    ['nerita早报', 6],
    ['Tavric早报', 12],
    ['其他', 99],
    ['Miravo统计', 18],
  ])
  expect(visitTotal(visits)).toBe(134)
})

test.each([
  ['few', [0, 4], ['0', '1', '2', '3', '4', '5']],
  ['some', [10], ['0', '2.4', '4.8', '7.2', '9.6', '12']],
  ['many', [3, 731], ['0', '175', '351', '526', '702', '877']],
  ['countless', [123_000], ['0', '3万', '5.9万', '8.9万', '11.8万', '14.8万']],
])('the marks beside the bars of %s visits', (_case, counts, marks) => {
  const scale = slotScale(counts)
  expect(scale.map((mark) => markText(mark, scale.at(-1)!))).toEqual(marks)
})
