import { act } from '@/core/act'
import { AppEvents, EventBus } from '@/core/appEvents'
import { inTurn } from '@/core/inTurn'
import { generateKYCSettingStep, type KycSettingDetail, type KycSettingStep } from '@/core/requests/kyc'

/**
 * Sends a page's answers, and goes on from the page if it still shows. `keep` takes what the server holds now, wherever
 * the advisor is by then; false tells that the answers have been corrected since, and wait for the next press. A page
 * that was refused stays as it is.
 */
export function saveStep(
  answers: KycSettingStep,
  next: (kept: KycSettingDetail) => void,
  keep: (kept: KycSettingDetail) => boolean,
) {
  const save = async () => {
    const kept = await generateKYCSettingStep(answers)
    EventBus.emit(AppEvents.OnKYCSetting)
    return keep(kept) ? kept : null
  }
  // Until the server has named the order, a second press would make another one.
  const about = answers.orderId && JSON.stringify(answers)
  act(
    '加载中...',
    about,
    () => inTurn(`kyc order ${answers.orderId}`, save),
    (kept) => kept && next(kept),
  )
}
