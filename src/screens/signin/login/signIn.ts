/*
 * Runs the sign-in as one chain of awaited requests: open the session, then ask about the
 * blacklist, the profile, the account closure and the agreements. Each question is asked only if
 * the ones before it let the advisor pass. Refusals come back as tagged outcomes for the caller to
 * route on, whereas failed requests reject. The user is kept on the phone only after the checks
 * that can refuse are over.
 */
import { getOVLDomainByRedux } from '@/core/http/domains'
import { requestAppLogin, requestCancelAccountInfo, requestLogin, requestLoginBySms } from '@/core/requests/account'
import { isSigningNeeded, type NeedSignAgree, requestIsNeedSignAgreeMap } from '@/core/requests/agreements'
import { requestBlacklist, requestMe, setUser, type User } from '@/core/session/user'
import { setUserId } from '@/core/store/slices/userId'
import { setUserById } from '@/core/store/slices/usersById'
import { store } from '@/core/store/store'
import { sensorsLogin, sensorsRegisterSuperProperties } from '@/platform/analytics'
import { trimAllSpace } from '@/platform/formatters'
import { nativeSaveCookie } from '@/platform/host'
import { logger } from '@/platform/logger'
import { trackLoginResult } from '@/platform/trackers'
import { forgetWrongTries } from '../gesture/wrongTries'
import type { LoginForm } from './loginRules'

export type SignInOutcome =
  /** Barred from the app, or not an advisor. */
  | { kind: 'noAuthority' }
  /** The advisor has applied to close the account. */
  | { kind: 'cancelling' }
  | { kind: 'agreements'; user: User; needSignAgree: NeedSignAgree }
  | { kind: 'welcome'; user: User }

/** Signs in and asks all that must be known before the advisor may enter; rejects with the first failure. */
export async function signIn(form: LoginForm, anonymousId: string): Promise<SignInOutcome> {
  await openSession(form, anonymousId)
  // Tracked as soon as the server has accepted the credentials, so an advisor who is turned away
  // below still counts as a successful login.
  trackLoginResult({ login_method: '手机号登录', is_success: '是', fail_reason: '' })

  if ((await requestBlacklist())?.hasAuth === 0) return { kind: 'noAuthority' }
  const user = await requestMe()
  // Anything but 1 refuses here, a missing value included.
  if (user.shopManager !== 1) return { kind: 'noAuthority' }
  if ((await requestCancelAccountInfo())?.lcsCloseAccountApplyState === 1) return { kind: 'cancelling' }

  // Comes after the refusals but before the agreements: from here on the advisor is known on this
  // phone even while signatures are outstanding.
  keepUser(user)
  const needSignAgree = await requestIsNeedSignAgreeMap()
  return isSigningNeeded(needSignAgree) ? { kind: 'agreements', user, needSignAgree } : { kind: 'welcome', user }
}

/**
 * Sends either the password or the SMS code, depending on the form's mode, and rejects if that
 * request does. Each typed part goes out without its blanks.
 */
async function openSession(form: LoginForm, planner_sa_anonymous_id: string) {
  const username = trimAllSpace(form.phone)
  const reply = form.isPasswordMode
    ? await requestLogin({ username, password: trimAllSpace(form.password), planner_sa_anonymous_id })
    : await requestLoginBySms({
        username,
        imageCode: trimAllSpace(form.imageCode),
        phoneCode: trimAllSpace(form.phoneCode),
        planner_sa_anonymous_id,
      })
  // Not awaited, so the sign-in goes on at once and a failure here ends in the log instead of
  // rejecting signIn.
  requestAppLogin({
    sessionId: reply.RETURN?.JSESSIONID ?? '',
    requestServer: `${getOVLDomainByRedux()}/fundmobile/mobile/service`,
  }).catch((error) => logger('Login', "the planners' API was not told", error))
}

/**
 * Hands the user to analytics, the session and the store without waiting for the cookie to be
 * saved. The wrong pattern tries are forgotten because the advisor has just proved who they are by
 * stronger means.
 */
function keepUser(user: User) {
  sensorsLogin(user.promoCode ?? '')
  sensorsRegisterSuperProperties({ is_login: '是' })
  setUser(user)
  void nativeSaveCookie()
  store.dispatch(setUserId(user.userId))
  forgetWrongTries()
  store.dispatch(setUserById(user.userId, user))
}
