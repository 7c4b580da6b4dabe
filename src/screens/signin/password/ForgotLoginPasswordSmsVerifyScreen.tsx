import { StyleSheet } from 'react-native'
import { BigTitle } from '@/components/BigTitle'
import { Scaffold } from '@/components/Scaffold'
import { toastResult } from '@/core/http/toasts'
import type { ScreenProps } from '@/core/navigation'
import {
  requestCheckForgotPasswordMessageCode,
  requestSendForgotPasswordMessageCode,
  requestSendVfCodeForPwd,
} from '@/core/requests/account'
import { useUser } from '@/core/store/hooks'
import { useSubmit } from '../useSubmit'
import { VerifyPhonePanel } from '../verification/VerifyPhonePanel'
import { type ForgotLoginPasswordSmsVerifyParams, pushToForgotLoginPasswordSetupScreen } from './passwordRoutes'

function ForgotLoginPasswordSmsVerifyScreen({ navigation, route }: ScreenProps<ForgotLoginPasswordSmsVerifyParams>) {
  const user = useUser()
  const submit = useSubmit()
  return (
    <Scaffold useScrollViewAsBody>
      <BigTitle text="短信验证" style={styles.title} />
      <VerifyPhonePanel
        canPhoneNumChange={false}
        defaultPhoneNum={user?.loginName}
        phoneNumMiniTitle="手机号码"
        phoneNumPlaceholder="请输入手机号码"
        onSendMessageCode={({ phoneNum, imageCode }, onSent) =>
          submit(async () => {
            const reply = await requestSendForgotPasswordMessageCode({ PHONE_NO: phoneNum, CHECKCODE: imageCode })
            toastResult(reply)
            // Despite its name, 0 is what hides the call.
            onSent(String(reply.RETURN?.DATA?.IS_VOICE_HIDE) === '0')
          })
        }
        onCallVoiceCode={({ phoneNum }, onOrdered) =>
          submit(async () => onOrdered((await requestSendVfCodeForPwd({ phoneNum })).message ?? ''))
        }
        onNextPress={({ phoneNum, phoneCode }) =>
          submit(async () => {
            await requestCheckForgotPasswordMessageCode({ PHONE_NO: phoneNum, PHONE_CODE: phoneCode })
            const { from } = route.params
            if (navigation.isFocused()) pushToForgotLoginPasswordSetupScreen(navigation, { from, phoneNum, phoneCode })
          })
        }
      />
    </Scaffold>
  )
}

const styles = StyleSheet.create({ title: { marginLeft: 20, marginBottom: 8 } })

export const STACK_CONFIG = { name: 'ForgotLoginPasswordSmsVerify', component: ForgotLoginPasswordSmsVerifyScreen }
