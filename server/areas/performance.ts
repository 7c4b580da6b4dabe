import dayjs from 'dayjs'
import { type Area, ok } from '../area'
import { invested, privateReturns, serviceFees, stockOf } from '../data/achievements'
import { isMoney, isPrivate, isPublic } from '../data/friendFacts'
import { friendsOf } from '../data/friends'
import { portfolios, type Series } from '../data/products'
import { monthOf, monthsUntilNow, sinceEver, yearOf } from '../data/summaries'

/** The names under which the portfolios' stock is sent. */
const stockFields: Record<string, string> = {
  CV: 'cvPhZh',
  CVQG: 'cvQgZh',
  CVGG: 'cvGgZh',
  CVWJ: 'cvWjZh',
  CVJQ: 'cvJqZh',
  OZQY: 'ozqy',
  OZWB: 'ozwb',
  OZZS: 'ozzs',
  DKYF: 'dkYfZh',
  DKAX: 'dkAxZh',
  DKJY: 'dkjy',
  HQW_SIX: 'hqwSix',
  HQW_SEVEN: 'hqwSeven',
  HQW_EIGHT: 'hqwEight',
  HQW_NINE: 'hqwNine',
  PQQQ: 'pqqq',
  QZ: 'qz',
}
const series: Series[] = ['CV', 'OZ', 'DK', 'HQW', 'PQ', 'QZ']

const percent = (part: number, whole: number) => (whole ? `${((part / whole) * 100).toFixed(2)}%` : null)

/** What an advisor has achieved. */
export const area: Area = {
  rest: {
    '/wd/achievements/commissionTotal': ({ advisor }) =>
      ok({
        curMonthCommission: serviceFees(advisor, monthOf(dayjs().subtract(1, 'month'))),
        curYearCommission: serviceFees(advisor, yearOf(dayjs())),
        leijiCommission: serviceFees(advisor, sinceEver),
      }),
    '/wd/achievements/curYearAchievement': ({ advisor }) => {
      const year = yearOf(dayjs())
      return ok({
        sumYearTotalArchive: invested(advisor, year, () => true),
        publicHjInvestAmount: invested(advisor, year, isMoney),
        publicFhjInvestAmount: invested(advisor, year, (product) => isPublic(product) && !isMoney(product)),
        privateInvestAmount: invested(advisor, year, isPrivate),
      })
    },
    '/wd/achievements/stockInfo': ({ advisor }) => {
      const friends = friendsOf(advisor)
      const back = privateReturns(advisor)
      const privately = (months: number) => invested(advisor, monthsUntilNow(months), isPrivate)
      const stocks = portfolios.map((portfolio) => [
        `${stockFields[portfolio.field!]}StockAmount`,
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
