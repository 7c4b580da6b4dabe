/*
 * Checks the report's pure functions: the period's text, the friend cards, the funnel, the ranking
 * rows and the scroll stops.
 */
import type { CapacityRankData, CustomerOperation } from '@/core/requests/weeklyReport'
import { snapOffsets } from '../home/snapOffsets'
import { periodText } from '../reportTexts'
import { getCardDataByTabIndex, handleFriendFunnelData } from './friendCards'
import { rankRows } from './rankRows'

// The end drops the year and month it shares with the start, and a missing start leaves no text at
// all.
test.each([
  ['2023-05-08', '2023-05-14', '2023年05月08日-14日'],
  ['2023-05-29', '2023-06-04', '2023年05月29日-06月04日'],
  ['2023-12-25', '2024-01-01', '2023年12月25日-2024年01月01日'],
  ['2023-05-08', '', '2023年05月08日'],
  ['', '2023-05-14', ''],
])('from "%s" to "%s"', (begin, end, text) => expect(periodText(begin, end)).toBe(text))

/**
 * The same figures go into all three groups, so a case needn't know which one a card reads.
 */
const operation = (figures: object) =>
  ({ retentionRate: figures, friendConversionRate: figures, tradingFriends: figures }) as unknown as CustomerOperation

test.each([
  ['risen', { investUserAllRateWeekNetInc: 0.0123 }, '+1.23%', '好友转化率上升'],
  ['fallen', { investUserAllRateWeekNetInc: -0.005 }, '-0.50%', '好友转化率下降'],
  ['unknown', {}, '--%', '好友转化率下降'],
])('a conversion rate that is %s', (_case, figures, keyFigure, title) => {
  expect(getCardDataByTabIndex(1, operation(figures))).toMatchObject({ keyFigure, rate: { title } })
})

test('friends who kept nothing are counted, and unknown ones are not', () => {
  const { counts } = getCardDataByTabIndex(0, operation({ fhuoStockUserWeekNetInc: 0 }))
  expect(counts.map(({ value }) => value)).toEqual(['0位', '--位'])
})

test('the funnel narrows, whatever the order of its rates', () => {
  const rates = { registerUserAllRate: 1, certifyUserAllRate: 0.3, investUserAllRateByFunnel: 0.5 }
  expect(handleFriendFunnelData(operation(rates)).map(({ title }) => title)).toEqual([
    '注册好友',
    '投资好友',
    '实名好友',
  ])
  // Without data the rates all count as 0, so the rows stay in their written order.
  expect(handleFriendFunnelData().map(({ title }) => title)).toEqual(['注册好友', '实名好友', '投资好友'])
})

const above = { previousShopmngName: '甲', previousShopmngRank: 4 }
const below = { nextShopmngName: '乙', nextShopmngRank: 6 }
// The last case lacks the upper neighbour's name, yet that row stays because the advisor's rank
// isn't 1.
test.each([
  ['first', { shopmngRank: 1, ...below }, ['我', '乙']],
  ['in the middle', { shopmngRank: 5, ...above, ...below }, ['甲', '我', '乙']],
  ['last', { shopmngRank: 5, ...above, nextShopmngName: '', nextShopmngRank: null }, ['甲', '我']],
  ['below somebody without a name', { shopmngRank: 5, ...below }, ['--', '我', '乙']],
])('an advisor who is %s', (_case, rank, names) => {
  expect(rankRows(rank as CapacityRankData).map(({ name }) => name)).toEqual(names)
})

// The second page starts at 500 and ends at 1200, so on a phone 500 high its foot is in view at
// 1200 - 500 = 700.
test('scrolling also rests at the foot of a page that is higher than the phone', () =>
  expect(snapOffsets([500, 700, undefined, 500], 500)).toEqual([500, 700, 1200]))
