/*
 * Checks the rules of the fund page with plain values: the state of a fund, its trading line, and
 * the text and link that a shared fund carries.
 */
import type { FundDetailRecord } from '@/core/requests/funds'
import { fundShare, fundStateOf, tradeStatus } from './fundDetailRules'

// Codes are strings compared as numbers, so '04' counts as 4. The second row shows status 1
// winning over type 4, and the two rows with type 5 differ in the net-value kind alone.
test.each([
  ['1', '2', '2', 'subscribing'],
  ['1', '4', '1', 'subscribing'],
  ['0', '04', '2', 'money'],
  ['0', '5', '1', 'money'],
  ['0', '5', '2', 'ordinary'],
  ['', '3', '', 'ordinary'],
])('status %s, type %s and net-value kind %s: %s', (fundStatus, fundType, navType, expected) =>
  expect(fundStateOf({ fundStatus, fundType, navType })).toBe(expected),
)

test.each([
  ['1', '10000', { fundApplyStatus: 1, fundRedeemStatus: 0 }, '限大额开放申购 暂停赎回'],
  ['1', '', { fundApplyStatus: 0, fundRedeemStatus: 1 }, '暂停申购 开放赎回'],
  ['0', '', { fundApplyStatus: 1, fundRedeemStatus: 1 }, ''],
  ['1', '', null, ''],
])('sold %s, limit "%s", rule %j: "%s"', (isSell, largeApplyingMax, rule, expected) =>
  expect(tradeStatus({ isSell, largeApplyingMax }, rule)).toBe(expected),
)

/**
 * The net-value kind is left out: fundStateOf reads it for type 5 alone, and the cases here have
 * types 2 and 4.
 */
const detail = {
  fundCode: '900121',
  fundName: '甲',
  fundStatus: '0',
  fundType: '2',
  fundNewestNetValue: 1.2,
  moneyFundSevenDayAnnualProfit: null,
} as FundDetailRecord
/**
 * The '&' in the code and the name would split the link's query if it weren't escaped.
 */
const shared = { detail, fundCode: '9&x=1', fundName: '甲 & 乙', promoCode: 'A1', site: 'https://zirivu.example' }

test("a shared fund keeps its link whole, and says '--' for what is not known", () => {
  expect(fundShare({ ...shared, yearRatio: null })).toMatchObject({
    webpageUrl:
      'https://zirivu.example/wechat/#/fundinfo?code=9%26x=1&promoCode=A1&fundName=%E7%94%B2%20%26%20%E4%B9%99',
    description: '最新净值:1.2000\n近1年收益率:--\n选择Tavric，开始理财！',
  })
  expect(fundShare({ ...shared, detail: { ...detail, fundType: '4' } }).description).toBe(
    '万份收益:1.2000\n近七日年化:--\n选择Tavric，开始理财！',
  )
})
