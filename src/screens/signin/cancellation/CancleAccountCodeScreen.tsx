/*
 * Sends a code to the phone of the signed-in user and submits it with the application to close the
 * account. The order is fixed: sendCode must succeed before the confirm button can be enabled, and
 * apply leads on to the result screen. Both requests go through act, and their answers through
 * toastResult.
 */
import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { BigTitle } from '@/components/BigTitle'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQButton } from '@/components/KQButton'
import { Scaffold } from '@/components/Scaffold'
import { SimpleInput, type SimpleInputHandle } from '@/components/SimpleInput'
import { act } from '@/core/act'
import { toastResult } from '@/core/http/toasts'
import type { ScreenProps } from '@/core/navigation'
import { cancelAccountSendMobileCode, requestCancelAccountApplySubmit } from '@/core/requests/account'
import { useUser } from '@/core/store/hooks'
import { formatMobilePhone } from '@/platform/formatters'
import { colors, dimensions } from '@/res'
import { CountDownButton, type CountDownButtonHandle } from '../verification/CountDownButton'
import { pushToCancleAccountResultScreen } from './cancellationRoute'

/** A code sent to the advisor's own phone confirms the application. */
function CancleAccountCodeScreen({ navigation }: ScreenProps) {
  // Sent as it is stored; formatMobilePhone changes only what is displayed. Without a user the
  // fallback keeps it a string.
  const phoneNum = useUser()?.loginName ?? ''
  // Holds digits only. The field ignores a change containing anything else, so typing a letter
  // after 12 leaves 12, and it takes at most six characters.
  const [code, setCode] = useState('')
  // Stays true once a code has gone out, also when another is requested. Without it, digits typed
  // beforehand would enable the confirm button.
  const [hasSentCode, setHasSentCode] = useState(false)
  const codeField = useRef<SimpleInputHandle>(null)
  const countDown = useRef<CountDownButtonHandle>(null)

  const sendCode = () =>
    act(
      '加载中..',
      null,
      async () => toastResult(await cancelAccountSendMobileCode()),
      () => {
        setHasSentCode(true)
        // The countdown is started here through the ref, after the request, so a failed sending
        // does not make the advisor wait for another try.
        countDown.current?.startCountDowm()
        codeField.current?.focus()
      },
    )
  // The keyboard is closed first, so it does not cover the progress or carry over to the result
  // screen. The button asks for a non-empty code, not for six digits; judging the code is left to
  // the request.
  const apply = () => {
    Keyboard.dismiss()
    act(
      '加载中..',
      { phoneNum, phoneCode: code },
      async (application) => toastResult(await requestCancelAccountApplySubmit(application)),
      () => pushToCancleAccountResultScreen(navigation, {}),
    )
  }
  return (
    <Scaffold useScrollViewAsBody>
      <BigTitle text="注销账户" style={styles.title} />
      <View style={styles.row}>
        <Text style={styles.label}>注销账号</Text>
        <Text style={styles.phone}>{formatMobilePhone(phoneNum)}</Text>
      </View>
      <Divider wingHorizontal={dimensions.h} />
      <View style={styles.row}>
        <Text style={styles.label}>验证码</Text>
        <SimpleInput
          ref={codeField}
          style={styles.field}
          placeholder="请输入验证码"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          maxLength={6}
          value={code}
          onChangeText={(text) => /^\d*$/.test(text) && setCode(text)}
        />
        <CountDownButton ref={countDown} onCountDowm={sendCode} />
      </View>
      <Divider wingHorizontal={dimensions.h} />
      <KQButton text="确认" style={styles.button} disable={!hasSentCode || code === ''} onPress={apply} />
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: 24 },
  row: { height: 56, flexDirection: 'row', alignItems: 'center', marginHorizontal: dimensions.h },
  label: { flexShrink: 0, width: 88, color: colors.content, fontSize: 16 },
  phone: { color: colors.title, fontSize: 16 },
  field: { flex: 1 },
  button: { marginTop: 48 },
})

/**
 * The name has to match the one in cancellationRoute, odd spelling included.
 */
export const STACK_CONFIG = { name: 'CancleAccountCode', component: CancleAccountCodeScreen }
