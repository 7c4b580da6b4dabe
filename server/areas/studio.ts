/*
 * Shows leaders the sales, activity and income of their studio. Months are numbers counted back
 * from the current one, which is 0, and become text such as "2030.05" at the edge: monthText
 * writes it and readMonth reads it back. The fees of a month come from the team's sales in that
 * month, and the yearly and monthly income both build on them. The current month is left out of
 * the income because it isn't paid yet.
 */
import dayjs from 'dayjs'
import { type Area, ok, page, refuse } from '../area'
import type { Advisor } from '../data/advisors'
import { KNOWN_MONTHS } from '../data/books'
import { day, daysAgo, monthStart } from '../data/days'
import { joinedDaysAgo } from '../data/partners'
import { share } from '../data/serviceFees'
import { activeIn, investedBy, membersIn, months, teamSales, teamTraded, tradedBy } from '../data/teams'

const round = (value: number, digits = 2) => Number(value.toFixed(digits))
/**
 * The month of dayjs starts at 0, so in March this asks for 2 + 1 = 3 months: the current one and
 * the two before it.
 */
const thisYear = () => months(dayjs().month() + 1)

/** The fees of a studio for a month. A month is paid after its end. */
function feesOf(leader: Advisor, monthsAgo: number) {
  const sales = teamSales(leader, [monthsAgo])
  // Sales of 1,000,000 in public funds give 4,000, and 200,000 in private funds give 2,000, so the
  // total of that month is 6,000.
  return { public: round(sales.public * 0.004), private: round(sales.private * 0.01) }
}
const total = (fees: ReturnType<typeof feesOf>) => round(fees.public + fees.private)
/**
 * Leaves out the first entry, the current month. In January nothing remains and the sum is 0.
 */
const yearFee = (leader: Advisor) =>
  round(
    thisYear()
      .slice(1)
      .reduce((sum, month) => sum + total(feesOf(leader, month)), 0),
  )

function showStudio(leader: Advisor) {
  // The share of members who were active in that month. It divides by the size of the team then,
  // so the team needs at least one member.
  const active = (monthsAgo: number) => activeIn(leader, monthsAgo) / membersIn(leader, monthsAgo).length
  // The average fee is divided by the number of finished months, at least 1, which avoids 0 / 0 in
  // January. The yearly activity is the mean of the monthly rates, so small and large teams weigh
  // the same. New managers are those who joined on or after the first of this month.
  return {
    teamLeaderUserId: leader.id,
    fzrName: leader.name,
    shopmngTeamName: leader.studio,
    allAmountYear: round(teamTraded(leader, thisYear())),
    monthAverageFee: round(yearFee(leader) / Math.max(1, dayjs().month())),
    activeRateYear: round(thisYear().reduce((sum, month) => sum + active(month), 0) / thisYear().length, 4),
    allAmountMonth: round(teamTraded(leader, [0])),
    managerNumMonth: membersIn(leader, 0).filter((person) => joinedDaysAgo(person) <= monthStart()).length,
    activeRateMonth: round(active(0), 4),
  }
}

/**
 * Keeps the year and month of the date, seven characters.
 */
const monthText = (monthsAgo: number) => day(monthStart(monthsAgo)).slice(0, 7)

/** Reads a month such as "2030.05", and returns how many months ago it was. */
function readMonth(text = '') {
  // Compares the first days of both months, so the day of the month has no influence.
  const monthsAgo = daysAgo(0)
    .startOf('month')
    .diff(dayjs(`${text.replace('.', '-')}-01`), 'month')
  // Coming months are negative and refused. Unreadable text gives NaN, which fails both
  // comparisons and is refused too.
  return monthsAgo >= 0 && monthsAgo < KNOWN_MONTHS ? monthsAgo : refuse('月份不正确')
}

/** Studios, which are teams of advisors with a leader. */
export const area: Area = {
  rest: {
    '/wd/wdStudio/queryStudioInfo': ({ advisor }) => ok(showStudio(advisor)),
    '/wd/wdStudio/queryStudioDetailsPage': ({ advisor, params }) => {
      const monthsAgo = readMonth(params.yearMonthStr)
      const members = membersIn(advisor, monthsAgo).map((person) => ({
        shopmngName: person.name,
        allAmountMonth: round(tradedBy(person, monthsAgo)),
        allInvestAmountMonth: round(investedBy(person, monthsAgo)),
        shopmngDate: day(joinedDaysAgo(person)),
      }))
      return ok({ studioDetailsInfo: members.sort((one, other) => other.allAmountMonth - one.allAmountMonth) })
    },
    '/wd/wdStudio/queryStudioIncome': (call) => {
      const { advisor } = call
      // Starts at last month, hence one month fewer than are known.
      const { total: count, rows } = page(call, months(KNOWN_MONTHS - 1, 1))
      return ok({
        yearFee: yearFee(advisor),
        lastMonthFee: total(feesOf(advisor, 1)),
        total: count,
        monthFeeList: rows.map((month) => ({
          commissionYear: monthText(month).slice(0, 4),
          commissionMonth: monthText(month),
          monthIncome: total(feesOf(advisor, month)),
          feId: monthText(month),
        })),
      })
    },
    '/wd/wdStudio/queryStudioIncomeMonthDetails': ({ advisor, params }) => {
      const fees = feesOf(advisor, readMonth(params.feId))
      // The parts of each group add up to 1. If one changes, another has to make up for it, or the
      // details no longer match the month's income.
      return ok({
        ...share(fees.private, {
          smManagerFee: 0.3,
          smManagerFeeAward: 0.1,
          smPerformanceAward: 0.15,
          smPurchaseFee: 0.45,
        }),
        ...share(fees.public, { gsmProgram: 0.08, shareFee: 0.05, otherFee: 0.02, gmServiceFee: 0.85 }),
      })
    },
  },
}
