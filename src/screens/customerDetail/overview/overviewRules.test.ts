import { calculateInvestPlanCount, holdAssetTotal, proposalText, reachedShare } from './overviewRules'

test('automatic investments are counted over all accounts and kinds', () => {
  const root = {
    cashAccount: { fundPlanList: [{}, {}], groupPlanList: null },
    financeAccount: { groupPlanList: [{}], hsGroupPlanList: [{}] },
    persionAccount: { walletPlanList: [{}] },
  }
  expect(calculateInvestPlanCount(root)).toBe(5)
  expect(calculateInvestPlanCount({ cashAccount: null })).toBe(0)
  expect(calculateInvestPlanCount(null)).toBe(-1)
})

test.each([
  ['all holdings', 1000, 200, true, 1200],
  ['without the permission for the exchange platform', 1000, 200, false, 1000],
  ['funds alone', 1000, null, true, 1000],
  ['the exchange platform alone', null, 200, true, 200],
])('the total of the holdings: %s', (_case, totalAsset, jjsTotal, canSeeExchange, total) => {
  expect(holdAssetTotal({ custAsset: { totalAsset }, jjsTotal }, canSeeExchange)).toBe(total)
})

test.each([
  ['half of it', 50, 100, 0.5],
  ['more than suggested', 300, 100, 1],
  ['some where nothing is suggested', 50, 0, 1],
  ['nothing where nothing is suggested', 0, 0, 0],
  ['nobody knows', 50, null, 0],
])('a slice is filled by what is reached: %s', (_case, current, suggested, share) => {
  expect(reachedShare(current, suggested)).toBe(share)
})

test('a proposal without a title shows its advice as plain text', () => {
  expect(proposalText({ title: '', continue_advice: '<p class="a">继续&nbsp;<b>持有</b>\n</p>' })).toBe('继续持有')
})
