/*
 * Checks which figures, signs and colours fundFigures gives for a fund in a tab, always asking for
 * the period of one year.
 */
import type { FundListItem } from '@/core/requests/productLists'
import { colors } from '@/res'
import { FUND_TABS, fundFigures } from './fundTabs'

const ONE_YEAR = 5
/**
 * The growth of three months and of one year differ, so "+0.40%" in the tab of all funds proves
 * that the chosen period is ignored there.
 */
const moneyFund = {
  fundType: '4',
  unitNv: 1,
  netValue: 0.5321,
  sevenDaysAnnualizeReturn: 1.8234,
  threeMonthGrowthRate: 0.4,
  oneYearGrowthRate: 1.9,
} as FundListItem
/**
 * A growth of null counts as 0, hence "0.00%" in the neutral colour.
 */
const youngFund = { fundType: '1', unitNv: 1.0312, oneYearGrowthRate: null } as FundListItem
/**
 * A missing price becomes "--", while -3.256 is still rounded to "-3.26%".
 */
const losingFund = { fundType: '3', unitNv: null, oneYearGrowthRate: -3.256 } as FundListItem

test.each([
  ['a money-market fund among its like', 'currency', moneyFund, '0.5321', '+1.8234%', colors.positive],
  ['a money-market fund among all', 'all', moneyFund, '1.0000', '+0.40%', colors.positive],
  ['a money-market fund among the best sellers', 'hot-sale', moneyFund, '0.5321', '+1.8234%', colors.positive],
  ['a fund too young for the period', 'stock', youngFund, '1.0312', '0.00%', colors.zero],
  ['a fund that has lost', 'bond', losingFund, '--', '-3.26%', colors.negative],
])('%s', (_case, key, fund, value, rate, color) => {
  const tab = FUND_TABS.find((each) => each.key === key)!
  expect(fundFigures(fund, tab, ONE_YEAR)).toEqual({ value, rate, color })
})
