import { balanceAxis, labelledPlaces } from './balanceAxis'

test.each([
  ['a small growth', [0, 3.5], [0, 4], [0, 6]],
  ['steps of ten', [10, 55], [0, 80], [0, 60]],
  ['not from 0', [19, 54], [12, 60], [10, 70]],
  ['hundreds', [0, 150], [0, 200], [0, 180]],
  ['a flat line', [5, 5, 5], [4, 8], [4, 10]],
  ['debts', [-5, -4.5], [-5, -1], [-5, 1]],
  ['no round numbers for four rows', [30, 260], [30, 283], [0, 300]],
])('the axis for %s', (_case, amounts, four, six) => {
  const ends = (rows: number) => Object.values(balanceAxis(amounts, rows)!).map((end) => Number(end.toFixed(4)))
  expect([ends(4), ends(6)]).toEqual([four, six])
})

const years = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index)
test.each([
  [years(3, 8), years(3, 8)],
  [years(40, 21), [40, 44, 48, 52, 56, 60]],
  [years(35, 30), [35, 50, 64]],
  [years(0, 9), [0, 2, 4, 6, 8]],
  [
    [1, 1, 2, 2, 3, 3, 4, 4, 5],
    [1, 2, 5],
  ],
])('names under the chart of %j', (xValues, names) => {
  expect(labelledPlaces(xValues).map((place) => xValues[place])).toEqual(names)
})
