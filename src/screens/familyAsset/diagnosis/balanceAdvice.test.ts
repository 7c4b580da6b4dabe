/*
 * Pins the thresholds and directions of the balance advice. A table of held and suggested shares
 * runs through the recommendation for both parts, then single calls check the words that tell one
 * advice from another.
 */
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { parseRecommendShelfCode, returnsAdvice, steadyAdvice } from './balanceAdvice'

const { JTJR_WJZZ: STEADY, JTJR_ZQSY: RETURNS } = ProductShelfCode

// In the first row, 40 held against 30 suggested is +10 for steady growth, and 20 against 30 is
// -10 for returns, so both lead to returns. In the last, two nulls also count as the same.
test.each([
  ['both see too much steady growth', [40, 30, 20, 30], [RETURNS, RETURNS, true]],
  ['only steady growth is out of balance', [20, 30, 30, 30], [STEADY, null, false]],
  ['5 points are not enough', [35, 30, 25, 30], [null, null, true]],
])('what to recommend when %s', (_case, [currentWj, suggestWj, currentJq, suggestJq], [steady, returns, isSame]) => {
  const ratios = { currentWj, suggestWj, currentJq, suggestJq } as Parameters<typeof parseRecommendShelfCode>[1]
  expect(parseRecommendShelfCode(STEADY, ratios)).toEqual({ recommendShelfCode: steady, isSameShelfCode: isSame })
  expect(parseRecommendShelfCode(RETURNS, ratios).recommendShelfCode).toBe(returns)
})

test('the advice goes the way of the imbalance', () => {
  // Shares are expensive: nobody is advised to buy more of them.
  expect(steadyAdvice(-20, '3')).toMatch(/^当前持仓低于建议占比，可增配稳健资产/)
  expect(steadyAdvice(20, '3')).toMatch(/^当前持仓高于建议占比，可增配追求收益类资产/)
  expect(steadyAdvice(20, '')).toBe('')
  expect(returnsAdvice(5, '3')).toMatch(/^当前持仓比例高于建议占比/)
  // Buying in several steps needs both a gap beyond 5 points and risk level 4 or 5, so -8 is not
  // enough at level 3.
  expect(returnsAdvice(-8, '5')).toMatch(/多笔买入/)
  expect(returnsAdvice(-8, '3')).not.toMatch(/多笔买入/)
})
