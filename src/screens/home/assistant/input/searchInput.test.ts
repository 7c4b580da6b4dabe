import { searchInput } from './searchInput'

test.each([
  ['林 ', '林 '],
  ['  ', ''],
  ['林👍', '林'],
  ['林❤️', '林'],
  ['1️⃣', '林'],
  ['🇨🇳', '林'],
  ['5#*①→', '5#*①→'],
])('"林" changed to "%s" is "%s"', (typed, expected) => expect(searchInput('林', typed)).toBe(expected))
