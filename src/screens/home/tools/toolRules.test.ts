import { TOOL_CODES_STICKY } from './toolEntries'
import { homeToolCodes, toolCategories } from './toolRules'

const nine = ['gzs', 'kjlx', 'phb', 'zlk', 'yljsq', 'fwf', 'yj', 'sxy', 'kqxy']

test.each([
  ['nothing loaded yet', undefined, false, TOOL_CODES_STICKY],
  ['an empty choice', [], false, TOOL_CODES_STICKY],
  ['a data board that is not theirs', ['shkb', 'zlk'], false, ['zlk', ...TOOL_CODES_STICKY.slice(0, 6)]],
  ["a manager's data board", ['shkb', 'zlk'], true, ['shkb', 'zlk', ...TOOL_CODES_STICKY.slice(0, 5)]],
  ['a usual tool chosen first', ['yxfa', 'jjjz'], false, ['yxfa', 'hkhb', 'tglj', 'fxzs', 'yxxs', 'grmp', 'sxy']],
  ['more than fit', nine, false, nine],
])('the home tab with %s', (_case, saved, canOpenDataBoard, shown) => {
  expect(homeToolCodes(saved, canOpenDataBoard)).toEqual(shown)
})

test('some tools are for those with the right to them', () => {
  const codesOf = (has: boolean) =>
    toolCategories({ hasStudio: has, canOpenDataBoard: has, hasTechnologyContract: has }).map(({ codes }) => codes)
  expect(codesOf(true)[1]).toEqual(['gzs', 'shkb', 'yxfa'])
  expect(codesOf(true)[3]?.at(-1)).toBe('kjlx')
  expect(codesOf(false)[1]).toEqual(['yxfa'])
  expect(codesOf(false)[3]?.at(-1)).toBe('yj')
})
