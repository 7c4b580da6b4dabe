import type { Advisor } from './advisors'
import { moment, now } from './days'
import { friendsOf } from './friends'
import { type KycAnswers, usualKycAnswers } from './kycAnswers'
import { findPlanCustomer } from './planCustomers'
import { state } from './state'

/**
 * A report on a family's money, ordered from an expert. States: "0" the questionnaire is being answered, "1" no expert
 * is chosen, "2" none has taken it, "3" the report is being made, "4" sent back, "5" to be confirmed, "6" done.
 */
export type ExpertOrder = {
  id: string
  customerId: string
  status: '0' | '1' | '2' | '3' | '4' | '5' | '6'
  /** The last of the questionnaire's nine steps that was saved. */
  step: number
  expert: string
  changedAt: string
  answers: KycAnswers
}

const experts = ['顾知夏', '周砚书', '许闻笙']
const firstStates = ['0', '1', '2', '3', '4', '5', '6', '6'] as const
const ordersByAdvisor = state(() => new Map<string, ExpertOrder[]>())

/** The newest first. On the first day there is one of each state. */
export function ordersOf(advisor: Advisor): ExpertOrder[] {
  const known = ordersByAdvisor.value.get(advisor.id)
  if (known) return known
  const friends = friendsOf(advisor).filter(({ isVerified }) => isVerified)
  const orders = friends.slice(2, 2 + firstStates.length).map(({ id }, index): ExpertOrder => {
    const status = firstStates[index]!
    return {
      id: `${id}51`,
      customerId: id,
      status,
      step: status === '0' ? 3 : 9,
      expert: Number(status) > 1 ? experts[index % experts.length]! : '',
      changedAt: moment(index * 4 + 1, '15:40:00'),
      answers: usualKycAnswers(findPlanCustomer(id)!),
    }
  })
  ordersByAdvisor.value.set(advisor.id, orders)
  return orders
}

export function addOrder(advisor: Advisor, customerId: string, answers: KycAnswers): ExpertOrder {
  const orders = ordersOf(advisor)
  const earlier = orders.filter((order) => order.customerId === customerId).length
  const id = `${customerId}${51 + earlier}`
  const order: ExpertOrder = { id, customerId, status: '0', step: 0, expert: '', changedAt: '', answers }
  orders.unshift(order)
  return order
}

/** A new questionnaire then waits for its expert, one that was sent back returns to the expert who has it. */
export function saveStep(order: ExpertOrder, step: number, answers: Partial<KycAnswers>) {
  Object.assign(order.answers, answers)
  order.step = Math.max(order.step, step)
  order.changedAt = now()
  if (step === 9) order.status = order.status === '4' ? '3' : '1'
}
