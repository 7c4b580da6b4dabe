/*
 * Drives the sign-in screen. Mounting clears the former account and fetches the anonymous
 * analytics id; a press checks the network, runs signIn through useSend and turns the outcome into
 * a navigation or the welcome step. The screen has to attach the two returned refs to its modals:
 * with networkDialogRef unattached, a press without a network shows nothing.
 */
import { useEffect, useRef } from 'react'
import { Keyboard } from 'react-native'
import type { DialogModalHandle } from '@/components/dialogs/DialogModal'
import { toastError } from '@/core/http/toasts'
import type { Navigation } from '@/core/navigation'
import { clearAllAboutAccount } from '@/core/session/signOut'
import { useSend } from '@/core/useSend'
import { sensorsGetAnonymousIdPromise, sensorsRegisterSuperProperties } from '@/platform/analytics'
import { nativeSetAuthFlag } from '@/platform/host'
import { isConnected } from '@/platform/network'
import { trackLoginResult } from '@/platform/trackers'
import { PushToOnlineAgreementFromPage, pushOnlineAgreementScreen } from '../agreement/onlineAgreementRoute'
import { pushToAuthorityScreen } from '../authority/authorityRoute'
import { pushToCancleAccountResultScreen } from '../cancellation/cancellationRoute'
import type { LoginForm } from './loginRules'
import { type SignInOutcome, signIn } from './signIn'
import { useWelcome } from './useWelcome'

/** Signs out whoever was signed in. The press then signs in and opens the next screen. */
export function useSignIn(navigation: Navigation, form: LoginForm) {
  const send = useSend(form)
  const networkDialogRef = useRef<DialogModalHandle>(null)
  // A ref, since nothing rendered depends on it and the press can read the newest value. A press
  // made before the id has arrived sends the initial value.
  const anonymousId = useRef('')
  const { gestureSetup, welcome } = useWelcome()

  // The empty dependency list ties this to mounting, not to the press, so a failed sign-in doesn't
  // repeat it. None of the calls waits for another.
  useEffect(() => {
    void nativeSetAuthFlag('unlogin')
    sensorsRegisterSuperProperties({ is_login: '否' })
    void clearAllAboutAccount()
    void sensorsGetAnonymousIdPromise().then((id) => {
      anonymousId.current = id
    })
  }, [])

  const enter = (outcome: SignInOutcome) => {
    if (outcome.kind === 'noAuthority') pushToAuthorityScreen(navigation)
    if (outcome.kind === 'cancelling') pushToCancleAccountResultScreen(navigation, { isLogin: true })
    if (outcome.kind === 'welcome') void welcome(outcome.user)
    if (outcome.kind === 'agreements') {
      pushOnlineAgreementScreen(navigation, {
        needSignAgree: outcome.needSignAgree,
        formPage: PushToOnlineAgreementFromPage.FromLogin,
        // Entry is put off until the agreement screen reports success. The user comes from the
        // outcome, so it needn't be requested again.
        onSignSuccessCallBack: () => void welcome(outcome.user),
      })
    }
  }
  const start = async () => {
    Keyboard.dismiss()
    // Asked before sending, so that a phone without a network gets the dialog instead of a failed
    // request and a tracked failure.
    if (!(await isConnected())) return networkDialogRef.current?.show()
    send('正在登录..', () => signIn(form, anonymousId.current), enter, { onError: reportFailure })
  }
  return { signIn: start, networkDialogRef, gestureSetup }
}

/**
 * Takes whatever signIn rejected with, which need not be an Error; null is replaced by an empty
 * object so that the destructuring can't throw. The || also skips empty texts: { message: '',
 * errorMessage: 'busy' } is tracked as 'busy', and an error with neither as '未知'.
 */
function reportFailure(error: unknown) {
  const { message, errorMessage } = (error ?? {}) as { message?: string; errorMessage?: string }
  trackLoginResult({ login_method: '手机号登录', is_success: '否', fail_reason: message || errorMessage || '未知' })
  toastError(error)
}
