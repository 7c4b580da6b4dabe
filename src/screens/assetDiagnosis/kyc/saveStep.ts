import { act } from '@/core/act'
import { AppEvents, EventBus } from '@/core/appEvents'
import { generateKYCSettingStep, type KycSettingDetail, type KycSettingStep } from '@/core/requests/kyc'

/**
 * Sends a page's answers, and goes on from the page if it still shows. `keep` takes what the server holds now, wherever
 * the advisor is by then. A page that was refused stays as it is.
 */
export function saveStep(
  answers: KycSettingStep,
  next: (kept: KycSettingDetail) => void,
  keep?: (kept: KycSettingDetail) => void,
) {
  const save = async () => {
    const kept = await generateKYCSettingStep(answers)
    keep?.(kept)
    EventBus.emit(AppEvents.OnKYCSetting)
    return kept
  }
  act('加载中...', save, next)
}
