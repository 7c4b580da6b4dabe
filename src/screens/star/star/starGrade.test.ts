/*
 * Pins down how ratios, grades and rings are written at their limits: no value, values above 1,
 * unknown codes.
 */
import type { StarDetail } from '@/core/requests/starAdvisor'
import { generateCurrentStarVipIcon, generateStockItems, getStarWealthName, progressPercent } from './starGrade'
import { progressMessage } from './starProgressTexts'

// Percentages are cut to two decimals, not rounded: 0.99999 becomes 9999 hundredths and so 99.99%,
// while 1.2 would give 120 and is capped at 100.
test.each([
  [null, '0.00%'],
  [0, '0.00%'],
  [0.07, '7%'],
  [0.125, '12.5%'],
  [0.99999, '99.99%'],
  [1.2, '100%'],
])('a ratio of %s is written %s', (ratio, expected) => expect(progressPercent(ratio)).toBe(expected))

test('a grade that nobody knows counts as the one without a star', () => {
  expect(getStarWealthName('6')).toBe('五星财富顾问')
  expect(getStarWealthName('7')).toBe('财富顾问')
  expect(generateCurrentStarVipIcon(undefined).width).toBe(71)
})

test('a ring is never more than full', () => {
  const slices = generateStockItems(1, { stockScaleProgress: 1.5 } as StarDetail)
  expect(slices.map(({ value }) => value)).toEqual([1, 0])
})

// Equal grades give the text about keeping the grade, and a higher next grade gives the one about
// the reward.
test.each([
  ['4', '4', 0.5, '保星目标已完成50%，暂未满足保星标准！'],
  ['4', '4', 1, '保星目标已完成100%，恭喜达到最高星级！'],
  ['6', '6', 3.4, '保星目标已完成100%，恭喜达到最高星级！'],
  ['2', '3', 0, '当前目标已完成0.00%，升星后服务费收入提升0.5%'],
])('from grade %s to %s with %s', (currentStar, nextStar, upgradeProgress, expected) => {
  const detail = { currentStar, nextStar, upgradeProgress, groupSubscribeAwardTarget: 0.5 } as StarDetail
  expect(progressMessage(detail)).toBe(expected)
})
