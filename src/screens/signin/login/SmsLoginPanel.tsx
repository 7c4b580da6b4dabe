/*
 * Shows the fields for the image code and the phone code, and asks for the text message. Both
 * codes belong to the parent and pass through to `CodeFields`. `sendCode` checks the input first,
 * then leaves the request to `act`.
 */
import { useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { act } from '@/core/act'
import { toastResult } from '@/core/http/toasts'
import { requestSendLoginCode } from '@/core/requests/account'
import { trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { isValidMobilePhone } from '@/platform/validators'
import { tips } from '@/res'
import { CodeFields, type CodeFieldsHandle } from '../verification/CodeFields'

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
export function SmsLoginPanel({ style, phoneNum, onAlreadyGotMessageCode, ...codes }: Props) {
  const fields = useRef<CodeFieldsHandle>(null)
  // '168 0000 0001' becomes '16800000001', for the request as well as for `CodeFields`.
  const LOGIN_NAME = trimAllSpace(phoneNum)

  const sendCode = () => {
    // Blanks alone count as empty. This check comes before that of the phone number, so with both
    // missing the toast asks for the image code.
    const CHECKCODE = trimAllSpace(codes.imageCode)
    if (!CHECKCODE) return nativeToast(tips.inputImageCode)
    if (!isValidMobilePhone({ value: LOGIN_NAME })) return nativeToast(tips.inputCorretPhone)
    act(
      '加载中..',
      { LOGIN_NAME, CHECKCODE, LOGIN_METHOD: '1' } as const,
      async (params) => toastResult(await requestSendLoginCode({ params })),
      () => {
        onAlreadyGotMessageCode?.()
        // Passes the number for which the code was requested, even if the field has been edited
        // since.
        fields.current?.awaitPhoneCode(LOGIN_NAME)
      },
    )
  }
  return (
    <View style={style}>
      <CodeFields ref={fields} fieldStyle={styles.field} phoneNum={LOGIN_NAME} {...codes} onSendPress={sendCode} />
    </View>
  )
}

const styles = StyleSheet.create({ field: { marginTop: 28 } })
