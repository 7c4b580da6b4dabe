/*
 * Shows a leader's department in a short state and a full page with its members. Both rest on the
 * same assessment, which derives the level from earlier trading and compares the current quarter
 * with that level's thresholds. Calculations stay in yuan and are converted only when a result is
 * laid out, so rates are taken from unrounded amounts.
 */
import { type Advisor, findAdvisor } from './advisors'
import { type Person, stockIn } from './books'
import { day } from './days'
import { joinedDaysAgo, partnersOf } from './partners'
import { lastDayOfQuarter, monthsOfQuarter, stateOf } from './quarters'
import { dice } from './random'
import { activeIn, months, teamTraded, tradedBy } from './teams'

/** The trading volume that a department needs in a quarter for each level, in yuan. */
const levels = [2e7, 5e7, 1e8, 2e8, 4e8, 8e8]
/**
 * The monthly goal of one member in yuan. The department's goal is this times its members: 12
 * people give 120,000,000, sent as 12000.
 */
const PERSON_GOAL = 10_000_000

const inWan = (yuan: number) => Number((yuan / 10_000).toFixed(2))
/**
 * A fraction, not a percentage: 5 of 12 gives 0.4167.
 */
const rate = (part: number, whole: number) => Number((part / whole).toFixed(4))

/** The level follows from the last quarter. Amounts are sent in 万 yuan. */
function assessTeam(leader: Advisor) {
  const before = teamTraded(leader, months(3, monthsOfQuarter()))
  // Counts the thresholds reached, which must be in ascending order: 120,000,000 reaches three and
  // gives level 3. Below the first threshold the count is 0 and is raised to 1.
  const level = Math.max(1, levels.filter((amount) => amount <= before).length)
  // Levels count from 1 but the array from 0, so level 3 keeps at 1e8 and rises at 2e8. The top
  // level has no next threshold, and infinity puts a rise out of reach.
  const [keep, rise] = [levels[level - 1]!, levels[level] ?? Number.POSITIVE_INFINITY]
  const traded = teamTraded(leader, months(monthsOfQuarter()))
  const stock = stockIn(partnersOf(leader), 0)
  return { level, keep, state: stateOf(traded, keep, rise), traded, stock: stock.public + stock.private }
}

export function showDepartmentState(leader: Advisor) {
  const { level, state, traded, stock } = assessTeam(leader)
  return {
    FAOTWarningFlag: true,
    currentLevel: `V${level}`,
    checkState: state,
    checkInvestAmount: inWan(traded),
    checkPaum: inWan(stock),
    allInvestAmountMonth: inWan(teamTraded(leader, [0])),
  }
}

const posts = ['FAP', 'FAP', '1级FAO', '2级FAO', '高级FAO']

function showMember(person: Person) {
  const chance = dice(`post of ${person.id}`)
  return {
    lcsName: person.name,
    ruzhiDate: day(joinedDaysAgo(person)),
    fapPosition: findAdvisor(person.id) ? 'FAP' : chance.pick(posts),
    lcsAllInvestAmountMonth: inWan(tradedBy(person, 0)),
    lcsAllInvestAmountMonthStandard: inWan(PERSON_GOAL),
    fapProperty: chance.happens(0.8) ? '专职' : '兼职',
  }
}

export function showDepartment(leader: Advisor) {
  const people = partnersOf(leader)
  const { level, keep, traded, stock } = assessTeam(leader)
  const [month, monthGoal] = [teamTraded(leader, [0]), people.length * PERSON_GOAL]
  const active = activeIn(leader, 0)
  // The team's name must begin with the city, which is cut off by length: "杭州一组" leaves "一组". The
  // stock standard is eight times the trading threshold, so level 3 needs 800,000,000.
  return {
    shopmngName: leader.name,
    managementList: [{ areaName: leader.city, teamName: leader.team.slice(leader.city.length) }],
    currentLevel: `V${level}`,
    nextLevel: level < levels.length ? `V${level + 1}` : '',
    nextCheckDate: lastDayOfQuarter().add(1, 'day').format('YYYY-MM-DD'),
    fapNumCurrent: people.length,
    activeFapNumMonth: active,
    activeFapNumMonthRate: rate(active, people.length),
    checkInvestAmount: inWan(traded),
    currentInvestStandard: inWan(keep),
    checkInvestAmountRate: rate(traded, keep),
    checkPaum: inWan(stock),
    currentPaumStandard: inWan(keep * 8),
    checkPaumRate: rate(stock, keep * 8),
    allInvestAmountMonth: inWan(month),
    allInvestAmountMonthStandard: inWan(monthGoal),
    allInvestAmountMonthRate: rate(month, monthGoal),
    lcsList: people.map(showMember),
  }
}
