import dayjs from 'dayjs'
import type { Advisor } from './advisors'
import { moment, now } from './days'
import { experts } from './experts'
import { friendsOf } from './friends'
import { type KycAnswers, newKycAnswers, usualKycAnswers } from './kycAnswers'
import { findPlanCustomer } from './planCustomers'
import { state } from './state'

/**
 * An order for a report on a family's money. States: "0" the questions are being answered, "1" no expert is chosen, "2"
 * no expert has accepted it, "3" the report is being written, "4" sent back, "5" to be confirmed, "6" done, "-1"
 * invalid until the questions are answered again.
 */
export type ExpertOrder = {
  id: string
  customerId: string
  status: OrderStatus
  /** The last step of the questions that was saved, up to 9. */
  step: number
  /** The author of the report: an expert or the advisor. */
  expert: string
  changedAt: string
  /** The next state, which begins by itself at a certain time. */
  next?: { status: OrderStatus; at: number }
  answers: KycAnswers
}
export type OrderStatus = '-1' | '0' | '1' | '2' | '3' | '4' | '5' | '6'

const firstStates = ['0', '1', '2', '3', '4', '5', '6', '6', '-1'] as const
const ordersByAdvisor = state(() => new Map<string, ExpertOrder[]>())

/** The newest first. At the start there is one order of each state. */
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

/** The answers can be changed until an expert has accepted the order. */
export const isOpen = ({ status }: ExpertOrder) => ['-1', '0', '1', '4'].includes(status)

/** After the last step a new order waits for an expert. One that was sent back returns to its expert. */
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

/** Here an expert accepts an order within a minute and finishes the report a minute later. */
const following: { [status in OrderStatus]?: OrderStatus } = { '2': '3', '3': '5' }
const later = (seconds: number) => dayjs().add(seconds, 'second').valueOf()

function goOn(order: ExpertOrder) {
  if (order.next && order.next.at <= Date.now()) moveTo(order, order.next.status)
}
