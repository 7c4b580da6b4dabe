import { useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { TextInput } from '@/components/basics'
import { KQTextInput } from '@/components/KQTextInput'
import { toastError, toastResult } from '@/core/http/toasts'
import { requestSendLoginCode } from '@/core/requests/account'
import { nativeToast } from '@/platform/host'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { isValidMobilePhone } from '@/platform/validators'
import { tips } from '@/res'
import { CountDownButton, type CountDownButtonHandle } from '../verification/CountDownButton'
import { IdentifyCodeImage } from '../verification/IdentifyCodeImage'
import { trimAll } from './loginRules'

type Props = {
  style?: StyleProp<ViewStyle>
  phoneNum: string
  imageCode: string
  phoneCode: string
  onImageCodeChange: (code: string) => void
  onPhoneCodeChange: (code: string) => void
  onAlreadyGotMessageCode?: () => void
}

/** The two codes that stand in for the password. */
export function SmsLoginPanel({
  style,
  phoneNum,
  imageCode,
  phoneCode,
  onImageCodeChange,
  onPhoneCodeChange,
  onAlreadyGotMessageCode,
}: Props) {
  const codeField = useRef<TextInput>(null)
  const countDown = useRef<CountDownButtonHandle>(null)

  const sendCode = async () => {
    if (!imageCode) return nativeToast(tips.inputImageCode)
    if (!isValidMobilePhone({ value: phoneNum, ignoreSpace: true })) return nativeToast(tips.inputCorretPhone)
    showAppLoading({ message: '加载中..' })
    try {
      const reply = await requestSendLoginCode({
        params: { LOGIN_NAME: trimAll(phoneNum), CHECKCODE: trimAll(imageCode), LOGIN_METHOD: '1' },
      })
      toastResult(reply)
      codeField.current?.focus()
      onAlreadyGotMessageCode?.()
      countDown.current?.startCountDowm()
    } catch (error) {
      toastError(error)
    } finally {
      dismissAppLoading()
    }
  }
  return (
    <View style={style}>
      <KQTextInput
        style={styles.field}
        miniTitle="图形验证码"
        placeholder="请输入图形验证码"
        autoCapitalize="none"
        value={imageCode}
        onChangeText={onImageCodeChange}
        rightDecoration={<IdentifyCodeImage />}
      />
      <KQTextInput
        ref={codeField}
        style={styles.field}
        miniTitle="短信验证码"
        placeholder="请输入短信验证码"
        keyboardType="number-pad"
        value={phoneCode}
        onChangeText={onPhoneCodeChange}
        rightDecoration={<CountDownButton ref={countDown} onCountDowm={sendCode} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ field: { marginTop: 28 } })
