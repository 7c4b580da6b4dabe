import { now } from './days'
import { findPlanCustomer, type PlanCustomer } from './planCustomers'
import { type PlanKind, seeds } from './planSeeds'
import { state } from './state'

/** A plan for education, retirement or freedom. The answers are kept as the app sent them. */
export type GoalPlan = {
  id: string
  customerId: string
  answers: Record<string, string>
  /** Later answers for a plan that exists already. They are used when it is made again. */
  newAnswers: Record<string, string>
  /** False until all questions have been answered. */
  isMade: boolean
  /** Deleted plans are kept, because there may be links to them. */
  isDeleted: boolean
  createdAt: string
  updatedAt: string
}

type Answers = (customer: PlanCustomer) => Record<string, string>

/**
 * Keeps all plans of a kind. `firstNumber` is the end of the id of a customer's first plan, and `answers` are those of
 * the sample plans.
 */
export function goalPlans(kind: Exclude<PlanKind, 'security'>, firstNumber: number, answers: Answers) {
  const plansByCustomer = state(() => new Map<string, GoalPlan[]>())

  function of(customer: PlanCustomer): GoalPlan[] {
    const known = plansByCustomer.value.get(customer.id)
    if (known) return known
    plansByCustomer.value.set(customer.id, [])
    const first = seeds(customer)
    if (first && first.states[kind] !== '-1') {
      const plan = add(customer, answers(customer), first.states[kind] === '1')
      Object.assign(plan, { createdAt: first.updatedAt, updatedAt: first.updatedAt })
    }
    return of(customer)
  }

  function add(customer: PlanCustomer, given: Record<string, string>, isMade = true): GoalPlan {
    const plans = of(customer)
    // The customer can be found by the plan's id.
    const id = `${customer.id}${firstNumber + plans.length}`
    const time = now()
    const plan = {
      id,
      customerId: customer.id,
      answers: given,
      newAnswers: {},
      isMade,
      isDeleted: false,
      createdAt: time,
      updatedAt: time,
    }
    plans.push(plan)
    return plan
  }

  function find(id = ''): GoalPlan | undefined {
    const customer = findPlanCustomer(id.slice(0, -2))
    return customer && of(customer).find((plan) => plan.id === id)
  }
  return { of, add, find }
}

export const latestAnswers = ({ answers, newAnswers }: GoalPlan) => ({ ...answers, ...newAnswers })

/** Stores some answers before the plan is complete. */
export function answer(plan: GoalPlan, answers: Record<string, string>) {
  const kept = plan.isMade ? 'newAnswers' : 'answers'
  return Object.assign(plan, { [kept]: { ...plan[kept], ...answers }, updatedAt: now() })
}

/** Makes the plan from all answers. */
export function makePlan(plan: GoalPlan, answers: Record<string, string> = {}) {
  return Object.assign(plan, {
    answers: { ...latestAnswers(plan), ...answers },
    newAnswers: {},
    isMade: true,
    updatedAt: now(),
  })
}
