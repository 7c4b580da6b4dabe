import { type GoalPlan, goalPlans } from './goalPlans'
import { INFLATION, project, readInvestment, reckon } from './investing'
import { ageOf, findPlanCustomer, type PlanCustomer } from './planCustomers'
import { fundProgramme } from './recommendations'

/** For old age. Amounts are in yuan. */
export const pensionPlans = goalPlans('pension', 21, usualPensionAnswers)

const LAST_AGE = 85
/** From which age the state pays, and what it pays a month. */
const stateAge = (sex?: string) => (sex === '1' ? 60 : 50)
const STATE_PENSION = 4800
const round = (value: number) => Number(value.toFixed(2))

/** What will be spent a month, what the state pays of it, and what is missing in all. */
export function pensionGap(answers: Record<string, string>) {
  const [age, retireAge] = [ageOf({ birthday: answers.birthday ?? '' }), Number(answers.inRetireAge)]
  const expected = (atAge: number) => Number(answers.inMonthCost) * (1 + INFLATION) ** (atAge - age)
  const national = answers.socialInsurance === '0' ? 0 : STATE_PENSION
  const missing = (atAge: number) => {
    if (atAge < retireAge) return 0
    return Math.max(0, expected(atAge) - (atAge >= stateAge(answers.memberSex) ? national : 0)) * 12
  }
  let gap = 0
  for (let atAge = retireAge; atAge < LAST_AGE; atAge++) gap += missing(atAge)
  return {
    age,
    missing,
    shown: {
      expectedExpenditure: round(expected(retireAge)),
      nationalPension: national,
      pensionRequired: round(Math.max(0, expected(retireAge) - national)),
      outPensionGap: round(gap),
    },
  }
}

export function showPensionPlan({ id, customerId, answers }: GoalPlan) {
  const customer = findPlanCustomer(customerId)!
  const { age, missing, shown } = pensionGap(answers)
  const investment = readInvestment(answers)
  const result = reckon(investment, shown.outPensionGap)
  const years = project(investment, result.outIncomeRate, LAST_AGE - age, (year) => missing(age + year))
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

/** For somebody who retires at the usual age. */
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
