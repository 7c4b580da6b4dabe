import { numberAmongWords, searchedText } from './pastedNumber'

test.each([
  ['a number as the app shows it', '168 7102 0190', '16871020190'],
  ['a number from the contacts of an iPhone', '\u202D168 7102 0190\u202C', '16871020190'],
  ['a name with a blank behind it', '林婉清 ', '林婉清'],
  ['a name of two words', 'Ada Lin', 'Ada Lin'],
])('searches for %s', (_case, typed, asked) => expect(searchedText(typed)).toBe(asked))

test.each([
  ['the words around a number', '手机：+86 138-0013-8000（微信同号）', '13800138000'],
  ['no point that was typed fast', '5.', null],
])('a field for numbers loses %s', (_case, added, taken) => expect(numberAmongWords(added)).toBe(taken))
