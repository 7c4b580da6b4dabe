import { AppEvents, EventBus } from '@/core/appEvents'
import { toastError } from '@/core/http/toasts'
import { generateKYCSettingStep, type KycSettingDetail, type KycSettingStep } from '@/core/requests/kyc'
import { withAppLoading } from '@/platform/overlay'

/** Sends a page's answers. `onSaved` is told what the server keeps; a page that was refused stays as it is. */
export async function saveStep(answers: KycSettingStep, onSaved: (kept: KycSettingDetail) => void) {
  const kept = await withAppLoading('加载中...', () => generateKYCSettingStep(answers)).catch(toastError)
  if (!kept) return
  onSaved(kept)
  EventBus.emit(AppEvents.OnKYCSetting)
}
