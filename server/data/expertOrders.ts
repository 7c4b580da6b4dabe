import dayjs from 'dayjs'
import type { Advisor } from './advisors'
import { moment, now } from './days'
import { experts } from './experts'
import { friendsOf } from './friends'
import { type KycAnswers, newKycAnswers, usualKycAnswers } from './kycAnswers'
import { findPlanCustomer } from './planCustomers'
import { state } from './state'

/**
 * A report on a family's money, ordered from an expert. States: "0" the questionnaire is being answered, "1" no expert
 * is chosen, "2" none has taken it, "3" the report is being made, "4" sent back, "5" to be confirmed, "6" done,
 * "-1" void until the questionnaire is answered again.
 */
export type ExpertOrder = {
  id: string
  customerId: string
  status: OrderStatus
  /** The last of the questionnaire's nine steps that was saved. */
  step: number
  /** Who writes the report: an expert, or the advisor. */
  expert: string
  changedAt: string
  /** What happens next without the advisor, and when. */
  next?: { status: OrderStatus; at: number }
  answers: KycAnswers
}
export type OrderStatus = '-1' | '0' | '1' | '2' | '3' | '4' | '5' | '6'

const firstStates = ['0', '1', '2', '3', '4', '5', '6', '6', '-1'] as const
const ordersByAdvisor = state(() => new Map<string, ExpertOrder[]>())

/** The newest first. On the first day there is one of each state. */
export function ordersOf(advisor: Advisor): ExpertOrder[] {
  const known = ordersByAdvisor.value.get(advisor.id)
  if (known) {
    for (const order of known) goOn(order)
    return known
  }
  const friends = friendsOf(advisor).filter(({ isVerified }) => isVerified)
  const orders = friends.slice(2, 2 + firstStates.length).map(({ id }, index): ExpertOrder => {
    const status = firstStates[index]!
    const answers = usualKycAnswers(findPlanCustomer(id)!)
    const isBegun = status === '0'
    return {
      id: `${id}51`,
      customerId: id,
      status,
      step: isBegun ? 3 : 9,
      expert: Number(status) > 1 ? experts[index % experts.length]!.name : '',
      changedAt: moment(index * 4 + 1, '15:40:00'),
      answers: isBegun
        ? { ...newKycAnswers(answers.familyMembers), incomeAndExpenses: answers.incomeAndExpenses }
        : answers,
    }
  })
  ordersByAdvisor.value.set(advisor.id, orders)
  return orders
}

export const findOrder = (id: string | undefined) =>
  [...ordersByAdvisor.value.values()].flat().find((order) => order.id === id)

export function addOrder(advisor: Advisor, customerId: string, answers: KycAnswers): ExpertOrder {
  const orders = ordersOf(advisor)
  const earlier = orders.filter((order) => order.customerId === customerId).length
  const id = `${customerId}${51 + earlier}`
  const order: ExpertOrder = { id, customerId, status: '0', step: 0, expert: '', changedAt: '', answers }
  orders.unshift(order)
  return order
}

/** Once an expert has the order, its answers stay as they are. */
export const isOpen = ({ status }: ExpertOrder) => ['-1', '0', '1', '4'].includes(status)

/** A new questionnaire then waits for its expert, one that was sent back returns to the expert who has it. */
export function saveStep(order: ExpertOrder, step: number, answers: Partial<KycAnswers>) {
  Object.assign(order.answers, answers)
  order.step = Math.max(order.step, step)
  order.changedAt = now()
  if (order.status === '-1') order.status = '0'
  if (step !== 9) return
  if (order.status === '4') order.next = { status: '3', at: later(30) }
  else order.status = '1'
}

export function moveTo(order: ExpertOrder, status: OrderStatus, expert = order.expert) {
  order.status = status
  order.expert = expert
  order.changedAt = now()
  order.next = following[status] && { status: following[status], at: later(60) }
}

/** Experts are quick here: they take an order within a minute, and a minute later the report is there. */
const following: { [status in OrderStatus]?: OrderStatus } = { '2': '3', '3': '5' }
const later = (seconds: number) => dayjs().add(seconds, 'second').valueOf()

function goOn(order: ExpertOrder) {
  if (order.next && order.next.at <= Date.now()) moveTo(order, order.next.status)
}
