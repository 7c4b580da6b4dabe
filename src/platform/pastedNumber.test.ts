import { numberForField, searchedText } from './pastedNumber'

test.each([
  ['a number as the app shows it', '168 7102 0190', '16871020190'],
  ['a number from the contacts of an iPhone', '\u202D168 7102 0190\u202C', '16871020190'],
  ['a name with a blank behind it', '林婉清 ', '林婉清'],
  ['a name of two words', 'Ada Lin', 'Ada Lin'],
])('searches for %s', (_case, typed, asked) => expect(searchedText(typed)).toBe(asked))

test.each([
  ['手机：+86 138-0013-8000（微信同号）', '13800138000'],
  ['¥1,200.50', '1200.50'],
  ['1.2亿', null], // stays as it is
])('a field for numbers is given %s', (pasted, number) => expect(numberForField(pasted)).toBe(number))
