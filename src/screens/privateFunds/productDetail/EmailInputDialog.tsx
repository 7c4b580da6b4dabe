import { type Ref, useImperativeHandle, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Text, TextInput } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import type { PrivateProductFile } from '@/core/requests/privateProducts'
import { nativeToast } from '@/platform/host'
import { useKeyboardDidHide, useKeyboardDidShow } from '@/platform/useKeyboard'
import { validateEmail } from '@/platform/validators'
import { colors, dimensions, fontWeights } from '@/res'
import { canUseNativeDriver, isIOS } from '@/res/device'

export type EmailInputDialogHandle = { show(request: { producFile: PrivateProductFile }): void; dismiss(): void }

type EmailInputDialogProps = {
  ref?: Ref<EmailInputDialogHandle>
  onSendPress: (address: string, file: PrivateProductFile) => void
}

/** Asks to whom a document goes. The address stays for the next one. */
export function EmailInputDialog({ ref, onSendPress }: EmailInputDialogProps) {
  const [{ file, isVisible }, setState] = useState<{ file?: PrivateProductFile; isVisible: boolean }>({
    isVisible: false,
  })
  const [address, setAddress] = useState('')
  const lift = useKeyboardLift()

  const dismiss = () => setState((state) => ({ ...state, isVisible: false }))
  useImperativeHandle(ref, () => ({
    show: ({ producFile }) => setState((state) => (state.isVisible ? state : { file: producFile, isVisible: true })),
    dismiss,
  }))
  const send = () => {
    if (!address) nativeToast('请输入接收附件的邮箱')
    else if (!validateEmail(address)) nativeToast('邮箱格式错误')
    else if (file) onSendPress(address, file)
  }
  return (
    <Layer isShown={isVisible} level="dialog" onBackdropPress={dismiss} onBackKey={dismiss}>
      <Animated.View style={[styles.card, { transform: [{ translateY: lift }] }]}>
        <Text accessibilityRole="header" style={styles.title}>
          请输入接收邮箱
        </Text>
        <TextInput
          placeholder="接收附件的邮箱"
          placeholderTextColor={colors.placeholderGrey}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          value={address}
          onChangeText={setAddress}
          style={styles.field}
        />
        <Text style={styles.note}>我们将以邮件的形式把相关附件发送到客户指定的邮箱。</Text>
        <View style={styles.buttons}>
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={dismiss}>
            <Text style={styles.buttonText}>取消</Text>
          </KQTouchableOpacity>
          <View style={styles.upright} />
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={send}>
            <Text style={[styles.buttonText, styles.send]}>发送</Text>
          </KQTouchableOpacity>
        </View>
      </Animated.View>
    </Layer>
  )
}

/** Android doesn't tell it reliably. */
const ANDROID_KEYBOARD = 240

/** Keeps the dialog in the part of the screen that the keyboard leaves. */
function useKeyboardLift() {
  const [lift] = useState(() => new Animated.Value(0))
  const move = (toValue: number) =>
    Animated.timing(lift, { toValue, duration: 200, useNativeDriver: canUseNativeDriver }).start()
  useKeyboardDidShow(({ endCoordinates }) =>
    move(dimensions.topBarsHeight - (isIOS ? endCoordinates.height : ANDROID_KEYBOARD)),
  )
  useKeyboardDidHide(() => move(0))
  return lift
}

const styles = StyleSheet.create({
  card: { width: dimensions.sw - 72, borderRadius: 12, overflow: 'hidden', backgroundColor: colors.white },
  title: {
    marginTop: 24,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: colors.title,
  },
  field: {
    height: 44,
    marginTop: 18,
    marginHorizontal: 20,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 8,
    fontSize: 15,
    color: colors.title,
    backgroundColor: colors.background,
  },
  note: {
    marginTop: 10,
    marginBottom: 20,
    marginHorizontal: 20,
    fontSize: 12,
    lineHeight: 18,
    color: colors.contentLight,
  },
  buttons: { flexDirection: 'row', borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  upright: { borderLeftWidth: dimensions.hair, borderLeftColor: colors.line },
  button: { flex: 1, height: 48, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 16, color: colors.content },
  send: { color: colors.primary },
})
