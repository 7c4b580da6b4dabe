import dayjs from 'dayjs'
import { type Area, ok } from '../area'
import { invested, registeredThisMonth, stockOf } from '../data/achievements'
import type { Advisor } from '../data/advisors'
import { day, daysAgo } from '../data/days'
import { friendsOf } from '../data/friends'
import { monthOf, monthsUntilNow, yearOf } from '../data/summaries'

/** Periods are quarters. */
const lastDay = () =>
  dayjs()
    .startOf('month')
    .add(3 - (dayjs().month() % 3), 'month')
    .subtract(1, 'day')
const thisQuarter = () => monthsUntilNow((dayjs().month() % 3) + 1)
const everything = () => true

/** What an advisor's friends have to invest in a quarter, for the present level and for the next. */
const KEEP = 3_000_000
const RISE = 10_000_000

function levelOf(amount: number) {
  if (amount >= RISE) return '即将晋升'
  return amount >= KEEP ? '保级成功' : '未保级'
}

function assess(advisor: Advisor) {
  if (!advisor.isAssessed) return null
  const amount = invested(advisor, thisQuarter(), everything)
  return {
    FAP_USER_NAME: advisor.name,
    FAP_LEVEL: 'FAP3',
    FAP_STATE: '考核中',
    MODIFY_TYPE: amount >= RISE ? '晋升' : '考核中',
    LEVEL_KEEP: levelOf(amount),
    CHECK_END_DATE: lastDay().format('YYYY-MM-DD'),
    CHECK_END_DAYS: lastDay().diff(daysAgo(0), 'day'),
    CURRENT_MONTH: dayjs().month() + 1,
    USER_NEW: registeredThisMonth(advisor),
    ACC_INVEST_CLIENT_NUM: friendsOf(advisor).length,
    CHECK_INVEST_AMOUNT: amount,
    PAUM_SEASON: stockOf(advisor, everything),
    LEVEL_UP_NEED: Math.max(0, RISE - amount),
    STANDARD_AMOUNT_M: amount / 3,
    STANDARD_AMOUNT_Y: invested(advisor, yearOf(dayjs()), everything),
    RETENTION_RATE: 92.6,
    INDUCATION_TIME: day(advisor.joinedDaysAgo),
    NEXT_ASSESSMENT_TIME: lastDay().add(1, 'day').format('YYYY-MM-DD'),
  }
}

/** The department's figures are in ten thousand yuan. */
function assessDepartment(advisor: Advisor) {
  if (!advisor.isAssessed) return { FAOTWarningFlag: false }
  const inWan = (amount: number) => Number((amount / 10_000).toFixed(2))
  const amount = invested(advisor, thisQuarter(), everything)
  return {
    FAOTWarningFlag: true,
    currentLevel: 'V2',
    checkState: levelOf(amount),
    checkInvestAmount: inWan(amount),
    checkPaum: inWan(stockOf(advisor, everything)),
    allInvestAmountMonth: inWan(invested(advisor, monthOf(dayjs()), everything)),
  }
}

/** How the company assesses its advisors. */
export const area: Area = {
  rest: {
    '/wd/achievements/fapAssessWarn': ({ advisor }) => ok(assess(advisor)),
    '/wd/FAOTAssessmentWarning/queryFAOTAuthority': ({ advisor }) => ok(assessDepartment(advisor)),
  },
}
