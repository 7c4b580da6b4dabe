/*
 * Computes the dashboards from the sales and stock of a group of people. Each handler gets its
 * people from managedBy or consultants, may narrow them by city, team or id, and passes them to
 * functions that accept any such group, from one advisor to the whole company. Months are counted
 * backwards throughout, with 0 as the running month. Ranking lists pass through sorted at the end,
 * and trends run from the oldest month to the newest.
 */
import dayjs from 'dayjs'
import { type Area, type Call, ok, refuse } from '../area'
import { type Person, salesIn, stockIn } from '../data/books'
import { colleagues } from '../data/colleagues'
import { day, monthStart } from '../data/days'
import { bigClients, consultants, groupBy, managedBy, organisation, showBook } from '../data/ranges'
import { countStars, countStarsAt, starSystem, starsOf } from '../data/starSystem'

const round = (value: number, digits = 2) => Number(value.toFixed(digits))
/**
 * Gives consecutive month offsets: months(3, 1) is [1, 2, 3], the three months before the running
 * one.
 */
const months = (count: number, from = 0) => Array.from({ length: count }, (_, index) => from + index)
/** The last day of the month so many months ago, or today for the running month. */
const monthEnd = (monthsAgo: number) => day(monthsAgo ? monthStart(monthsAgo - 1) + 1 : 0)

// Targets

const newIn = (people: readonly Person[], monthsAgo: number[]) =>
  monthsAgo.reduce((sum, month) => {
    // Adds the public and private sales; the portfolios figure of the same record is left out.
    const sales = salesIn(people, month)
    return sum + sales.public + sales.private
  }, 0)

/** A tenth more than the sales of the twelve months before, spread evenly. */
const targetFor = (people: readonly Person[], monthCount: number) =>
  Math.round((newIn(people, months(12, 1)) * 1.1 * monthCount) / 12 / 100_000) * 100_000

/**
 * Returns one flat record, with field names put together from the group, the period and a suffix,
 * such as personalAllAmountMonthRate. Renaming a part changes the answer without a type error.
 */
function targets(people: readonly Person[]) {
  const thisMonth = dayjs().month()
  // Each pair holds the months begun so far and the full length. In May, month() is 4, so the
  // season has 2 of 3 months and the year 5 of 12.
  const periods = { Month: [1, 1], Season: [(thisMonth % 3) + 1, 3], Year: [thisMonth + 1, 12] } as const
  const entries = Object.entries(periods).flatMap(([period, [passed, length]]) => {
    const progress = (whose: string, whom: readonly Person[]) => {
      // Sales so far are set against the target for the full period. If the twelve months before
      // brought 12,000,000, a month's target is 12,000,000 * 1.1 / 12 = 1,100,000 and a season's
      // 3,300,000.
      const [amount, target] = [newIn(whom, months(passed)), targetFor(whom, length)]
      const name = `${whose}AllAmount${period}`
      return { [name]: round(amount), [`${name}Target`]: target, [`${name}Rate`]: round(amount / target, 4) }
    }
    // The part these people have in the sales of all colleagues over the same months, as a
    // fraction: 0.25 is a quarter.
    const share = newIn(people, months(passed)) / newIn(colleagues(), months(passed))
    return Object.entries({
      ...progress('unit', colleagues()),
      ...progress('personal', people),
      [`toUnitAllAmount${period}Rate`]: round(share, 4),
    })
  })
  return Object.fromEntries(entries)
}

// Stock

/** `count` periods of `length` months each. The running one is the last. */
function stockList(people: readonly Person[], length: number, count: number) {
  // Months of the running period that have begun, including the present one. For a length of 1 it
  // is 1.
  const passed = (dayjs().month() % length) + 1
  return months(count)
    .reverse()
    .map((periodsAgo) => {
      // The newest month of the period. With quarters in May, passed is 2: the running quarter
      // ends at 0, the one before at 2 (March), the next at 5 (December).
      const latest = periodsAgo ? passed + (periodsAgo - 1) * length : 0
      const stock = stockIn(people, latest)
      // Sales are added over the months of the period, while stock is read once, at its newest
      // month. The running period has only the months begun so far.
      const sales = months(periodsAgo ? length : passed, latest).map((month) => salesIn(people, month))
      const total = (name: 'portfolios' | 'public' | 'private') =>
        round(sales.reduce((sum, each) => sum + each[name], 0))
      // monthEnd steps back from the first day of the following month. On the 10th, the running
      // month began 9 days ago, so the previous one ended 10 days ago.
      return {
        dataDate: monthEnd(latest),
        fhuoStockAmount: round(stock.public),
        smStockAmount: round(stock.private),
        fhuoGroupAmount: total('portfolios'),
        fhuoAmount: total('public'),
        smAmount: total('private'),
      }
    })
}

// Ranges

const trend = (people: readonly Person[], monthsAgo = months(12)) =>
  monthsAgo.toReversed().map((month) => ({ id: month + 1, dataDate: monthEnd(month), ...showBook(people, month) }))

const starTrend = (people: readonly Person[]) => {
  // Offsets of the last month of five quarters, the running one being 0. In May they are 0, 2, 5,
  // 8 and 11.
  const quarters = months(5).map((quarter) => (quarter ? (dayjs().month() % 3) + 1 + (quarter - 1) * 3 : 0))
  // The running quarter counts the present stars, ended quarters those at that month.
  return quarters.toReversed().map((month) => ({
    id: month + 1,
    dataDate: monthEnd(month),
    starConsultantNum: month ? countStarsAt(people, month) : countStars(people),
  }))
}

/**
 * Counts all teams here, including those that the teams list leaves out for little stock.
 */
const showRange = (people: readonly Person[]) => ({
  ...showBook(people),
  teamNum: groupBy(people, 'team').length,
  starConsultantNum: countStars(people),
})

/** Teams and advisors with little stock are left out. */
const teams = (people: readonly Person[]) =>
  groupBy(people, 'team')
    .map(([team, members]) => ({
      id: team,
      shopmngTeamname: team,
      shopmngAreaname: members[0]!.city,
      ...showBook(members),
    }))
    .filter(({ allStockAmount }) => allStockAmount >= 1_000_000)
const advisors = (people: readonly Person[]) =>
  people
    .map((person) => ({
      id: person.id,
      shopmngId: person.id,
      shopmngName: person.name,
      shopmngTeamname: person.team,
      shopmngAreaname: person.city,
      ...showBook([person]),
    }))
    .filter(({ allStockAmount }) => allStockAmount >= 200_000)
/**
 * Login type '1' narrows the list to advisors with at least two stars. The stock limit in advisors
 * applies either way.
 */
const wealthAdvisors = (call: Call) =>
  call.params.loginType === '1'
    ? advisors(managedBy(call).filter((person) => starsOf(person) >= 2))
    : advisors(managedBy(call))

function areas(people: readonly Person[]) {
  // Fetched once, outside the loop over cities. A consultant is listed under each city in which
  // one of their people works.
  const everyConsultant = consultants()
  return groupBy(people, 'city').map(([city, members]) => ({
    id: city,
    shopmngAreaname: city,
    consultantList: everyConsultant
      .filter((consultant) => consultant.people.some((person) => person.city === city))
      .map(({ name }) => name)
      .join('、'),
    ...showRange(members),
  }))
}

/**
 * The chosen field must exist in the rows being sorted: teamNum and starConsultantNum come from
 * showRange, the two rates from queryAllTouGu.
 */
const sortFields: Record<string, string> = {
  '1': 'allStockAmount',
  '2': 'allAmountMonth',
  '3': 'allStockUser',
  '4': 'fhuoInvestUserMonth',
  '5': 'teamNum',
  '6': 'starConsultantNum',
  '7': 'personalAllAmountMonthRate',
  '8': 'toUnitAllAmountMonthRate',
}

/** Sorts by the rule and order of the call; "2" begins with the smallest. */
function sorted<Row extends object>({ params }: Call, rows: Row[]): Row[] {
  // A missing or unknown rule is refused instead of leaving the rows in arbitrary order.
  const field = sortFields[params.sortRule ?? ''] ?? refuse('排序方式不正确')
  const figureOf = (row: Row) => Number((row as Record<string, unknown>)[field])
  const direction = params.sortOrder === '2' ? 1 : -1
  // Sorts the given array in place, so pass one built for this answer. For 3 and 5, direction 1
  // gives -2 and puts 3 first; any order other than "2" puts 5 first.
  return rows.sort((one, other) => direction * (figureOf(one) - figureOf(other)))
}

/** The dashboards, on which leaders and institutional advisors see the figures of their people. */
export const area: Area = {
  rest: {
    '/lcsDataBoard/checkLoginPermission': ({ advisor }) => ok({ type: advisor.dashboards }),
    '/lcsDataBoard/queryLcsDataBoard': (call) => {
      const people = managedBy(call)
      // These counts use the filtered lists, so they match the rows that the team and advisor
      // lists show, not everyone in range.
      return ok({
        consultantUserName: call.advisor.name,
        chargeUserName: call.advisor.name,
        shopmngUnitname: organisation,
        areaNum: groupBy(people, 'city').length,
        teamNum: teams(people).length,
        starConsultantNum: wealthAdvisors(call).length,
        consultantNum: consultants().length,
        primaryClientNum: bigClients(people).length,
        ...targets(people),
      })
    },
    '/lcsDataBoard/queryLcsStockData': (call) => {
      const people = managedBy(call)
      return ok({
        monthList: stockList(people, 1, 12),
        quarterList: stockList(people, 3, 8),
        yearList: stockList(people, 12, 3),
      })
    },
    '/star/starSystem': (call) => ok(starSystem(managedBy(call))),

    '/lcsDataBoard/queryManagerRangeArea': (call) => ok(sorted(call, areas(managedBy(call)))),
    '/lcsDataBoard/queryManagerRangeAreaTrend': (call) => {
      const people = managedBy(call).filter(({ city }) => city === call.params.shopmngAreaname)
      return ok({ areaTrendList: trend(people), starConsultantTrendList: starTrend(people) })
    },
    '/lcsDataBoard/queryAllTouGu': (call) => {
      // The login type is set here and not taken from the call, so the shared goal does not vary
      // with what the client sends.
      const everybody = managedBy({ advisor: call.advisor, params: { loginType: '1' } })
      const goal = targetFor(everybody, 1)
      // Both rates divide the same sales of this month: 200,000 against an own target of 400,000
      // and a goal of 4,000,000 gives 0.5 and 0.05.
      const rows = consultants().map(({ id, name, people }) => ({
        id,
        consultantUserId: id,
        consultantUserName: name,
        personalAllAmountMonthRate: round(newIn(people, [0]) / targetFor(people, 1), 4),
        toUnitAllAmountMonthRate: round(newIn(people, [0]) / goal, 4),
        ...showRange(people),
      }))
      return ok(sorted(call, rows))
    },
    '/lcsDataBoard/queryTouGuTrend': ({ advisor, params }) => {
      managedBy({ advisor, params: { loginType: '1' } })
      // An unknown consultant is not refused; the trend then has its twelve rows over no people.
      return ok(trend(consultants().find(({ id }) => id === params.consultantUserId)?.people ?? []))
    },
    '/lcsDataBoard/queryManagerRangeTeam': (call) => ok(sorted(call, teams(managedBy(call)))),
    '/lcsDataBoard/queryManagerRangeTeamDetail': (call) => {
      const people = managedBy(call).filter(({ team }) => team === call.params.shopmngTeamname)
      // The trend includes the whole team, while the list beside it drops advisors below the stock
      // limit, so the two need not add up.
      return ok({ trendList: trend(people), teamList: advisors(people) })
    },
    '/lcsDataBoard/queryManagerRangeCaiguList': (call) => ok(sorted(call, wealthAdvisors(call))),
    '/lcsDataBoard/queryManagerRangeCaiguDetail': (call) =>
      ok(trend(managedBy(call).filter(({ id }) => id === call.params.shopmngId))),
    /** Only for institutional advisors, who look after single friends. */
    '/lcsDataBoard/queryManagerRangeBigClientList': ({ advisor, params }) =>
      ok(bigClients(managedBy({ advisor, params: { loginType: '2' } }), params.type)),
  },
}
