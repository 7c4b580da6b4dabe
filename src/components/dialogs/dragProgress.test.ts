import { knobPlace, progressAt } from './dragProgress'

test('every number has its place on the track', () => {
  const numbers = Array.from({ length: 31 }, (_number, index) => index)
  expect(numbers.map((number) => progressAt(knobPlace(number, 310.5, 30), 310.5, 30))).toEqual(numbers)
})
