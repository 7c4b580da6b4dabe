/*
 * Decides where the app goes after its launch. `start` restores the user, waits for the guide if
 * it hasn't been seen, reads the lock settings and lets `unlockDecision` choose: enter, unlock, or
 * sign in again. The order matters, since the settings are stored per user and the guide must be
 * closed before anything else opens. An error in any of these steps leads to the sign-in screen,
 * so a failed start doesn't let anybody in.
 */
import type { Navigation } from '@/core/navigation'
import { getSidFromCookie } from '@/core/session/signOut'
import { refreshUser, type User } from '@/core/session/user'
import { getStorageFlag, getStorageItem, setStorageFlag } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { updateAuth } from '@/core/store/slices/auth'
import { setUserId } from '@/core/store/slices/userId'
import { setUserById } from '@/core/store/slices/usersById'
import { store } from '@/core/store/store'
import { biometrics } from '@/platform/biometrics'
import { nativeOnLogin, nativeOnLogout, nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { LocalAuthDesc } from '../signin/biometrics/localAuthDesc'
import type { UnlockPanel } from '../signin/unlock/UnlockPanel'
import { pushToSplashGuideScreen } from './splashRoute'
import { unlockDecision } from './unlockRules'

export type Lock = {
  /** Loaded only if the app is locked, so that it opens sooner otherwise. */
  Panel: typeof UnlockPanel
  name: string
  gesturePassword: string
  canUnlockByGesture: boolean
  canUnlockByLocalAuth: boolean
  isBiometricsOn: boolean
}

/** Opens the main tabs or the sign-in screen, or returns the lock if the advisor has switched one on. */
export async function start(navigation: Navigation): Promise<Lock | null> {
  try {
    const user = await restoreUser()
    await showGuideOnce(navigation)
    const settings = await readUnlockSettings()
    const decision = unlockDecision(settings)
    if (decision.kind === 'enter') {
      toMainTab()
      return null
    }
    if (decision.kind === 'unlock') {
      const { UnlockPanel: Panel } = await import('../signin/unlock/UnlockPanel')
      // The two `canUnlock` fields come from the decision, the flags and the gesture from the
      // settings.
      return { ...settings, ...decision, Panel, name: user.loginName ?? '' }
    }
    // Reached when a lock is switched on but can't be used, such as a finger lock with no finger
    // enrolled and no gesture. The toast names what is missing.
    const hasFingerprint = (await biometrics.kinds()).includes('fingerprint')
    nativeToast(`未设置${hasFingerprint ? LocalAuthDesc.TouchID : LocalAuthDesc.FaceID}`)
  } catch (error) {
    logger('Splash', 'sign-in needed', error)
  }
  await toLoginScreen(navigation)
  return null
}

export function toMainTab() {
  store.dispatch(updateAuth('logined'))
}

export async function toLoginScreen(navigation: Navigation) {
  // The host isn't waited for, but the guide is: `auth` changes only after it has been closed.
  void nativeOnLogout()
  await showGuideOnce(navigation)
  store.dispatch(updateAuth('unlogin'))
}

async function restoreUser(): Promise<User> {
  if (!store.getState().userId) throw new Error('nobody was signed in')
  // The value isn't used; a failure here ends the restore before the user is asked for.
  await getSidFromCookie()
  const user = await refreshUser()
  if (!user.userId) throw new Error('a user without an id')
  store.dispatch(setUserId(user.userId))
  store.dispatch(setUserById(user.userId, user))
  void nativeOnLogin(user)
  return user
}

async function readUnlockSettings() {
  const { UseLocalAuthentiation, UseGesturePassword, GesturePasswordValue } = StorageKeys
  // There is no default value on purpose: a lock that can't be read must not leave the app open.
  const read = (key: string) => getStorageItem({ key, autoWithUserId: true })
  // One failed read rejects them all, and `start` then asks for a sign-in. A flag that was never
  // stored isn't '1' and so counts as off.
  const [biometricsFlag, isEnrolled, gestureFlag, gesturePassword] = await Promise.all([
    read(UseLocalAuthentiation),
    biometrics.isEnrolled(),
    read(UseGesturePassword),
    read(GesturePasswordValue),
  ])
  return {
    isBiometricsOn: biometricsFlag === '1',
    isEnrolled,
    isGestureOn: gestureFlag === '1',
    gesturePassword: gesturePassword ?? '',
  }
}

/** Shown once on each phone. Resolves when the advisor has closed it. */
async function showGuideOnce(navigation: Navigation) {
  // Read without the user's id, so a second advisor on the same phone doesn't see the guide again.
  const key = StorageKeys.TwoGuideViewed
  if (await getStorageFlag({ key, defaultValue: false })) return
  // Written as the guide opens, so it isn't repeated if the app is ended halfway. A failed write
  // is just logged and doesn't hold up the start.
  setStorageFlag({ key, value: true }).catch((error) => logger('Splash', 'guide not remembered', error))
  await new Promise<void>((resolve) => pushToSplashGuideScreen(navigation, { onConfirmPress: resolve }))
}
