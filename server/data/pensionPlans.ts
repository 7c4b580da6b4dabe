import { type GoalPlan, goalPlans } from './goalPlans'
import { INFLATION, project, readInvestment, reckon } from './investing'
import { ageOf, findPlanCustomer, type PlanCustomer } from './planCustomers'
import { fundProgramme } from './recommendations'

/** Plans for retirement. Amounts are in yuan. */
export const pensionPlans = goalPlans('pension', 21, usualPensionAnswers)

const LAST_AGE = 85
/** The age at which the state's pension begins. */
const stateAge = (sex?: string) => (sex === '1' ? 60 : 50)
const round = (value: number) => Number(value.toFixed(2))

/** The average monthly wage by the province's code. */
const localWages: Record<string, number> = { '11': 13_000, '31': 12_500, '32': 9500, '33': 10_000, '44': 9800 }
const USUAL_WAGE = 7500
/** For each year of work, the state pays this part of the average of the local wage and the member's own. */
const PART_A_YEAR = 0.014

/** The monthly pension from the state. Wages rise until then. */
function nationalPension(answers: Record<string, string>, age: number): number {
  if (answers.socialInsurance !== '1') return 0
  const lastAge = Math.max(age, stateAge(answers.memberSex))
  const growth = (1 + (Number(answers.inSalaryRate) || 0)) ** (lastAge - age)
  const local = localWages[answers.socialInsuranceProvinceCode ?? ''] ?? USUAL_WAGE
  const wage = ((local + (Number(answers.inMonthIncome) || 0)) / 2) * growth
  const endOfWork = Math.min(lastAge, Number(answers.inRetireAge))
  return wage * Math.max(0, endOfWork - Number(answers.inFirstWorkAge)) * PART_A_YEAR
}

/** The monthly spending, the state's part of it, and the total that is missing. */
export function pensionGap(answers: Record<string, string>) {
  const [age, retireAge] = [ageOf({ birthday: answers.birthday ?? '' }), Number(answers.inRetireAge)]
  const expected = (atAge: number) => Number(answers.inMonthCost) * (1 + INFLATION) ** (atAge - age)
  const national = nationalPension(answers, age)
  const spending = (year: number) => {
    const atAge = age + year - 1
    if (atAge < retireAge) return 0
    return Math.max(0, expected(atAge) - (atAge >= stateAge(answers.memberSex) ? national : 0)) * 12
  }
  const years = Math.max(0, LAST_AGE - age)
  let target = 0
  for (let year = 1; year <= years; year++) target += spending(year)
  return {
    age,
    goal: { target, years, spending },
    shown: {
      expectedExpenditure: round(expected(retireAge)),
      nationalPension: round(national),
      pensionRequired: round(Math.max(0, expected(retireAge) - national)),
      outPensionGap: round(target),
    },
  }
}

export function showPensionPlan({ id, customerId, answers }: GoalPlan) {
  const customer = findPlanCustomer(customerId)!
  const { age, goal, shown } = pensionGap(answers)
  const investment = readInvestment(answers)
  const result = reckon(investment, goal)
  const years = project(investment, result.outIncomeRate, goal)
  return {
    ...answers,
    ...shown,
    ...result,
    planId: id,
    customerId,
    customerName: customer.name || customer.phone,
    customerSex: customer.isMale ? '1' : '0',
    memberId: `${customerId}${answers.memberType}`,
    ...fundProgramme(result.outIncomeRate, 'pension'),
    pensionAccountAmountList: years.map(({ year, balance }) => ({ age: age + year, pensionAmount: balance })),
    cashStreamDataList: years.map(({ year, invested, total, balance }) => ({
      age: age + year,
      perYearInvest: invested,
      investAmountSum: total,
      accountAmount: balance,
    })),
  }
}

/** The answers for a customer who retires at the usual age. */
export function usualPensionAnswers(customer: PlanCustomer): Record<string, string> {
  const age = ageOf(customer)
  const retireAge = Math.max(age + 5, customer.isMale ? 65 : 60)
  return {
    memberType: '0',
    memberName: customer.name || customer.phone,
    memberSex: customer.isMale ? '1' : '0',
    birthday: customer.birthday,
    socialInsurance: '1',
    socialInsuranceProvinceCode: '33',
    inFirstWorkAge: '23',
    inMonthIncome: '12000',
    inSalaryRate: '0.03',
    inRetireAge: String(retireAge),
    inMonthCost: '10000',
    inFirstInvestAmount: '300000',
    inDingTouAmount: '6000',
    inDingTouTimes: '3',
    inDingTouPeriod: String(retireAge - age),
    isIncrease: '0',
    increaseType: '',
    increase: '',
    intervalTime: '',
    increaseTarget: '',
  }
}
