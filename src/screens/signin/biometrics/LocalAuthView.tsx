/*
 * Offers a tappable picture that starts the biometric prompt and reports the outcome through two
 * callbacks. The kinds are read once on mount and choose the picture and the wording. A parent can
 * start the same prompt through the ref, without a tap.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { biometrics } from '@/platform/biometrics'
import { hapticNotificationSuccess } from '@/platform/haptics'
import { logger } from '@/platform/logger'
import { colors, images } from '@/res'
import { authenticateForLogin, getAuthTypeDesc, type LocalAuthType, localAuthTypeOf } from './localAuth'

export type LocalAuthViewHandle = { /** The same as a tap on the picture. */ startAuth(): void }

export type LocalAuthFailure = { authType: LocalAuthType; lockout: boolean }

type Props = {
  ref?: Ref<LocalAuthViewHandle>
  style?: StyleProp<ViewStyle>
  onAuthSuccess: () => void
  onAuthFailed: (failure: LocalAuthFailure) => void
}

/** Unlocks the app by finger or face. */
export function LocalAuthView({ ref, style, onAuthSuccess, onAuthFailed }: Props) {
  // While this is 'unknow' no picture is drawn, so nothing can be tapped. It stays so if reading
  // the kinds fails.
  const [authType, setAuthType] = useState<LocalAuthType>('unknow')
  useEffect(() => {
    biometrics.kinds().then(
      (kinds) => setAuthType(localAuthTypeOf(kinds)),
      (error) => logger('LocalAuth', 'kinds unknown', error),
    )
  }, [])

  const startAuth = async () => {
    try {
      const { success, lockout } = await authenticateForLogin()
      // A refused prompt passes on its lockout flag, while a breakdown of the service below
      // reports lockout as false. The parent hears of both through onAuthFailed.
      if (!success) return onAuthFailed({ authType, lockout })
    } catch (error) {
      logger('LocalAuth', 'not carried out', error)
      return onAuthFailed({ authType, lockout: false })
    }
    // Stands outside the try, so an exception thrown by the parent's callback is not mistaken for
    // a failed authentication.
    onAuthSuccess()
    hapticNotificationSuccess()
  }
  // Has no dependency list, so the handle is renewed on each render and startAuth sees the current
  // authType and callbacks.
  useImperativeHandle(ref, () => ({ startAuth }))

  return (
    <View style={[styles.column, style]}>
      <View style={styles.above} />
      {authType !== 'unknow' && (
        <KQTouchableOpacity onPress={startAuth} style={styles.touch}>
          <Image
            source={authType === 'touch-id' ? images.icFingerprint : images.icFaceId}
            tintColor={colors.primary}
            style={styles.picture}
          />
          <Text style={styles.text}>{`点击进行${getAuthTypeDesc(authType)}登录`}</Text>
        </KQTouchableOpacity>
      )}
      <View style={styles.below} />
    </View>
  )
}

/**
 * The spacers share the free height 1 to 6, which puts the picture in the upper part.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  above: { flex: 1 },
  below: { flex: 6 },
  touch: { alignItems: 'center' },
  picture: { width: 80, height: 80 },
  text: { marginTop: 24, color: colors.content, fontSize: 13 },
})
