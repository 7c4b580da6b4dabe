/*
 * Checks the diagnosis from raw period figures up to the labels on the cards. Small builders make
 * periods, products and accounts with defaults, so that each row names only what matters to it.
 * The last table runs the label and the bar heights for cash on the same amounts.
 */
import { toFamilyAsset } from '@/core/requests/customerFamilyAsset'
import type { PeriodAnalysis, ProductAnalysis } from '@/core/requests/familyAssetAnalysis'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { parseCashRatio } from './cashBars'
import { cashAccountDiagnosis, parsedDiagnosisResult, parseProductIncomeAnalysis } from './diagnosisRules'

const { JTJR_WJZZ } = ProductShelfCode
/**
 * The defaults carry both bad signs: 1 is below the base of 2, and place 60 of 100 lies in the
 * lower half.
 */
const period = (fundCycle: string, change: Partial<PeriodAnalysis> = {}): PeriodAnalysis => ({
  fundCycle,
  ratio: 1,
  baseRatio: 2,
  fundRank: '60/100',
  ...change,
})
const product = (fundCode: string, ...periods: PeriodAnalysis[]): ProductAnalysis => ({
  fundCode,
  fundName: fundCode,
  groupUrl: '',
  periods,
})
const asset = (currentWj: number | null, suggestWj: number, total = 100) =>
  toFamilyAsset({ wjFinanceAccountTotalAsset: total, financeAccountRatioInfoDTO: { currentWj, suggestWj } })

// Two such periods give four signs, enough for a fund. Place 50 of 100 is exactly half and no bad
// sign, which leaves three and so only the group.
test.each([
  ['four bad signs', [period('近1年'), period('近3年')], ['fund', 'group']],
  ['three', [period('近1年'), period('近3年', { fundRank: '50/100' })], ['group']],
  ['two in one year', [period('近1年')], ['group']],
  ['one', [period('近1年', { baseRatio: 1 })], []],
  ['none in the two times that count', [period('近6月')], []],
  [
    'figures that are missing',
    [period('近1年', { ratio: null, fundRank: '--' }), period('近3年', { fundRank: '' })],
    [],
  ],
])('a product with %s', (_case, periods, weakKinds) => {
  // The same periods go in as a fund and as a group to show both thresholds. A reason is drawn at
  // random, so only its opening can be checked.
  const [funds, groups] = [[product('A', ...periods)], [product('B', ...periods)]]
  const { weakProducts } = parseProductIncomeAnalysis(asset(50, 50), JTJR_WJZZ, { funds, groups })
  expect(weakProducts.map(({ kind }) => kind).sort()).toEqual(weakKinds)
  for (const { reason } of weakProducts) expect(reason).toMatch(/^本产品<e>近[13]年<\/e>/)
})

// A gap of 4.9 points passes and 5 fails. The unknown share is set against 3 on purpose: read as
// 0, it would be within the tolerance and the goal would wrongly count as reached.
test.each([
  ['in balance', asset(60.2, 55.3), [], '配置合理'],
  ['5 points too much', asset(60.3, 55.3), [], '1项待完善'],
  ['out of balance with a weak product', asset(30, 50), [product('A', period('近1年'))], '2项待完善'],
  ['a share that nobody knows', asset(null, 3), [], '1项待完善'],
  ['nothing held', asset(0, 50, 0), [], '未配置'],
])('steady growth: %s', (_case, custAsset, groups, label) => {
  const result = parseProductIncomeAnalysis(custAsset, JTJR_WJZZ, { funds: [], groups })
  expect(parsedDiagnosisResult(result, custAsset.wjFinanceAccountTotalAsset)).toBe(label)
})

// The bars are listed as held, then suggested. 1 of 500 is 0.002 and is raised to 0.05; 495 of 500
// is 0.99 and is lowered to 0.93, so the gap stays visible.
test.each([
  [0, 0, '配置合理', [0, 1]],
  [0, 500, '未配置', [0, 1]],
  [1, 500, '预留过少', [0.05, 1]],
  [495, 500, '预留过少', [0.93, 1]],
  [500, 500, '配置合理', [1, 1]],
  [1000, 500, '预留过多', [1, 0.5]],
])('%d yuan of cash where %d are suggested', (held, suggested, label, bars) => {
  expect(cashAccountDiagnosis(held, suggested)).toBe(label)
  expect(Object.values(parseCashRatio(held, suggested))).toEqual(bars)
})
