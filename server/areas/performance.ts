import dayjs from 'dayjs'
import { type Area, ok, page } from '../area'
import { invested, privateReturns, stockOf } from '../data/achievements'
import { isMoney, isPrivate, isPublic } from '../data/friendFacts'
import { friendsOf } from '../data/friends'
import { portfolioFields } from '../data/portfolioFields'
import { type Product, portfolios, type Series } from '../data/products'
import { type Purchase, purchaseMonths } from '../data/purchases'
import { monthOf, monthsUntilNow, yearOf } from '../data/summaries'

const series: Series[] = ['CV', 'OZ', 'DK', 'HQW', 'PQ', 'QZ']

const isOtherPublic = (product: Product) => isPublic(product) && !isMoney(product)
const sum = (purchases: Purchase[], fits: (product: Product) => boolean) =>
  Number(
    purchases
      .filter(({ product }) => fits(product))
      .reduce((total, { amount }) => total + amount, 0)
      .toFixed(2),
  )
/** "CVQG_MONTH_INVEST_AMOUNT"; one portfolio is sent with a word more. */
const monthField = (name = '') => `${name.replace('HQW_NINE', 'HQW_NINE_FHJ')}_MONTH_INVEST_AMOUNT`

const percent = (part: number, whole: number) => (whole ? `${((part / whole) * 100).toFixed(2)}%` : null)

/** What an advisor has achieved. */
export const area: Area = {
  rest: {
    '/wd/achievements/curYearAchievement': ({ advisor }) => {
      const year = yearOf(dayjs())
      return ok({
        sumYearTotalArchive: invested(advisor, year, () => true),
        publicHjInvestAmount: invested(advisor, year, isMoney),
        publicFhjInvestAmount: invested(advisor, year, isOtherPublic),
        privateInvestAmount: invested(advisor, year, isPrivate),
      })
    },
    '/wd/achievements/stockInfo': ({ advisor }) => {
      const friends = friendsOf(advisor)
      const back = privateReturns(advisor)
      /** In the running period of so many months. */
      const privately = (months: number) => invested(advisor, monthsUntilNow((dayjs().month() % months) + 1), isPrivate)
      const stocks = portfolios.map((portfolio) => [
        `${portfolioFields[portfolio.field!]}StockAmount`,
        stockOf(advisor, (product) => product === portfolio),
      ])
      return ok({
        ...Object.fromEntries(stocks),
        hjStockAmount: stockOf(advisor, isMoney),
        fhjStockAmount: stockOf(advisor, ({ kind }) => kind === 'fund'),
        smPerformance: {
          totalStockAmount: stockOf(advisor, isPrivate),
          totalHistoryAccumulativeClient: friends.filter(({ trades }) =>
            trades.some(({ product }) => isPrivate(product)),
          ).length,
          totalStockClient: friends.filter(({ holdings }) => holdings.some(({ product }) => isPrivate(product))).length,
        },
        investAmountM: privately(1),
        investAmountS: privately(3),
        investAmountHY: privately(6),
        investAmountY: privately(12),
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
        rows: months.rows.map(({ month, purchases }) => ({
          dataMonth: month,
          sumMonthArchive: sum(purchases, () => true),
          publicFhjInvestAmount: sum(purchases, isOtherPublic),
          publicHjInvestAmount: sum(purchases, isMoney),
          privateInvestAmount: sum(purchases, isPrivate),
        })),
      })
    },
    /** Purchases by series and portfolio, month by month. */
    '/wd/achievements/investAmountList': (call) => {
      const months = page(call, purchaseMonths(call.advisor))
      const showMonth = ({ month, purchases }: (typeof months.rows)[number]) => ({
        DATA_DATE: month,
        ...Object.fromEntries(
          series.map((name) => [monthField(`${name}XL`), sum(purchases, (product) => product.series === name)]),
        ),
        ...Object.fromEntries(
          portfolios.map((portfolio) => [
            monthField(portfolio.field),
            sum(purchases, (product) => product === portfolio),
          ]),
        ),
      })
      return ok({ total: months.total, rows: months.rows.map(showMonth) })
    },
    /** Purchases by series: this month's, last month's and this year's. */
    '/wd/achievements/manager/investAmount': ({ advisor }) => {
      const periods = {
        MONTH: monthOf(dayjs()),
        LAST_MONTH: monthOf(dayjs().subtract(1, 'month')),
        YEAR: yearOf(dayjs()),
      }
      const amounts = series.flatMap((name) =>
        Object.entries(periods).map(([span, period]) => [
          `${name}XL_${span}_INVEST_AMOUNT`,
          invested(advisor, period, (product) => product.series === name),
        ]),
      )
      return ok(Object.fromEntries(amounts))
    },
  },
}
