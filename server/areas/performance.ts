import dayjs from 'dayjs'
import { type Area, ok, page } from '../area'
import { privateReturns } from '../data/achievements'
import type { Advisor } from '../data/advisors'
import { isMoney, isPrivate, isPublic } from '../data/friendFacts'
import { friendsOf } from '../data/friends'
import { portfolioFields } from '../data/portfolioFields'
import { type Product, portfolios, type Series } from '../data/products'
import { addUp, purchaseMonths, total } from '../data/purchases'

const series: Series[] = ['CV', 'OZ', 'DK', 'HQW', 'PQ', 'QZ']

const isOtherPublic = (product: Product) => isPublic(product) && !isMoney(product)
/** Friends' purchases in the running month, quarter or year, given its length in months. */
const boughtIn = (advisor: Advisor, months: number) =>
  purchaseMonths(advisor)
    .slice(0, (dayjs().month() % months) + 1)
    .map(({ amounts }) => amounts)
/** "CVQG_MONTH_INVEST_AMOUNT"; one portfolio is sent with a word more. */
const monthField = (name = '') => `${name.replace('HQW_NINE', 'HQW_NINE_FHJ')}_MONTH_INVEST_AMOUNT`

const percent = (part: number, whole: number) => (whole ? `${((part / whole) * 100).toFixed(2)}%` : null)

/** The results of an advisor. */
export const area: Area = {
  rest: {
    '/wd/achievements/curYearAchievement': ({ advisor }) => {
      const bought = boughtIn(advisor, 12)
      return ok({
        sumYearTotalArchive: total(bought),
        publicHjInvestAmount: total(bought, isMoney),
        publicFhjInvestAmount: total(bought, isOtherPublic),
        privateInvestAmount: total(bought, isPrivate),
      })
    },
    '/wd/achievements/stockInfo': ({ advisor }) => {
      const friends = friendsOf(advisor)
      const back = privateReturns(advisor)
      const holdings = friends.flatMap((friend) => friend.holdings)
      const held = [addUp(holdings.map(({ product, value }) => ({ product, amount: value })))]
      const stocks = portfolios.map((portfolio) => [
        `${portfolioFields[portfolio.field!]}StockAmount`,
        total(held, (product) => product === portfolio),
      ])
      return ok({
        ...Object.fromEntries(stocks),
        hjStockAmount: total(held, isMoney),
        fhjStockAmount: total(held, ({ kind }) => kind === 'fund'),
        smPerformance: {
          totalStockAmount: total(held, isPrivate),
          totalHistoryAccumulativeClient: friends.filter(({ trades }) =>
            trades.some(({ product }) => isPrivate(product)),
          ).length,
          totalStockClient: friends.filter(({ holdings }) => holdings.some(({ product }) => isPrivate(product))).length,
        },
        investAmountM: total(boughtIn(advisor, 1), isPrivate),
        investAmountS: total(boughtIn(advisor, 3), isPrivate),
        investAmountHY: total(boughtIn(advisor, 6), isPrivate),
        investAmountY: total(boughtIn(advisor, 12), isPrivate),
        clearInvestUserRate: percent(back.returned, back.friends),
        clearInvestAmountRate: percent(back.back, back.redeemed),
        clearInvestUserNum: back.returned,
        clearInvestAmount: back.back,
        clearUserNum: back.friends,
        cleartAmount: back.redeemed,
      })
    },
    '/wd/achievements/monthAchievement': (call) => {
      const months = page(call, purchaseMonths(call.advisor))
      return ok({
        total: months.total,
        rows: months.rows.map(({ month, amounts }) => ({
          dataMonth: month,
          sumMonthArchive: total([amounts]),
          publicFhjInvestAmount: total([amounts], isOtherPublic),
          publicHjInvestAmount: total([amounts], isMoney),
          privateInvestAmount: total([amounts], isPrivate),
        })),
      })
    },
    /** Purchases by series and portfolio, month by month. */
    '/wd/achievements/investAmountList': (call) => {
      const months = page(call, purchaseMonths(call.advisor))
      const showMonth = ({ month, amounts }: (typeof months.rows)[number]) => ({
        DATA_DATE: month,
        ...Object.fromEntries(
          series.map((name) => [monthField(`${name}XL`), total([amounts], (product) => product.series === name)]),
        ),
        ...Object.fromEntries(
          portfolios.map((portfolio) => [
            monthField(portfolio.field),
            total([amounts], (product) => product === portfolio),
          ]),
        ),
      })
      return ok({ total: months.total, rows: months.rows.map(showMonth) })
    },
    /** Purchases by series: this month's, last month's and this year's. */
    '/wd/achievements/manager/investAmount': ({ advisor }) => {
      const [, lastMonth] = purchaseMonths(advisor)
      const periods = {
        MONTH: boughtIn(advisor, 1),
        LAST_MONTH: lastMonth ? [lastMonth.amounts] : [],
        YEAR: boughtIn(advisor, 12),
      }
      const amounts = series.flatMap((name) =>
        Object.entries(periods).map(([span, bought]) => [
          `${name}XL_${span}_INVEST_AMOUNT`,
          total(bought, (product) => product.series === name),
        ]),
      )
      return ok(Object.fromEntries(amounts))
    },
  },
}
