/*
 * Takes the last step of resetting a forgotten password: asks for the new one twice and sends it
 * with the phone number and SMS code from the route. Two gates stand before the request. The
 * button stays disabled until both entries are valid by themselves, and submit then compares them
 * with each other. After a success the advisor goes back to where the reset began.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { BigTitle } from '@/components/BigTitle'
import { KQButton } from '@/components/KQButton'
import { Scaffold } from '@/components/Scaffold'
import { toastResult } from '@/core/http/toasts'
import { type Navigation, returnToScreen, type ScreenProps } from '@/core/navigation'
import { requestResetPassword } from '@/core/requests/account'
import { useSend } from '@/core/useSend'
import { trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { tips } from '@/res'
import { navigateToLoginScreen } from '../login/loginRoute'
import { LOGIN_SETTINGS } from '../settings/loginSettingsRoute'
import { PasswordField } from './PasswordField'
import { ForgotLoginPasswordFrom, type ForgotLoginPasswordSetupParams } from './passwordRoutes'
import { isLoginPassword, isSamePassword } from './passwordRules'

function ForgotLoginPasswordSetupScreen({ navigation, route }: ScreenProps<ForgotLoginPasswordSetupParams>) {
  // The code was checked by the screen before, but it goes out once more with the new password, so
  // the route must go on carrying it.
  const { from, phoneNum, phoneCode } = route.params
  const [password, setPassword] = useState('')
  const [repeated, setRepeated] = useState('')

  const send = useSend({ password, repeated })
  const submit = () => {
    // Compared without blanks, in the form that is sent: 'abc 123' and 'abc123' count as the same
    // password. Different entries stop here, before any request.
    if (!isSamePassword(password, repeated)) return nativeToast(tips.differentPassword)
    const params = { PHONENUM: phoneNum, PASSWORD: trimAllSpace(password), PHONECODE: phoneCode }
    // Leaving is handed over as the success step, so a rejected reset keeps the advisor here with
    // both entries as typed.
    send(
      '加载中..',
      async () => toastResult(await requestResetPassword(params)),
      () => leave(navigation, from),
    )
  }
  return (
    <Scaffold useScrollViewAsBody>
      <BigTitle text="设置新密码" />
      <PasswordField miniTitle="新密码" placeholder="设置新密码" value={password} onChangeText={setPassword} />
      <PasswordField miniTitle="确认密码" placeholder="确认新密码" value={repeated} onChangeText={setRepeated} />
      <KQButton
        text="完成"
        style={styles.button}
        disable={!isLoginPassword(password) || !isLoginPassword(repeated)}
        onPress={submit}
      />
    </Scaffold>
  )
}

/**
 * Covers both values of the enum. A reset begun on the change-password screen returns to the login
 * settings, not to that screen. A new enum value needs its own branch here, or the advisor stays
 * on this screen after a successful reset.
 */
function leave(navigation: Navigation, from: ForgotLoginPasswordFrom) {
  if (from === ForgotLoginPasswordFrom.Login) navigateToLoginScreen(navigation)
  if (from === ForgotLoginPasswordFrom.ModifyLoginPassword) returnToScreen(navigation, LOGIN_SETTINGS)
}

const styles = StyleSheet.create({ button: { marginTop: 60 } })

export const STACK_CONFIG = { name: 'ForgotLoginPasswordSetup', component: ForgotLoginPasswordSetupScreen }
