/*
 * Builds the page of a public fund: its state, chart, net values and results. Handlers resolve the
 * fund by code and pass it to small functions that derive the fields. Money funds take their own
 * path in many places, since they show a yield instead of a daily change. A fund on first offer
 * has part of its details replaced. Sale state and stars are drawn from dice under keys made from
 * the fund's code.
 */
import { type Area, type Call, ok, page, refuse } from '../area'
import { day, daysAgo } from '../data/days'
import { benchmarkOf, fullNameOf, goalOf, noticesOf, scopeOf } from '../data/fundPapers'
import { accumulated, chartDays, courseOf, stagesOf, yearsOf } from '../data/fundResults'
import { findFund, navHistory, type Product, sevenDayYield } from '../data/products'
import { dice } from '../data/random'

const fundOf = ({ params }: Call): Product => findFund(params.fundCode) ?? refuse('未找到该基金')

/** Some funds can't be bought at the moment, or only in small amounts. */
function saleOf(fund: Product) {
  // The draws share one dice object, so their order matters, and a draw is skipped where the
  // condition before it already decides. For a money fund only the limit is drawn, as it is open
  // and redeemable in any case.
  const chance = dice(`sale ${fund.code}`)
  const isOpen = fund.kind === 'money' || chance.happens(0.85)
  // A limit requires an open sale, so a closed fund is never reported as limited.
  return { isLimited: isOpen && chance.happens(0.2), isOpen, canRedeem: fund.kind === 'money' || chance.happens(0.95) }
}

/**
 * Stars are drawn only from 1095 days of age; a fund of 1094 days gets 99.
 */
const starsOf = (fund: Product) => (fund.ageInDays < 1095 ? 99 : dice(`stars ${fund.code}`).int(2, 5))

function detailOf(fund: Product) {
  const isMoney = fund.kind === 'money'
  // The first entry is used as the newest day. With an empty history the net value and date stay
  // undefined and the change becomes "0.00".
  const [today] = navHistory(fund, 7)
  const [news] = noticesOf(fund)
  // Growth and yield are fractions that are sent as percentages in text: a growth of 0.0123
  // becomes "1.23", a yield of 0.0185 becomes "1.8500". The spread of the offer must stay last,
  // because it overrides fundStatus, establishmentDate and newsInfo set above it.
  return {
    fundCode: fund.code,
    fundName: fund.name,
    fullName: fullNameOf(fund),
    fundStatus: '0',
    fundType: fund.type,
    navType: isMoney ? '1' : '2',
    isSell: '1',
    largeApplyingMax: saleOf(fund).isLimited ? '10000' : '',
    fundNewestNetValue: today?.netValue,
    fundNewestNetValueDate: today?.date,
    moneyFundSevenDayAnnualProfit: isMoney ? (sevenDayYield(fund) * 100).toFixed(4) : null,
    fundDailyUpAndDown: isMoney ? null : ((today?.growth ?? 0) * 100).toFixed(2),
    fundStarLevel: starsOf(fund),
    fundAssetAmount: fund.size,
    fundAssetAmountDate: day(45),
    riskLevel: `0${fund.risk}`,
    establishmentDate: day(fund.ageInDays),
    recommendInfo: { newContent: reasonsOf(fund).join('<br />\r\n') },
    newsInfo: isMoney ? null : { newTitle: '最新公告', newContent: news?.title },
    ...(fund.offer && offerOf(fund, fund.offer)),
  }
}

const reasonsOf = (fund: Product) =>
  fund.kind === 'money' ? [fund.sellingPoint, '1元起购，随存随取，适合打理日常零钱', '规模大，流动性好'] : []

/** These fields replace the usual ones while a fund is offered for the first time. */
function offerOf(fund: Product, { from, until }: NonNullable<Product['offer']>) {
  // Redemption is expected 90 days after establishment: a fund 30 days old opens in 60 days. An
  // age of 0 means there is no establishment date yet, so both dates are sent as null below.
  const opensIn = daysAgo(fund.ageInDays).add(90, 'day')
  // The issue times are timestamps in milliseconds, unlike the other dates, which are text.
  return {
    fundStatus: '1',
    issueStartDate: daysAgo(from).add(9, 'hour').valueOf(),
    issueEndDate: daysAgo(until).add(17, 'hour').valueOf(),
    establishmentDate: fund.ageInDays ? day(fund.ageInDays) : null,
    fundClosePeriod: '3月',
    predictOpenRedeemDate: fund.ageInDays ? opensIn.format('YYYY-MM-DD') : null,
    investTarget: goalOf(fund),
    investField: scopeOf(fund),
    performanceBenchMark: benchmarkOf(fund),
    riskReturncharacter: `本基金为${fund.risk > 3 ? '中高' : '中低'}风险品种，其预期风险与预期收益与所投资的资产相称。`,
    newsInfo: null,
  }
}

/**
 * Serves both the chart and the history of money funds. Growth goes into accumulativeValue here,
 * while the history of open funds sends it as increaseRate.
 */
const moneyDay = ({ date, netValue, growth }: ReturnType<typeof navHistory>[number]) => ({
  subDate: date,
  netValue: netValue.toFixed(4),
  accumulativeValue: growth,
})

/**
 * Cuts out the requested page before converting, so toRow runs only for the rows sent, while the
 * count still covers the whole history.
 */
function history(call: Call, toRow: (day: ReturnType<typeof navHistory>[number]) => object) {
  const { total, rows } = page(call, navHistory(fundOf(call)))
  return ok({ fundHistoryNetValueCount: total, fundHistoryNetValueList: rows.map(toRow) })
}

/** The page of a public fund, with its state, its chart and its results. */
export const area: Area = {
  rest: {
    '/fund/fundInfoCommonUsed/fundDetailInfo': (call) => ok(detailOf(fundOf(call))),
    '/fund/fundInfoCommonUsed/fundTradeRule': (call) => {
      // The limit on purchases isn't part of this answer; detailOf reports it as largeApplyingMax.
      const { isOpen, canRedeem } = saleOf(fundOf(call))
      return ok({ fundApplyStatus: isOpen ? '1' : '0', fundRedeemStatus: canRedeem ? '1' : '0' })
    },
    '/fund/fundInfoCommonUsed/fundTrajectoryList': (call) => {
      const fund = fundOf(call)
      // Fund and index are computed over the same days, so that their two lines can share one
      // axis.
      const course = courseOf(fund, chartDays(fund, call.params.dateDuring))
      return ok({ fundNetInfo: { fundNetList: course.fund }, indexFundNetInfo: { indexFundNetList: course.index } })
    },
    '/fund/fundInfoCommonUsed/moneyFundNetValueList': (call) =>
      ok({ netValueList: chartDays(fundOf(call), call.params.dateDuring).map(moneyDay) }),
    '/fund/fundInfoCommonUsed/fundPerformanceList': (call) => ok({ performanceList: stagesOf(fundOf(call)) }),
    '/fund/fundInfoCommonUsed/fundAnnualIncrease': (call) => ok({ annualIncreaseList: yearsOf(fundOf(call)) }),
    '/fund/fundInfoCommonUsed/openFundHistoryNetValueList': (call) =>
      history(call, (day) => ({
        subDate: day.date,
        netValue: day.netValue.toFixed(4),
        accumulativeValue: accumulated(fundOf(call), day).toFixed(4),
        increaseRate: day.growth,
      })),
    '/fund/fundInfoCommonUsed/moneyFundHistoryNetValueList': (call) => history(call, moneyDay),
  },
}
