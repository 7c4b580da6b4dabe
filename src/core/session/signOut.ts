import { cookies } from '@/platform/cookies'
import { nativeDeleteCookie, nativeOnLogout } from '@/platform/host'
import { logger } from '@/platform/logger'
import { dismissAppOverlay } from '@/platform/overlay'
import { appNavigateToLoginScreen } from '../appNavigation'
import { getOVLDomainByRedux } from '../http/domains'
import { FORM_TYPE, post } from '../http/post'
import { endSession } from '../http/session'
import { updateAuth } from '../store/slices/auth'
import { setUserId } from '../store/slices/userId'
import { store } from '../store/store'
import { clearUser } from './user'

/** What is known of the account beside its record, for as long as it is signed in. */
export const ACCOUNT = { isNewShopManager: false }

const LONGEST_STEP = 3000

/** Signs out at once; the servers are told in the background when the session may still be alive. */
export function logoutToLoginScreen({ needRequestLogout }: { needRequestLogout: boolean }) {
  store.dispatch(updateAuth('unlogin'))
  appNavigateToLoginScreen()
  dismissAppOverlay()
  void clearAllAboutAccount({ needRequestLogout })
}

/**
 * Forgets the account. What other requests need, the promise waits for: that the old session's cookies have gone. A
 * screen whose first request opens a new session by itself, such as a picture code, has to wait for it.
 */
export function clearAllAboutAccount({ needRequestLogout = false } = {}): Promise<void> {
  const closed = endSession(() => closeSession(needRequestLogout))
  clearUser()
  ACCOUNT.isNewShopManager = false
  void nativeOnLogout()
  store.dispatch(setUserId(''))
  return closed
}

/** The session is the cookie, so the servers are told first. */
async function closeSession(needRequestLogout: boolean) {
  if (needRequestLogout) await inTime(Promise.all([requestAppLogout(), requestLogout()]))
  await inTime(clearCookies())
  void nativeDeleteCookie()
}

/** Every new request waits for these steps, so none may take for ever. */
function inTime(step: Promise<unknown>) {
  return Promise.race([step, new Promise((resolve) => setTimeout(resolve, LONGEST_STEP))])
}

export async function clearCookies() {
  await cookies.clear().catch((error) => logger('Account', 'cookies not cleared', error))
}

export async function getSidFromCookie(): Promise<string> {
  const sid = await cookies.readSid(getOVLDomainByRedux())
  if (!sid) throw new Error('Empty Cookie')
  return sid
}

/** Ends the session with the planners' API; whatever comes of it, the advisor is signed out here. */
export async function requestAppLogout(): Promise<''> {
  await sayGoodbye('/wechat/api/auth/logout')
  return ''
}

export async function requestLogout(): Promise<void> {
  await sayGoodbye('/fundmobile/mobile/logout')
}

/** Goes past both clients: they would hold it back until the session is closed, and sign out on a refusal. */
async function sayGoodbye(path: string) {
  const url = getOVLDomainByRedux() + path
  // An answer that came later could take the cookie of the next session with it.
  await post({ url, headers: FORM_TYPE, body: '', timeout: LONGEST_STEP }).catch((error) =>
    logger('Account', `not told: ${path}`, error),
  )
}
