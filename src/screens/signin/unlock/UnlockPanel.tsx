/*
 * Asks for a drawn pattern or the phone's biometrics and reports a single ending to its parent:
 * unlocked, failed or another login. The mode picks which of the two is shown, and buttons switch
 * between them where both are allowed. Both lead to the same unlock step, and the endings all pass
 * through one gate that lets only the first through. Wrong tries are held in state for the prompt
 * and in storage to outlast a restart.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { ShakingText, type ShakingTextHandle } from '@/components/ShakingText'
import { biometrics } from '@/platform/biometrics'
import { encryptPhoneNum } from '@/platform/formatters'
import { logger } from '@/platform/logger'
import { colors, dimensions, images } from '@/res'
import { type LocalAuthFailure, LocalAuthView, type LocalAuthViewHandle } from '../biometrics/LocalAuthView'
import { getAuthTypeDesc, localAuthTypeOf, toastLocalAuthLockout } from '../biometrics/localAuth'
import { LocalAuthDesc } from '../biometrics/localAuthDesc'
import { GesturePassword, usualPad } from '../gesture/GesturePassword'
import type { GestureStatus } from '../gesture/gestureStatus'
import { isPlainGestureValue, matchGestureVerifier, saveGestureVerifier } from '../gesture/gestureVerifier'
import { useTransparentLine } from '../gesture/useTransparentLine'
import { forgetWrongTries, readWrongTries, storeWrongTries } from '../gesture/wrongTries'

/**
 * The fifth wrong pattern ends the panel. The prompt and the failure text use the same number.
 */
const TRY_LIMIT = 5

export type UnlockPanelHandle = { /** Asks for the finger or face, if that is the way shown. */ startAuth(): void }

type Props = {
  ref?: Ref<UnlockPanelHandle>
  style?: StyleProp<ViewStyle>
  name: string
  /** The stored verifier of the advisor's pattern. */
  gesturePassword: string
  canUnlockByGesture: boolean
  canUnlockByLocalAuth: boolean
  onUnlockSuccess: () => void
  onUnlockFailed: (reason: string) => void
  onOtherLoginWayPress: () => void
}

/**
 * 'unknow' stands for neither way being allowed; the panel then offers only the button for another
 * account.
 */
type Mode = 'local-auth' | 'gesture' | 'unknow'

/** The lock in front of the app, for an advisor who is signed in already. */
export function UnlockPanel(props: Props) {
  const { ref, style, name, gesturePassword, canUnlockByGesture, canUnlockByLocalAuth } = props
  // Biometrics come first if both ways are allowed. The props count for the first render only:
  // changing them later doesn't switch the mode.
  const [mode, setMode] = useState<Mode>(
    canUnlockByLocalAuth ? 'local-auth' : canUnlockByGesture ? 'gesture' : 'unknow',
  )
  // Kept apart from the mode, because it also removes the button back to biometrics for as long as
  // the panel is mounted.
  const [isLockedOut, setIsLockedOut] = useState(false)
  const [status, setStatus] = useState<GestureStatus>('normal')
  // Passed as a function, so storage is read for the initial state only. A restart after three
  // wrong patterns begins with 3, and the prompt offers two more tries.
  const [wrongTries, setWrongTries] = useState(readWrongTries)
  // A ref, because it must take effect at once, within the same event, and not with the next
  // render.
  const isOver = useRef(false)
  const prompt = useRef<ShakingTextHandle>(null)
  const localAuth = useRef<LocalAuthViewHandle>(null)
  const localAuthDesc = useLocalAuthDesc()
  const transparentLine = useTransparentLine()
  // Outside the biometric mode the view isn't mounted and its ref is null, so startAuth does
  // nothing.
  useImperativeHandle(ref, () => ({ startAuth: () => localAuth.current?.startAuth() }))

  // The way to the sign-in screen takes a moment, in which the right pattern must no longer open the app.
  const end = (report: () => void) => {
    if (isOver.current) return
    isOver.current = true
    report()
  }
  const unlock = () =>
    end(() => {
      // Runs inside the gate, so a biometric success that arrives after the panel has ended can't
      // wipe the count. Otherwise either way of unlocking gives the full number of tries back.
      forgetWrongTries()
      props.onUnlockSuccess()
    })
  const checkGesture = (pattern: string) => {
    if (isOver.current) return
    // Wrong patterns in another tab of the browser count, too.
    const tries = Math.max(wrongTries, readWrongTries()) + 1
    // Stored before the pattern is checked, so that ending the app right after a wrong one gives no extra try.
    storeWrongTries(tries)
    // With 4 wrong tries so far, tries is 5: the right pattern still opens the app, a wrong one
    // ends the panel. With 5 already stored, tries is 6 and the pattern isn't even compared.
    if (tries <= TRY_LIMIT && matchGestureVerifier(gesturePassword, pattern)) {
      // A right pattern is the moment to replace a plain stored value with a verifier, as the
      // pattern is at hand and known to match. Unlocking doesn't wait for the write, and a failure
      // is only logged.
      if (isPlainGestureValue(gesturePassword)) {
        saveGestureVerifier(pattern).catch((error) => logger('Unlock', 'verifier not stored', error))
      }
      return unlock()
    }
    // Must follow the match, or the right pattern on the fifth try would be refused.
    if (tries >= TRY_LIMIT) return end(() => props.onUnlockFailed(`手势密码错误超过${TRY_LIMIT}次`))
    // Takes over the tries from storage too, so the prompt counts down correctly: after the second
    // wrong pattern it shows 5 - 2 = 3.
    setWrongTries(tries)
    setStatus('wrong')
    prompt.current?.shake()
  }
  // Only a lockout changes anything; after other failures the biometric view stays, and the
  // advisor can try again or change the way. On a lockout the pattern takes over if it is allowed,
  // otherwise the panel ends as failed.
  const leaveLocalAuth = ({ authType, lockout }: LocalAuthFailure) => {
    if (!lockout || isOver.current) return
    toastLocalAuthLockout({ authType })
    if (!canUnlockByGesture) return end(() => props.onUnlockFailed('指纹/人脸不支持或被锁定'))
    setIsLockedOut(true)
    setMode('gesture')
  }
  return (
    <View style={[styles.panel, style]}>
      <View style={styles.largeSpace} />
      <Image source={images.icAvatar} style={styles.avatar} />
      <Text style={styles.name}>{encryptPhoneNum(name)}</Text>
      <ShakingText
        ref={prompt}
        style={[styles.prompt, status === 'wrong' && styles.wrong, mode !== 'gesture' && styles.invisible]}
      >
        {wrongTries > 0 ? `手势密码错误，还有${TRY_LIMIT - wrongTries}次机会` : '请输入手势密码'}
      </ShakingText>
      <View style={styles.largeSpace} />
      {mode === 'gesture' && (
        <GesturePassword
          {...usualPad}
          status={status}
          transparentLine={transparentLine}
          onStart={() => setStatus('normal')}
          onEnd={checkGesture}
        />
      )}
      {mode === 'local-auth' && (
        <LocalAuthView ref={localAuth} style={styles.localAuth} onAuthSuccess={unlock} onAuthFailed={leaveLocalAuth} />
      )}
      <View style={styles.space} />
      <View style={styles.buttons}>
        <WayButton text="其它账号登录" onPress={() => end(props.onOtherLoginWayPress)} />
        {mode === 'local-auth' && canUnlockByGesture && (
          <WayButton text="使用手势密码" onPress={() => setMode('gesture')} />
        )}
        {mode === 'gesture' && canUnlockByLocalAuth && !isLockedOut && (
          <WayButton text={`使用${localAuthDesc}登录`} onPress={() => setMode('local-auth')} />
        )}
      </View>
    </View>
  )
}

function WayButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <KQTouchableOpacity style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{text}</Text>
    </KQTouchableOpacity>
  )
}

/**
 * Starts with the TouchID wording and corrects it once the phone has named its kinds. If that
 * question fails, the first wording stays.
 */
function useLocalAuthDesc(): string {
  const [desc, setDesc] = useState<string>(LocalAuthDesc.TouchID)
  useEffect(() => {
    biometrics.kinds().then(
      (kinds) => setDesc(getAuthTypeDesc(localAuthTypeOf(kinds))),
      (error) => logger('Unlock', 'kinds unknown', error),
    )
  }, [])
  return desc
}

/**
 * The prompt is hidden by opacity rather than removed, and the biometric view has the size of the
 * pad, so the layout keeps its place when the mode changes.
 */
const styles = StyleSheet.create({
  panel: { width: dimensions.sw, height: dimensions.sh, alignItems: 'center', backgroundColor: colors.white },
  space: { flex: 1 },
  largeSpace: { flex: 2 },
  avatar: { width: 64, height: 64 },
  name: { marginTop: 20, color: colors.title, fontSize: 14 },
  prompt: { marginTop: 32, color: colors.title },
  wrong: { color: colors.warning },
  invisible: { opacity: 0 },
  localAuth: { width: usualPad.width, height: usualPad.height },
  buttons: { flexDirection: 'row', width: dimensions.sw },
  button: { flex: 1, alignItems: 'center' },
  buttonText: { marginVertical: 32, color: colors.primary, fontSize: 14 },
})
