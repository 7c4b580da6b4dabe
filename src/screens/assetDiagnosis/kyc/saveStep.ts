import { AppEvents, EventBus } from '@/core/appEvents'
import { generateKYCSettingStep, type KycSettingStep } from '@/core/requests/kyc'

/** The subject under which a customer's answers are saved and read, one after the other. */
export const answersOf = (customerId: string) => `kyc answers of ${customerId}`

/**
 * The orders begun since the app started, by customer, and an empty text while the first answer is on its way. Lists
 * loaded before don't know of them.
 */
export const begunOrders = new Map<string, string>()

export async function saveStep(answers: KycSettingStep) {
  const saved = await generateKYCSettingStep(answers)
  EventBus.emit(AppEvents.OnKYCSetting)
  return saved
}
