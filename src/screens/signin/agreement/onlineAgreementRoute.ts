import { pushTo } from '@/core/navigation'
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

/** Whether the advisor has signed since the app started; the home tab then doesn't ask again. */
export const IsAlreadySignOnLineAgreement = { current: false }

export const pushOnlineAgreementScreen = pushTo<OnlineAgreementParams>('OnlineAgreement')
