import { type Navigation, pushToScreen } from '@/core/navigation'
import type { NeedSignAgree } from '@/core/requests/agreements'

export enum PushToOnlineAgreementFromPage {
  FormMainTab = 'FormMainTab',
  FromLogin = 'FromLogin',
}

export type OnlineAgreementParams = {
  needSignAgree: NeedSignAgree
  formPage: PushToOnlineAgreementFromPage
  /** Runs after a signing that began with the sign-in. */
  onSignSuccessCallBack?: () => void
}

export function pushOnlineAgreementScreen(navigation: Navigation, params: OnlineAgreementParams) {
  pushToScreen(navigation, 'OnlineAgreement', params)
}
