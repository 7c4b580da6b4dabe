/*
 * Reckons plans for financial freedom from answers kept as text and prepares them for display. The
 * answers become an investment and a goal, `reckon` finds the result, and `project` uses its
 * `outIncomeRate` for the yearly rows. Both steps read the same answers, so the figures and the
 * chart agree. A new customer's usual target comes from `drawingCost`, which keeps the sum in line
 * with the income.
 */
import { type GoalPlan, goalPlans } from './goalPlans'
import { type Goal, INFLATION, type InvestedYear, project, readInvestment, reckon } from './investing'
import { ageOf, type PlanCustomer } from './planCustomers'
import { recommend } from './recommendations'

/** Plans for a sum or an income. */
export const freedomPlans = goalPlans('freedom', 41, usualFreedomAnswers)

/** The cost of a monthly income between two ages, while prices rise every year. */
export function drawingCost({ currentAge, startingAge, endAge, annualAmount }: Record<string, string>): number {
  // The end age is left out: with ages 60, 80 and 95, this adds 15 years, from 80 to 94, the first
  // raised by 20 years of inflation. The sum is 0 if the start isn't before the end.
  let sum = 0
  for (let age = Number(startingAge); age < Number(endAge); age++) {
    sum += Number(annualAmount) * 12 * (1 + INFLATION) ** (age - Number(currentAge))
  }
  return Number(sum.toFixed(2))
}

/** Kind "0" is an income between two ages, kind "1" a sum. */
function freedomGoal(answers: Record<string, string>): Goal {
  const target = Number(answers.inTargetAmount)
  if (answers.financialType !== '0') return { target }
  const [age, start, end] = [answers.currentAge, answers.startingAge, answers.endAge].map(Number) as [
    number,
    number,
    number,
  ]
  // For ages 60 and 80, year 21 is the first to count, with the exponent 20, just as age 80 has in
  // `drawingCost`. Change both formulas together, or the target won't match the yearly spending.
  const spending = (year: number) =>
    age + year > start ? Number(answers.annualAmount) * 12 * (1 + INFLATION) ** (year - 1) : 0
  return { target, years: end - age, spending }
}

export const reckonFreedom = (answers: Record<string, string>) => reckon(readInvestment(answers), freedomGoal(answers))

export function showFreedomPlan({ id, customerId, answers, isDeleted }: GoalPlan) {
  const result = reckonFreedom(answers)
  const years = project(readInvestment(answers), result.outIncomeRate, freedomGoal(answers))
  return {
    ...answers,
    ...result,
    planId: id,
    customerId,
    isDelete: isDeleted ? '1' : '0',
    programme: recommend(result.outIncomeRate).map((product) => ({
      productName: product.name,
      investStart: product.least,
      productRatto: product.part,
      productType: product.isPrivate ? 3 : 1,
      productCode: product.code,
      smProductType: product.isPrivate ? '1' : '',
      productUrl: product.url,
    })),
    reList: years.map((row) =>
      answers.financialType === '0' ? showAge(row, Number(answers.currentAge)) : showYear(row),
    ),
  }
}

const showAge = ({ year, invested, spent, balance }: InvestedYear, age: number) => ({
  xValue: age + year,
  age: age + year,
  yValue: balance,
  investment: invested,
  targetCost: spent,
})
const showYear = ({ year, invested, total, balance }: InvestedYear) => ({
  xValue: year,
  yValue: balance,
  annualInvest: invested,
  cumulativeInvest: total,
})

/** For a customer about whom little is known. */
export function usualFreedomAnswers(customer: PlanCustomer): Record<string, string> {
  // The cap keeps the end age at 95 or below, since 35 years are added.
  const age = Math.min(60, ageOf(customer))
  const goal = {
    currentAge: String(age),
    startingAge: String(age + 20),
    endAge: String(age + 35),
    annualAmount: '5000',
  }
  return {
    ...goal,
    inTargetName: '财务自由',
    inTargetAmount: String(drawingCost(goal)),
    inFirstInvestAmount: '200000',
    inDingTouAmount: '4000',
    inDingTouTimes: '3',
    inDingTouPeriod: '20',
    financialType: '0',
    isIncrease: '0',
    increaseType: '',
    increase: '',
    increaseTarget: '',
    intervalTime: '',
  }
}
