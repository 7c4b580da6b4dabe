import { type Ref, useImperativeHandle, useState } from 'react'
import { Animated } from 'react-native'
import { FieldDialog } from '@/components/dialogs/FieldDialog'
import type { PrivateProductFile } from '@/core/requests/privateProducts'
import { nativeToast } from '@/platform/host'
import { useKeyboardDidHide, useKeyboardDidShow } from '@/platform/useKeyboard'
import { validateEmail } from '@/platform/validators'
import { dimensions } from '@/res'
import { canUseNativeDriver, isIOS } from '@/res/device'

export type EmailInputDialogHandle = { show(request: { producFile: PrivateProductFile }): void; dismiss(): void }

type EmailInputDialogProps = {
  ref?: Ref<EmailInputDialogHandle>
  onSendPress: (address: string, file: PrivateProductFile) => void
}

/** Asks for the email address to which a document is sent. The address is kept for the next document. */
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
    <FieldDialog
      isShown={isVisible}
      title="请输入接收邮箱"
      field={{
        placeholder: '接收附件的邮箱',
        keyboardType: 'email-address',
        autoCapitalize: 'none',
        autoCorrect: false,
        returnKeyType: 'done',
        value: address,
        onChangeText: setAddress,
      }}
      note="我们将以邮件的形式把相关附件发送到客户指定的邮箱。"
      confirmText="发送"
      onConfirm={send}
      onClose={dismiss}
      style={{ marginBottom: 0, transform: [{ translateY: lift }] }}
    />
  )
}

/** An estimate, as Android doesn't report the height reliably. */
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
