import type { CustomerTransInfo } from '@/core/requests/customerDetail'
import { statisticsOf, updateText } from './achievementRules'

test('of portfolios and funds only what is held is listed, of the account everything', () => {
  const info = {
    accumulatedProfit: -5,
    purchaseAmount: 0,
    redeemAmount: 0,
    cvqgcun: 3,
    cvStock: 1,
    qzCun: -1,
    hjcun: 0,
  }
  const { account, portfolio, fund } = statisticsOf(info as CustomerTransInfo)
  expect(account.map(({ value }) => value)).toEqual([-5, 0, 0])
  expect(portfolio.map(({ value }) => value)).toEqual([1, 3])
  expect(fund).toEqual([])
})

test.each([
  ['2030-03-31', '更新至03-31数据'],
  ['03-31', ''],
  ['', ''],
])('figures of "%s" say "%s"', (date, text) => expect(updateText(date)).toBe(text))
