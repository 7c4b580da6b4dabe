/*
 * Builds a sample education plan and a sample pension plan from fixed assumptions. Both follow the
 * same path: add up the future costs, hand them with an investment to reckon, then use the
 * resulting outIncomeRate to choose funds and to project the balance year by year. The cost
 * function that gives the total also gives the yearly spending of the projection.
 */
import { type EducationLevel, educationStages, levels } from './educationStages'
import { type Investment, project, reckon } from './investing'
import { ageOf, type PlanCustomer } from './planCustomers'
import { fundProgramme } from './recommendations'

/** Plans for somebody of whom only the name is known. Amounts are in yuan. */

const INFLATION = 0.025
/**
 * The yearly rate of the comparison, which shows what the same payments would reach as a deposit.
 */
const DEPOSIT = 0.015
const round = (value: number) => Number(value.toFixed(2))

const monthly = (first: number, regular: number, years: number): Investment => ({
  first,
  regular,
  timesAYear: 12,
  years,
  growth: null,
})
const showInvestment = ({ first, regular }: Investment) => ({
  inFirstInvestAmount: first,
  inDingTouAmount: regular,
  inDingTouTimes: '3',
  isIncrease: '0',
  increaseType: '',
  increase: '',
  intervalTime: '',
  increaseTarget: '',
})

/** A child who was just born and will go to ordinary schools. */
export function readyEducationPlan(customer: PlanCustomer) {
  const stages = educationStages(0).filter(({ isShow }) => isShow === '1')
  // Ages outside every level, or in a level whose stage isn't shown, cost nothing. A level from
  // age 6 lasting 6 years covers 6 to 11.
  const costAt = (age: number) => {
    const isAt = ({ fromAge, years }: EducationLevel) => age >= fromAge && age < fromAge + years
    const level = levels.find(isAt)
    return stages.find(({ inEduLevelType }) => inEduLevelType === level?.type)?.preAmount ?? 0
  }
  // The child was just born, so the year of the projection is also the age, and costAt can be
  // passed to it directly.
  const ages = Array.from({ length: 25 }, (_, index) => index + 1)
  const cost = ages.reduce((sum, age) => sum + costAt(age), 0)
  const investment = monthly(20_000, 1500, 10)
  const result = reckon(investment, cost)
  const total = result.investTotal
  // The balance of the last projected year. No costs are passed here, so it compares savings
  // alone.
  const reached = (rate: number) => project(investment, rate).at(-1)!.balance
  const years = project(investment, result.outIncomeRate, ages.length, costAt)
  return {
    planId: `${customer.id}11`,
    customerId: customer.id,
    memberName: `${customer.name}的子女`,
    outEduCost: cost,
    childrenEdu: stages,
    ...showInvestment(investment),
    outEduYears: investment.years,
    ...result,
    programme: fundProgramme(result.outIncomeRate, 'children'),
    planContrastData: [total, reached(DEPOSIT), reached(result.outIncomeRate)].map((investMoney) => ({
      investInitMoney: total,
      investMoney,
    })),
    educationFundReserve: round(reached(result.outIncomeRate) - reached(DEPOSIT)),
    curve: years.map(({ year, balance }) => ({ childAge: year, balance })),
    cashFlows: years.map(({ year, invested, spent, balance }) => ({
      childAge: year,
      eduInvest: invested,
      investUsed: spent,
      balance,
    })),
    exitsPlan: '1',
  }
}

export function readyPensionPlan(customer: PlanCustomer) {
  // The cap at 55 leaves at least 5 years of payments before retirement at 60, or 10 before 65. A
  // customer of 62 is calculated as 55.
  const [age, retireAge, lastAge] = [Math.min(55, ageOf(customer)), customer.isMale ? 65 : 60, 85]
  const monthCost = 10_000
  // Today's 10,000 a month grows with inflation: from 55 to 60 it becomes 10,000 * 1.025 ** 5,
  // about 11,314.
  const spending = (atAge: number) => monthCost * (1 + INFLATION) ** (atAge - age)
  const [expected, national] = [round(spending(retireAge)), 4800]
  // The yearly shortfall after the national pension, which stays at 4800. At 60 in that example it
  // is about (11,314 - 4800) * 12 = 78,168.
  const missing = (atAge: number) => (atAge >= retireAge ? (spending(atAge) - national) * 12 : 0)
  let gap = 0
  // The last age is excluded, so retiring at 60 adds up 25 years, 60 to 84.
  for (let atAge = retireAge; atAge < lastAge; atAge++) gap += missing(atAge)
  const investment = monthly(300_000, 6000, retireAge - age)
  const result = reckon(investment, gap)
  const years = project(investment, result.outIncomeRate, lastAge - age, (year) => missing(age + year))
  return {
    planId: `${customer.id}21`,
    customerId: customer.id,
    memberId: `${customer.id}0`,
    memberType: '0',
    memberName: customer.name,
    memberSex: customer.isMale ? '1' : '0',
    birthday: customer.birthday,
    socialInsurance: '1',
    inRetireAge: retireAge,
    inMonthCost: monthCost,
    expectedExpenditure: expected,
    nationalPension: national,
    pensionRequired: round(expected - national),
    outPensionGap: round(gap),
    ...showInvestment(investment),
    inDingTouPeriod: investment.years,
    ...result,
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
