import { day, now } from './days'
import { type PerRisk, perRisk } from './insuranceProducts'
import { findPlanCustomer, type PlanCustomer } from './planCustomers'
import { seeds } from './planSeeds'
import { state } from './state'

/** A member of the family. `type` is the role: "0" is the customer and "1" the spouse. */
export type SecurityMember = {
  id: string
  type: string
  name: string
  birthday: string
  hasSocialInsurance: boolean
  /** The member's present insurance, and its yearly cost. */
  cover: PerRisk
  premium: PerRisk
}

export type SecurityPlan = {
  id: string
  customerId: string
  /** The last part of the questions that was answered. After part 5 the plan is complete. */
  node: number
  isDeleted: boolean
  updatedAt: string
  members: SecurityMember[]
  /** The answers of parts 4 and 5, as they were sent. */
  answers: Record<string, string>
  /** The products that the advisor chose instead of the recommended ones, by entry of the plan. */
  chosen: Record<string, string>
}

const plans = state(() => new Map<string, SecurityPlan>())

export const childTypes = ['2', '3', '8', '9']
const femaleTypes = ['3', '5', '7', '9']
const roles = ['本人', '配偶', '儿子', '女儿', '父亲', '母亲', '岳父', '岳母', '儿子2', '女儿2']

export function roleName(type: string, { isMale }: PlanCustomer): string {
  if (!isMale && type === '6') return '公公'
  if (!isMale && type === '7') return '婆婆'
  return roles[Number(type)] ?? ''
}
export const isMan = (type: string, { isMale }: PlanCustomer) =>
  type === '0' ? isMale : type === '1' ? !isMale : !femaleTypes.includes(type)

/** The age difference to the customer for each role, in years. */
const distances: Record<string, number> = { '1': 1, '2': 28, '3': 30, '8': 32, '9': 33 }

export function createMember(type: string, customer: PlanCustomer): SecurityMember {
  const year = Number(customer.birthday.slice(0, 4)) + (type === '0' ? 0 : (distances[type] ?? -27))
  const nothing = perRisk(() => 0)
  return {
    id: `${customer.id}${type}`,
    type,
    name: type === '0' ? customer.name || customer.phone : roleName(type, customer),
    birthday: `${Math.min(year, Number(day(400).slice(0, 4)))}${customer.birthday.slice(4)}`,
    hasSocialInsurance: true,
    cover: nothing,
    premium: nothing,
  }
}

/** The customer's plan. The first one depends on the sample data, and a deleted one is kept until the next. */
export function securityPlanOf(customer: PlanCustomer): SecurityPlan | undefined {
  const known = plans.value.get(customer.id)
  const first = known ? null : seeds(customer)
  if (!first || first.states.security === '-1') return known
  const isMade = first.states.security === '1'
  return keep({
    ...usualPlan(customer),
    node: isMade ? 5 : 2,
    answers: isMade ? usualAnswers : {},
    updatedAt: first.updatedAt,
  })
}

export const findSecurityPlan = (id = '') => {
  const customer = findPlanCustomer(id.slice(0, -2))
  return customer && securityPlanOf(customer)
}

export function keep(plan: SecurityPlan): SecurityPlan {
  plans.value.set(plan.customerId, plan)
  return plan
}

export const newPlan = (customer: PlanCustomer, types: string[]): SecurityPlan => ({
  id: `${customer.id}31`,
  customerId: customer.id,
  node: 1,
  isDeleted: false,
  updatedAt: now(),
  members: types.map((type) => createMember(type, customer)),
  answers: {},
  chosen: {},
})

/** For a family about which little is known. */
export function usualPlan(customer: PlanCustomer): SecurityPlan {
  const plan = newPlan(customer, ['0', '1', '2'])
  const members = plan.members.map((member) => ({ ...member, cover: usualCover, premium: usualPremium }))
  return { ...plan, members, node: 5, answers: usualAnswers }
}

const usualCover: PerRisk = { accident: 300_000, medical: 600_000, critical: 200_000, life: 100_000 }
const usualPremium: PerRisk = { accident: 150, medical: 420, critical: 2600, life: 300 }

const usualAnswers: Record<string, string> = {
  inYearIncomeMe: '240000',
  inYearIncomeMate: '160000',
  inMonthLivingCost: '9000',
  inYearLimit: '10',
  inIncomeLost: '3',
  insuranceIncomes: '[]',
  inMonthMortgage: '5000',
  mortgageYearLimit: '20',
  inMonthCarLoan: '0',
  carLoanYearLimit: '0',
  inOtherDebt: '0',
  inParentSupport: '2000',
  parentSupportYearLimit: '10',
  inEduLevelType: '1',
  inEduCost: '150000',
  realizableAssets: '300000',
  realizableAssetsIncludeAssure: '1',
}
