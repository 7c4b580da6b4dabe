import { calculateSideResult } from './lifeStages'

// The picture is as wide as its scale, so positions equal points.
test.each([
  [18, 0, '财富起步期'],
  [26.5, 111.5, '财富起步期'],
  [35, 223, '财富起步期'],
  [50, 627, '财富积累期'],
  [100, 1264, '退休期'],
  [17, undefined, undefined],
  [101, undefined, undefined],
  [null, undefined, undefined],
])('at the age of %s', (age, left, title) => {
  const mark = calculateSideResult(1264, age)
  expect([mark?.left, mark?.title]).toEqual([left, title])
})
