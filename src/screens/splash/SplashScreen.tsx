/*
 * Draws the logo while `start` decides, then the lock panel if it returns a lock; otherwise
 * `start` has already changed the `auth` state. From the panel, a success leads to the main tabs,
 * while a failure or the choice of another account is tracked and leads to the sign-in screen. The
 * phone's prompt is started separately by `useAutomaticAuth`, because the opening modal, shown at
 * mount, may still cover the panel.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { ScreenProps } from '@/core/navigation'
import { hideLaunchScreen } from '@/platform/lifecycle'
import { trackLoginResult } from '@/platform/trackers'
import { images } from '@/res'
import { isIOS } from '@/res/device'
import { RefRootVideoModal } from '../opening/openingModal'
import type { UnlockPanelHandle } from '../signin/unlock/UnlockPanel'
import { type Lock, start, toLoginScreen, toMainTab } from './start'

/** The time in which the opening modal appears and the launch screen goes. */
const LAUNCH_SCREEN_REST = 300

/** Opens the app, the lock or the sign-in screen. */
function SplashScreen({ navigation }: ScreenProps) {
  const [lock, setLock] = useState<Lock | null>(null)
  const { panel, startAuthWhenVisible } = useAutomaticAuth()
  // As an effect event it sees the current `navigation` without being a dependency, so the start
  // runs once per mount.
  const begin = useEffectEvent(async () => {
    const newLock = await start(navigation)
    setLock(newLock)
    // Asked for after `setLock`; the wait inside gives the panel time to be drawn and to fill the
    // ref.
    if (newLock?.isBiometricsOn) startAuthWhenVisible()
  })
  useEffect(() => {
    setTimeout(hideLaunchScreen, LAUNCH_SCREEN_REST)
    RefRootVideoModal.show()
    void begin()
  }, [])

  const leaveLocked = (isChoice: boolean, reason = '') => {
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
            onUnlockFailed={(reason) => leaveLocked(false, reason)}
            onOtherLoginWayPress={() => leaveLocked(true)}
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
  // True from the moment the prompt was held back until the modal closes. A ref is enough, as
  // nothing drawn depends on it.
  const isPending = useRef(false)
  useAppEvent(AppEvents.OnVideoModalChanged, ({ toVisible }) => {
    if (toVisible || !isPending.current) return
    // Cleared first, so that the modal's next closing doesn't bring up the prompt again.
    isPending.current = false
    panel.current?.startAuth()
  })
  const startAuthWhenVisible = () => {
    setTimeout(() => {
      if (RefRootVideoModal.isShowing()) isPending.current = true
      else panel.current?.startAuth()
    }, LAUNCH_SCREEN_REST)
  }
  return { panel, startAuthWhenVisible }
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  logo: { width: 106, height: 38, marginBottom: 45 },
})

export const STACK_CONFIG = { name: 'Splash', component: SplashScreen }
