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

/** Facts about the signed-in account that aren't part of its record. */
export const ACCOUNT = { isNewShopManager: false }

const LONGEST_STEP = 3000

/**
 * Signs out at once. With `needRequestLogout`, when the session may still be valid, the servers are told in the
 * background.
 */
export function logoutToLoginScreen({ needRequestLogout }: { needRequestLogout: boolean }) {
  store.dispatch(updateAuth('unlogin'))
  appNavigateToLoginScreen()
  dismissAppOverlay()
  void clearAllAboutAccount({ needRequestLogout })
}

/**
 * Forgets the signed-in account. The promise resolves when the cookies of the old session are removed. A screen whose
 * first request opens a new session, such as one with a picture code, has to wait for it.
 */
export function clearAllAboutAccount({ needRequestLogout = false } = {}): Promise<void> {
  const closed = endSession(() => closeSession(needRequestLogout))
  clearUser()
  ACCOUNT.isNewShopManager = false
  void nativeOnLogout()
  store.dispatch(setUserId(''))
  return closed
}

/** The cookie identifies the session, so the servers are told before it is removed. */
async function closeSession(needRequestLogout: boolean) {
  if (needRequestLogout) await inTime(Promise.all([requestAppLogout(), requestLogout()]))
  await inTime(clearCookies())
  void nativeDeleteCookie()
}

/** Limits a step's time, since every new request waits for it. */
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

/**
 * Ends the session with the planners' API. Errors are only logged, since the advisor is signed out of the app anyway.
 */
export async function requestAppLogout(): Promise<''> {
  await sayGoodbye('/wechat/api/auth/logout')
  return ''
}

export async function requestLogout(): Promise<void> {
  await sayGoodbye('/fundmobile/mobile/logout')
}

/**
 * Uses neither client: they would hold the request back until the session is closed, and sign out when it is refused.
 */
async function sayGoodbye(path: string) {
  const url = getOVLDomainByRedux() + path
  // Has a time limit, since the reply removes the session cookie: a late one could remove that of the next session.
  await post({ url, headers: FORM_TYPE, body: '', timeout: LONGEST_STEP }).catch((error) =>
    logger('Account', `not told: ${path}`, error),
  )
}
