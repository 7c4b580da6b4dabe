import { todoPages } from './todoPages'

test.each([
  [0, [], 0],
  [4, [4], 168],
  [5, [4, 1], 190],
  [11, [4, 4, 3], 190],
])('%i todos lie on pages of %j', (count, sizes, height) => {
  const { pages, height: shown } = todoPages(Array.from({ length: count }, (_, index) => index))
  expect([pages.map(({ length }) => length), shown]).toEqual([sizes, height])
})
