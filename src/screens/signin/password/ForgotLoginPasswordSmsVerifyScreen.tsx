/*
 * Has the advisor confirm an SMS code before a new password may be set. VerifyPhonePanel collects
 * the input, and each of its callbacks wraps one request in act. The first two hand their result
 * back to the panel, while the last moves on to the setup screen once the code is accepted.
 * Nothing is kept in state here.
 */
import { StyleSheet } from 'react-native'
import { BigTitle } from '@/components/BigTitle'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { toastResult } from '@/core/http/toasts'
import type { ScreenProps } from '@/core/navigation'
import {
  requestCheckForgotPasswordMessageCode,
  requestSendForgotPasswordMessageCode,
  requestSendVfCodeForPwd,
} from '@/core/requests/account'
import { useUser } from '@/core/store/hooks'
import { VerifyPhonePanel } from '../verification/VerifyPhonePanel'
import { type ForgotLoginPasswordSmsVerifyParams, pushToForgotLoginPasswordSetupScreen } from './passwordRoutes'

function ForgotLoginPasswordSmsVerifyScreen({ navigation, route }: ScreenProps<ForgotLoginPasswordSmsVerifyParams>) {
  const user = useUser()
  return (
    <Scaffold useScrollViewAsBody>
      <BigTitle text="短信验证" style={styles.title} />
      <VerifyPhonePanel
        canPhoneNumChange={false}
        defaultPhoneNum={user?.loginName}
        phoneNumMiniTitle="手机号码"
        phoneNumPlaceholder="请输入手机号码"
        onSendMessageCode={({ phoneNum, imageCode }, onSent) =>
          act(
            '加载中..',
            { PHONE_NO: phoneNum, CHECKCODE: imageCode },
            async (code) => {
              // The whole reply is toasted, but only DATA goes on to the next callback. String()
              // there makes the number 0 and the text '0' count alike; a reply without DATA
              // becomes 'undefined', which is not '0', so onSent gets false.
              const reply = await requestSendForgotPasswordMessageCode(code)
              toastResult(reply)
              return reply.RETURN?.DATA
            },
            // Despite its name, 0 is what hides the call.
            (data) => onSent(String(data?.IS_VOICE_HIDE) === '0'),
          )
        }
        onCallVoiceCode={({ phoneNum }, onOrdered) =>
          act('加载中..', { phoneNum }, requestSendVfCodeForPwd, ({ message = '' }) => onOrdered(message))
        }
        onNextPress={({ phoneNum, phoneCode }) =>
          act('加载中..', { PHONE_NO: phoneNum, PHONE_CODE: phoneCode }, requestCheckForgotPasswordMessageCode, () => {
            // The origin is only passed through, for the setup screen to know where to return.
            // Number and code are the very ones just checked, because that screen sends them
            // again.
            const { from } = route.params
            pushToForgotLoginPasswordSetupScreen(navigation, { from, phoneNum, phoneCode })
          })
        }
      />
    </Scaffold>
  )
}

const styles = StyleSheet.create({ title: { marginLeft: 20, marginBottom: 8 } })

export const STACK_CONFIG = { name: 'ForgotLoginPasswordSmsVerify', component: ForgotLoginPasswordSmsVerifyScreen }
