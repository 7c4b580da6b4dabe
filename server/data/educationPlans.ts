import { daysAgo } from './days'
import { type EducationLevel, educationOption, educationStages, levels } from './educationStages'
import { type GoalPlan, goalPlans } from './goalPlans'
import { project, readInvestment, reckon } from './investing'
import { ageOf, type PlanCustomer } from './planCustomers'
import { fundProgramme } from './recommendations'

/** For what a child will learn, and where. Amounts are in yuan. */
export const educationPlans = goalPlans('education', 11, usualEducationAnswers)

const DEPOSIT = 0.015
const LAST_AGE = 29
const round = (value: number) => Number(value.toFixed(2))

type ChosenStage = { plansChildrenDictionaryId: number | string; preAmount: number | string }

/** The stages as the app sends them, with what is known of each. */
export function readStages(text = '[]') {
  return (JSON.parse(text) as ChosenStage[]).flatMap(({ plansChildrenDictionaryId: id, preAmount }) => {
    const level = levels.find(({ type }) => type === String(id)[0])
    const school = Number(String(id)[1]) - 1
    return level && school in level.costs
      ? [{ ...educationOption(level, school), preAmount: Number(preAmount) || 0, isShow: '1', level }]
      : []
  })
}

type Child = { birthday?: string; childrenEdu?: string }

/** What the child costs at the given age. */
function costAt({ childrenEdu }: Child, age: number) {
  const isAt = ({ fromAge, years }: EducationLevel) => age >= fromAge && age < fromAge + years
  return readStages(childrenEdu).find(({ level }) => isAt(level))?.preAmount ?? 0
}

const agesAhead = ({ birthday = '' }: Child) => {
  const age = Math.max(0, ageOf({ birthday }))
  return Array.from({ length: Math.max(1, LAST_AGE - age) }, (_, index) => age + index + 1)
}

export const educationCost = (child: Child) => agesAhead(child).reduce((sum, age) => sum + costAt(child, age), 0)

export function showEducationPlan({ id, customerId, answers, isDeleted }: GoalPlan) {
  const cost = educationCost(answers)
  const investment = readInvestment(answers)
  const result = reckon(investment, cost)
  const total = result.investTotal
  const reached = (rate: number) => project(investment, rate).at(-1)?.balance ?? 0
  const ages = agesAhead(answers)
  const years = project(investment, result.outIncomeRate, ages.length, (year) => costAt(answers, ages[year - 1]!))
  return {
    ...answers,
    planId: id,
    customerId,
    outEduCost: cost,
    childrenEdu: readStages(answers.childrenEdu).map(({ level: _, ...stage }) => stage),
    ...result,
    programme: fundProgramme(result.outIncomeRate, 'children'),
    planContrastData: [total, reached(DEPOSIT), reached(result.outIncomeRate)].map((investMoney) => ({
      investInitMoney: total,
      investMoney,
    })),
    educationFundReserve: round(reached(result.outIncomeRate) - reached(DEPOSIT)),
    curve: years.map(({ year, balance }) => ({ childAge: ages[year - 1], balance })),
    cashFlows: years.map(({ year, invested, spent, balance }) => ({
      childAge: ages[year - 1],
      eduInvest: invested,
      investUsed: spent,
      balance,
    })),
    exitsPlan: isDeleted ? '0' : '1',
  }
}

/** For a small child who will go to ordinary schools. */
export function usualEducationAnswers({ name, phone }: PlanCustomer): Record<string, string> {
  const stages = educationStages(0).filter(({ isShow }) => isShow === '1')
  return {
    memberName: `${name || phone}的子女`,
    birthday: `${daysAgo(0).year() - 3}-09-01`,
    eduType: '1',
    childrenEdu: JSON.stringify(
      stages.map(({ plansChildrenDictionaryId, preAmount }) => ({ plansChildrenDictionaryId, preAmount })),
    ),
    inFirstInvestAmount: '20000',
    inDingTouAmount: '1500',
    inDingTouTimes: '3',
    outEduYears: '10',
    isIncrease: '0',
    increaseType: '',
    increase: '',
    intervalTime: '',
    increaseTarget: '',
  }
}
