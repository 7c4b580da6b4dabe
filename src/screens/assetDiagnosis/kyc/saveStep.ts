import { AppEvents, EventBus } from '@/core/appEvents'
import { requestConfigDetail } from '@/core/requests/expertOrders'
import { generateKYCSettingStep, type KycSettingStep } from '@/core/requests/kyc'
import { canEdit } from './kycPages'

/** The subject under which a customer's answers are saved and read, one after the other. */
export const answersOf = (customerId: string) => `kyc answers of ${customerId}`

/**
 * The orders begun since the app started, by customer, and an empty text while the first answer is on its way. Lists
 * loaded before don't know of them.
 */
export const begunOrders = new Map<string, string>()

/** The customer's begun order in its present state. Null once an expert has it: the next answers begin another one. */
export async function begunOrder(customerId: string) {
  const orderId = begunOrders.get(customerId)
  if (!orderId) return null // the first page wasn't saved after all
  const { status } = (await requestConfigDetail({ orderId })).zjwzOrder
  if (canEdit(status)) return { orderId, orderStatus: status }
  begunOrders.delete(customerId)
  return null
}

export async function saveStep(answers: KycSettingStep) {
  const saved = await generateKYCSettingStep(answers)
  EventBus.emit(AppEvents.OnKYCSetting)
  return saved
}
