/*
 * Answers an advisor's questions about service fees: totals, lists by month and the details of one
 * month. The figures are worked out anew for each call from feeMonths and feeTotals, and nothing
 * is stored here. The `commission` operations total the `received` amounts, while the others total
 * `beforeTax`. Operations about a single month go through findMonth, which refuses a month that
 * has no fees.
 */
import dayjs from 'dayjs'
import { type Area, type Call, ok, page, refuse } from '../area'
import type { Advisor } from '../data/advisors'
import { showFeeDetail, showFeeMonth, showTraineeDetail } from '../data/feeDetails'
import { purchaseMonths } from '../data/purchases'
import { type FeeMonth, feeMonths, feeTotals, payOf } from '../data/serviceFees'

/**
 * Months are compared as text in the form YYYY-MM. A missing parameter matches nothing and is
 * refused too.
 */
const findMonth = (advisor: Advisor, month: string | undefined) =>
  feeMonths(advisor).find((fees) => fees.month === month) ?? refuse('该月暂无服务费')

/** The running month, whose fees aren't final yet. */
const runningMonth = (advisor: Advisor) => ({ commissionMonth: purchaseMonths(advisor)[0]?.month, serviceState: 0 })

/**
 * Used for the list and for the detail, so both have the same fields. `other` is taken out of the
 * spread because the reply calls it `otherTotal`.
 */
function showPay(month: FeeMonth) {
  const { other, ...pay } = payOf(month)
  return { dataDate: month.month, total: month.beforeTax, ...pay, otherTotal: other }
}

// Independent planners

/** The fees that an independent planner needs in a quarter, in yuan. */
const QUARTER_GOAL = 60_000

function assessPlanner({ advisor }: Call) {
  const lastMonth = dayjs().subtract(1, 'month')
  const isInQuarter = (date: dayjs.Dayjs) => (month: FeeMonth) => {
    // month() counts from 0: May is 4, 4 % 3 is 1, so the quarter starts one month earlier, on 1
    // April. April to June then have the distances 0 to 2, and March has -1.
    const start = date.startOf('month').subtract(date.month() % 3, 'month')
    const distance = dayjs(`${month.month}-01`).diff(start, 'month')
    return distance >= 0 && distance < 3
  }
  // Rounded to cents, as adding fractions in floating point can leave a tiny remainder.
  const earned = (fits: (month: FeeMonth) => boolean) =>
    Number(
      feeMonths(advisor)
        .filter(fits)
        .reduce((sum, { beforeTax }) => sum + beforeTax, 0)
        .toFixed(2),
    )
  // `currentQuarterEarnings` holds what is still needed for the goal: 45,000 earned gives 15,000,
  // and from 60,000 on it stays 0. In January the last month is December, so the quarter is 4.
  return {
    lastMonthEarnings: feeTotals(advisor, 'beforeTax').lastMonth,
    quarterByLastMonth: Math.floor(lastMonth.month() / 3) + 1,
    quarterByLastMonthEarnings: earned(isInQuarter(lastMonth)),
    yearByLastMonthEarnings: feeTotals(advisor, 'beforeTax').thisYear,
    currentQuarterEarnings: Number(Math.max(0, QUARTER_GOAL - earned(isInQuarter(dayjs()))).toFixed(2)),
  }
}

/** The income of advisors. */
export const area: Area = {
  rest: {
    '/wd/achievements/commissionTotal': ({ advisor }) => {
      const { lastMonth, thisYear, ever } = feeTotals(advisor, 'received')
      return ok({ curMonthCommission: lastMonth, curYearCommission: thisYear, leijiCommission: ever })
    },
    '/wd/achievements/commissionList': (call) => {
      const { advisor } = call
      // The running month is put in front before paging, so it takes up a row of the first page.
      const months = feeMonths(advisor).map((month) => showFeeMonth(advisor, month))
      return ok({
        ...page(call, [runningMonth(advisor), ...months]),
        curYearCommission: feeTotals(advisor, 'received').thisYear,
      })
    },
    '/wd/achievements/commissionDetail': ({ advisor, params }) =>
      ok(showFeeDetail(findMonth(advisor, params.commissionDate))),
    '/wd/achievements/commissionDetail/lc': ({ advisor, params }) =>
      ok(showTraineeDetail(findMonth(advisor, params.commissionDate))),

    '/wd/achievements/fapServiceFeeOverview': ({ advisor }) => {
      const { lastMonth, thisYear } = feeTotals(advisor, 'beforeTax')
      return ok({ monthServiceFee: lastMonth, yearServiceFee: thisYear })
    },
    '/wd/achievements/fapServiceFeeList': (call) =>
      ok({
        ...page(call, feeMonths(call.advisor).map(showPay)),
        yearIncome: feeTotals(call.advisor, 'beforeTax').thisYear,
      }),
    '/wd/achievements/fapServiceChargeDetail': ({ advisor, params }) =>
      ok(showPay(findMonth(advisor, params.dataDate))),

    '/wd/independentLcsAssess/performance': (call) => ok(assessPlanner(call)),
    '/wd/independentLcsAssess/earning': ({ advisor }) =>
      ok({
        yearEarning: feeTotals(advisor, 'beforeTax').thisYear,
        monthFeeList: feeMonths(advisor).map(({ month, beforeTax }) => ({
          id: month,
          dataDateStr: dayjs(`${month}-01`).format('YYYY年MM月'),
          totalFee: beforeTax,
        })),
      }),
    '/wd/independentLcsAssess/earningDetail': ({ advisor, params }) => {
      // The id is the month itself, as the `earning` operation hands it out.
      const month = findMonth(advisor, params.id)
      return ok({ earningDetailSum: month.beforeTax, earningDetail: payOf(month) })
    },
  },
}
