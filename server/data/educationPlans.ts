import { daysAgo } from './days'
import { type EducationLevel, educationOption, educationStages, levels } from './educationStages'
import { type GoalPlan, goalPlans, latestAnswers } from './goalPlans'
import { type Goal, outcome, project, readInvestment, reckon } from './investing'
import { ageOf, type PlanCustomer } from './planCustomers'
import { fundProgramme } from './recommendations'

/** Plans for a child's education. Amounts are in yuan. */
export const educationPlans = goalPlans('education', 11, usualEducationAnswers)

const DEPOSIT = 0.015
const LAST_AGE = 29

type ChosenStage = { plansChildrenDictionaryId: number | string; preAmount: number | string }

/** The stages of school as the app sends them, with their known fields. */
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
const childAge = ({ birthday = '' }: Child) => Math.max(0, ageOf({ birthday }))

const isAhead = (child: Child, type: string) =>
  levels.some((level) => level.type === type && childAge(child) < level.fromAge + level.years)

/** The stages that the child hasn't reached yet, at ordinary or elite schools. */
export function stagesAhead(child: Child) {
  const [normal, elite] = [0, 1].map((school) =>
    educationStages(school).filter(({ inEduLevelType }) => isAhead(child, inEduLevelType)),
  )
  return normal!.length > 0 ? { normal, elite } : {}
}

/** The costs of the education and the years in which they arise. */
export function educationGoal(child: Child): Goal & { target: number } {
  const stages = readStages(child.childrenEdu)
  const spending = (year: number) => {
    const age = childAge(child) + year - 1
    const isAt = ({ fromAge, years }: EducationLevel) => age >= fromAge && age < fromAge + years
    return stages.find(({ level }) => isAt(level))?.preAmount ?? 0
  }
  const years = LAST_AGE - childAge(child)
  let target = 0
  for (let year = 1; year <= years; year++) target += spending(year)
  return { target, years, spending }
}

export function showEducationPlan({ id, customerId, answers, isDeleted }: GoalPlan) {
  const goal = educationGoal(answers)
  const investment = readInvestment(answers)
  const result = reckon(investment, goal)
  const [saved, invested] = [DEPOSIT, result.outIncomeRate].map((rate) => outcome(investment, rate, goal)) as [
    number,
    number,
  ]
  const years = project(investment, result.outIncomeRate, goal).map((row) => ({
    ...row,
    childAge: childAge(answers) + row.year,
  }))
  return {
    ...answers,
    planId: id,
    customerId,
    memberId: `${customerId}2`,
    outEduCost: goal.target,
    childrenEdu: readStages(answers.childrenEdu).map(({ level: _, ...stage }) => stage),
    ...result,
    generate: '1',
    programme: fundProgramme(result.outIncomeRate, 'children'),
    planContrastData: [result.investTotal, saved, invested].map((investMoney) => ({
      investInitMoney: result.investTotal,
      investMoney: Number(investMoney.toFixed(2)),
    })),
    educationFundReserve: Number((invested - saved).toFixed(2)),
    curve: years.map(({ childAge, balance }) => ({ childAge, balance })),
    cashFlows: years.map(({ childAge, invested, spent, balance }) => ({
      childAge,
      eduInvest: invested,
      investUsed: spent,
      balance,
    })),
    exitsPlan: isDeleted ? '0' : '1',
  }
}

/**
 * The plan's answers, to continue with. Stages that it leaves out are included as hidden ones, so that they can be
 * added.
 */
export function showEducationAnswers(plan: GoalPlan) {
  const answers = latestAnswers(plan)
  const { programme, curve, cashFlows, ...shown } = showEducationPlan({ ...plan, answers })
  const chosen = readStages(answers.childrenEdu)
  const stages = educationStages(0).flatMap((stage) => {
    const own = chosen.find(({ inEduLevelType }) => inEduLevelType === stage.inEduLevelType)
    if (!own) return isAhead(answers, stage.inEduLevelType) ? [{ ...stage, isShow: '0' }] : []
    const { level: _, ...shownStage } = own
    return [{ ...stage, ...shownStage }]
  })
  // Without a term no result has been calculated yet.
  const result = answers.outEduYears ? {} : { outIncomeRate: null, rateFlag: '', generate: '0' }
  return { ...shown, ...result, childrenEdu: stages }
}

/** The answers for a small child who will go to ordinary schools. */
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
