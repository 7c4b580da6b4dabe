/*
 * Checks which advice a distribution of friends gets and how percentages are rounded. The advice
 * is recognised by its opening words, so the rest of a text can change without breaking a test.
 */
import type { LifecycleOverview } from '@/core/requests/lifecycle'
import { calculatePercent, getOverviewAdvise } from './lifecycleStages'

/**
 * Takes the counts in the order of the stages. With the default total of 100 each count reads as a
 * percentage. The cast is needed because the changes are left out.
 */
const overview = (counts: (number | null)[], total: number | null = 100) => {
  const [countXinshouqi, countChengzhangqi, countChengshuqi, countChenmoqi, countLiushiqi] = counts
  const stages = { countXinshouqi, countChengzhangqi, countChengshuqi, countChenmoqi, countLiushiqi }
  return { ...stages, countTotalLifecycle: total } as LifecycleOverview
}

// The limits are strict, so shares of exactly 10, 30, 30 and 20 percent trigger none of the rules.
// The pattern ^$ demands an empty text.
test.each([
  ['many new and many silent friends', overview([35, 25, 20, 20, 0]), /^您的好友群体属于净新增型/],
  ['few new and many silent friends', overview([5, 30, 29, 16, 20]), /^您正面临好友流失/],
  ['many new friends', overview([40, 20, 20, 10, 10]), /^新客开发小能手/],
  ['many growing ones', overview([20, 31, 31, 9, 9]), /^您开始具备忠实好友群体/],
  ['many mature ones', overview([20, 20, 31, 15, 14]), /^恭喜您拥有/],
  ['many silent ones', overview([20, 20, 20, 21, 19]), /^敲黑板了/],
  ['many lost ones', overview([20, 20, 20, 15, 25]), /^很遗憾/],
  ['every share just at its threshold', overview([10, 30, 30, 20, 10]), /^您目前好友分布比较健康/],
  ['no friends', overview([0, 0, 0, 0, 0], 0), /^$/],
  ['nothing known', null, /^$/],
])('the advice for %s', (_case, stages, advice) => expect(getOverviewAdvise(stages)).toMatch(advice))

// 1 of 8 is 12.5, which rounds up to 13%. A total of 0 and an unknown count both give "--".
test.each([
  [1, 8, '13%'],
  [29, 200, '15%'], // 14.5, which a fraction would miss
  [5, 0, '--'],
  [null, 8, '--'],
])('%s of %s is %s', (value, total, percent) => expect(calculatePercent(value, total)).toBe(percent))
