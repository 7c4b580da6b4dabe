/*
 * Reports the sales of the people whom an institutional advisor supervises: totals, the ten best
 * advisors and the teams. The caller is looked up among the consultants, and one who isn't found
 * gets null instead of a refusal. Amounts are added up in yuan and converted to 万 for the reply.
 */
import dayjs from 'dayjs'
import { type Area, type Call, ok } from '../area'
import { type Person, salesIn } from '../data/books'
import { consultants, groupBy, organisation } from '../data/ranges'
import { months, tradedBy } from '../data/teams'

/** Amounts are sent in 万 yuan. */
const inWan = (yuan: number) => Number((yuan / 10_000).toFixed(2))
/**
 * Public and private sales together, in yuan. Without a month it takes the current one.
 */
const traded = (people: readonly Person[], monthsAgo = 0) => {
  const sales = salesIn(people, monthsAgo)
  return sales.public + sales.private
}
/**
 * A team's full name begins with its city, which is cut off by length because the app gets the
 * city in a field of its own.
 */
const teamName = ({ city, team }: Person) => team.slice(city.length)

/**
 * Puts the largest amount first. It works on the converted amounts, so people who differ by less
 * than the rounding keep their earlier order.
 */
const byAmount = (one: { allInvestAmountMonth: number }, other: { allInvestAmountMonth: number }) =>
  other.allInvestAmountMonth - one.allInvestAmountMonth

/** The people whom the caller supervises. Only institutional advisors have any. */
const supervisedBy = ({ advisor }: Call) => consultants().find(({ id }) => id === advisor.id)?.people

function showTotals({ advisor }: Call, people: readonly Person[]) {
  // Adds the months from January to the current one before converting, so rounding happens once:
  // 123,456 yuan becomes 12.35.
  const year = months(dayjs().month() + 1).reduce((sum, month) => sum + traded(people, month), 0)
  return {
    consultantUserName: advisor.name,
    shopmngUnitname: organisation,
    shopmngAreaname: advisor.city,
    allInvestAmountMonthTotal: inWan(traded(people)),
    allInvestAmountYearTotal: inWan(year),
    teamTotal: groupBy(people, 'team').length,
    managerTotal: people.length,
  }
}

/** The region that an institutional advisor looks after. */
export const area: Area = {
  rest: {
    '/wd/touGuPerformance/queryTouGuPerformanceDetail': (call) => {
      const people = supervisedBy(call)
      // Null tells the app that this advisor has no region, which is different from a region
      // without sales.
      if (!people) return ok(null)
      // The ten best are cut off after sorting. A group exists because someone belongs to it, so
      // its first member can supply the city and team name.
      return ok({
        currentTouGuPerformanceInfo: showTotals(call, people),
        lcsPerformanceTop10List: people
          .map((person) => ({
            shopmngName: person.name,
            shopmngAreaname: person.city,
            shopmngTeamname: teamName(person),
            allInvestAmountMonth: inWan(tradedBy(person, 0)),
          }))
          .sort(byAmount)
          .slice(0, 10),
        lcsTeamPerformanceDetailList: groupBy(people, 'team')
          .map(([, members]) => ({
            shopmngAreaname: members[0]!.city,
            shopmngTeamname: teamName(members[0]!),
            managerNum: members.length,
            allInvestAmountMonth: inWan(traded(members)),
          }))
          .sort(byAmount),
      })
    },
    '/wd/touGuPerformance/queryTouGuPerformanceStatistics': (call) => {
      const people = supervisedBy(call)
      return ok(people ? showTotals(call, people) : null)
    },
  },
}
