/*
 * Checks how rankings are grouped into grades and how the deciding figure is written, with rows
 * that carry just the fields a case needs.
 */
import type { HonorRankItem } from '@/core/requests/honorRoll'
import { groupingDataByListTagName, rankFigure } from './honorLists'

/**
 * The tag is unknown and the row is cast, so a case can pass a number where the type would forbid
 * it.
 */
const row = (tagName: unknown, figures: Partial<HonorRankItem> = {}) => ({ tagName, ...figures }) as HonorRankItem
/**
 * User ids are the positions in the tags, so '0,2' means that the first and third rows came
 * through in their order. A medal is reduced to whether there is one.
 */
const shown = (category: string, tags: unknown[]) =>
  groupingDataByListTagName(
    category,
    tags.map((tag, index) => row(tag, { userId: String(index) })),
  ).map(({ title, medal, rows }) => [title, medal !== null, rows.map(({ userId }) => userId).join()])

test.each([
  [
    'the best grade first, whatever the order of the ranking',
    'CF_LCS_LIST',
    ['3', '1', '3', '5'],
    [
      ['入围钻石理财师', true, '1'],
      ['入围银牌理财师', true, '0,2'],
      ['入围一步之遥', false, '3'],
    ],
  ],
  [
    'the fourth grade of a list that has no bronze as the last, and no fifth',
    'BK_MANAGER_LIST',
    ['1', '4', '5'],
    [
      ['入围钻石经理人', true, '0'],
      ['入围一步之遥', false, '1'],
    ],
  ],
  ['family offices by their plain titles', 'JIABAN_SERVICE_LIST', ['4'], [['一步之遥', false, '0']]],
  ['no row whose grade is a number', 'CF_LCS_LIST', [1], []],
  ['nothing of a list that it does not know', 'NEW_LIST', ['1'], []],
])('shows %s', (_case, category, tags, expected) => expect(shown(category, tags)).toEqual(expected))

// A count of 0 is shown as missing, just like an empty amount.
test.each([
  ['CF_LCS_LIST', { amount: '500' }, '0.05万'],
  ['CF_LCS_LIST', { amount: null }, '--万'],
  ['CF_LCS_LIST', { amount: '' }, '--万'],
  ['JIABAN_SERVICE_LIST', { orderNum: 12 }, '12件'],
  ['JIABAN_SERVICE_LIST', { orderNum: 0 }, '--件'],
])('%s ranks by %j as %s', (category, figures, expected) =>
  expect(rankFigure(category, row('1', figures))).toBe(expected),
)
