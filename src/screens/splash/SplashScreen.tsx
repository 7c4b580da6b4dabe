import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { EventBus } from '@/core/appEvents'
import type { Navigation, ScreenProps } from '@/core/navigation'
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
import { hideLaunchScreen } from '@/platform/lifecycle'
import { logger } from '@/platform/logger'
import { trackLoginResult } from '@/platform/trackers'
import { images } from '@/res'
import { isIOS } from '@/res/device'
import { RefRootVideoModal } from '../opening/openingModal'
import { LocalAuthDesc } from '../signin/biometrics/localAuthDesc'
import type { UnlockPanel, UnlockPanelHandle } from '../signin/unlock/UnlockPanel'
import { pushToSplashGuideScreen } from './splashRoute'
import { unlockDecision } from './unlockRules'

/** The opening modal comes up, and the launch screen goes, in this time. */
const LAUNCH_SCREEN_REST = 300

type Lock = {
  /** Loaded only for those who locked the app, so that it opens sooner for all others. */
  Panel: typeof UnlockPanel
  name: string
  gesturePassword: string
  canUnlockByGesture: boolean
  canUnlockByLocalAuth: boolean
}

/** Decides whether the advisor may go straight to work, and asks for the unlock they have switched on. */
function SplashScreen({ navigation }: ScreenProps) {
  const [lock, setLock] = useState<Lock | null>(null)
  const { panel, startAuthWhenVisible } = useAutomaticAuth()

  useEffect(() => {
    setTimeout(hideLaunchScreen, LAUNCH_SCREEN_REST)
    RefRootVideoModal.show?.()
    void start(navigation, (newLock, isBiometricsOn) => {
      setLock(newLock)
      if (isBiometricsOn) startAuthWhenVisible()
    })
  }, [navigation, startAuthWhenVisible])

  const leaveFailedUnlock = (isChoice: boolean, reason: string) => {
    trackLoginResult({ login_method: '自动登录', is_success: isChoice ? '是' : '否', fail_reason: reason })
    void toLoginScreen(navigation)
  }
  return (
    <Scaffold titleBar={null}>
      <View style={styles.content}>
        {lock ? (
          <lock.Panel
            ref={panel}
            {...lock}
            onUnlockSuccess={toMainTab}
            onUnlockFailed={(reason) => leaveFailedUnlock(false, reason)}
            onOtherLoginWayPress={() => leaveFailedUnlock(true, '')}
          />
        ) : (
          !isIOS && <Image source={images.icSplashLogoNew} resizeMode="contain" style={styles.logo} />
        )}
      </View>
    </Scaffold>
  )
}

/** The phone's own prompt must not come up under the opening modal. */
function useAutomaticAuth() {
  const panel = useRef<UnlockPanelHandle>(null)
  const isPending = useRef(false)
  const [startAuthWhenVisible] = useState(() => () => {
    setTimeout(() => {
      if (RefRootVideoModal.isShowing?.()) isPending.current = true
      else panel.current?.startAuth()
    }, LAUNCH_SCREEN_REST)
  })
  useEffect(() => {
    const subscription = EventBus.on('OnVideoModalChanged', ({ toVisible }) => {
      if (toVisible || !isPending.current) return
      isPending.current = false
      panel.current?.startAuth()
    })
    return () => subscription.remove()
  }, [])
  return { panel, startAuthWhenVisible }
}

async function start(navigation: Navigation, showLock: (lock: Lock, isBiometricsOn: boolean) => void) {
  try {
    if (!store.getState().userId) throw new Error('nobody was signed in')
    await getSidFromCookie()
    const user = await restoreUser()
    await showGuideOnce(navigation)
    const settings = await readUnlockSettings()
    const decision = unlockDecision(settings)
    if (decision.kind === 'enter') return toMainTab()
    if (decision.kind === 'unlock') {
      const { gesturePassword, isBiometricsOn } = settings
      const { UnlockPanel: Panel } = await import('../signin/unlock/UnlockPanel')
      return showLock({ ...decision, Panel, name: user.loginName ?? '', gesturePassword }, isBiometricsOn)
    }
    const hasFingerprint = (await biometrics.kinds()).includes('fingerprint')
    nativeToast(`未设置${hasFingerprint ? LocalAuthDesc.TouchID : LocalAuthDesc.FaceID}`)
  } catch (error) {
    logger('Splash', 'sign-in needed', error)
  }
  await toLoginScreen(navigation)
}

async function restoreUser(): Promise<User> {
  const user = await refreshUser()
  if (!user.userId) throw new Error('a user without an id')
  store.dispatch(setUserId(user.userId))
  store.dispatch(setUserById(user.userId, user))
  void nativeOnLogin(user)
  return user
}

async function readUnlockSettings() {
  const [isBiometricsOn, isEnrolled, isGestureOn, gesturePassword] = await Promise.all([
    getStorageFlag({ key: StorageKeys.UseLocalAuthentiation, autoWithUserId: true, defaultValue: false }),
    biometrics.isEnrolled(),
    getStorageFlag({ key: StorageKeys.UseGesturePassword, autoWithUserId: true, defaultValue: false }),
    getStorageItem({ key: StorageKeys.GesturePasswordValue, autoWithUserId: true, defaultValue: '' }),
  ])
  return { isBiometricsOn, isEnrolled, isGestureOn, gesturePassword }
}

function toMainTab() {
  store.dispatch(updateAuth('logined'))
}

async function toLoginScreen(navigation: Navigation) {
  void nativeOnLogout()
  await showGuideOnce(navigation)
  store.dispatch(updateAuth('unlogin'))
}

/** Once on each phone; the start goes on when the advisor has closed it. */
async function showGuideOnce(navigation: Navigation) {
  const key = StorageKeys.TwoGuideViewed
  if (await getStorageFlag({ key, defaultValue: false })) return
  setStorageFlag({ key, value: true }).catch((error) => logger('Splash', 'guide not remembered', error))
  await new Promise<void>((resolve) => pushToSplashGuideScreen(navigation, { onConfirmPress: resolve }))
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  logo: { width: 106, height: 38, marginBottom: 45 },
})

export const STACK_CONFIG = { name: 'Splash', component: SplashScreen }
