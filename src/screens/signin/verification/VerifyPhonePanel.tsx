/*
 * Holds what the advisor types, checks it, and leaves the requests themselves to the owner. A
 * press on the send button runs `sendCode`; once the owner reports that the server has accepted,
 * the countdown and the wait for the voice offer begin. The button at the bottom runs `goOn`,
 * which hands over the three values if `verifyPhoneHindrance` finds nothing missing. State keeps
 * the text as typed, while checks and requests use the copy without blanks in `form`.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { KQButton } from '@/components/KQButton'
import { KQTextInput } from '@/components/KQTextInput'
import { formatMobilePhone, trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { isValidMobilePhone } from '@/platform/validators'
import { colors, dimensions, tips } from '@/res'
import { CodeFields, type CodeFieldsHandle } from './CodeFields'
import { FakeInput } from './FakeInput'
import { VoiceCode } from './VoiceCode'
import { type VerifiedPhone, verifyPhoneHindrance } from './verifyPhoneRules'

type Props = {
  canPhoneNumChange?: boolean
  defaultPhoneNum?: string
  phoneNumMiniTitle?: string
  phoneNumPlaceholder?: string
  /** Asks the owner to send the code, and to call the given function when the server has accepted. */
  onSendMessageCode: (
    phone: Pick<VerifiedPhone, 'phoneNum' | 'imageCode'>,
    onSent: (forceHidePhoneCallView: boolean) => void,
  ) => void
  /**
   * The message given to `onOrdered` is shown by `VoiceCode` in place of its link.
   */
  onCallVoiceCode: (phone: Pick<VerifiedPhone, 'phoneNum'>, onOrdered: (message: string) => void) => void
  onNextPress: (phone: VerifiedPhone) => void
}

/** Proves with a code, sent by text message or told in a call, that the phone number is the advisor's. */
export function VerifyPhonePanel({
  canPhoneNumChange = true,
  defaultPhoneNum,
  phoneNumMiniTitle = '',
  phoneNumPlaceholder = '',
  onSendMessageCode,
  onCallVoiceCode,
  onNextPress,
}: Props) {
  // Read at mount only: a later change of `defaultPhoneNum` doesn't reach the field.
  const [phone, setPhone] = useState(() => formatMobilePhone(defaultPhoneNum))
  const [imageCode, setImageCode] = useState('')
  const [phoneCode, setPhoneCode] = useState('')
  // A count and not a flag, because `VoiceCode` restarts its timers when the value changes: a
  // second message takes it from 1 to 2, where a flag would stay true.
  const [sentCodes, setSentCodes] = useState(0)
  const [isVoiceHidden, setIsVoiceHidden] = useState(false)
  const codeFields = useRef<CodeFieldsHandle>(null)
  const form = {
    phoneNum: trimAllSpace(phone),
    imageCode: trimAllSpace(imageCode),
    phoneCode: trimAllSpace(phoneCode),
  }
  const isPhoneValid = isValidMobilePhone({ value: form.phoneNum })

  const sendCode = () => {
    // The picture code goes with the request, so nothing is sent while it is empty or the number
    // is invalid.
    if (!form.imageCode) return nativeToast(tips.inputImageCode)
    if (!isPhoneValid) return nativeToast(tips.inputCorretPhone)
    onSendMessageCode({ phoneNum: form.phoneNum, imageCode: form.imageCode }, (forceHidePhoneCallView) => {
      setIsVoiceHidden(forceHidePhoneCallView)
      setSentCodes((count) => count + 1)
      // This is the number as it was at the press. If it has been edited since, `CodeFields` sees
      // the difference and doesn't move the focus away from the correction.
      codeFields.current?.awaitPhoneCode(form.phoneNum)
    })
  }
  const callVoiceCode = (onOrdered: (message: string) => void) => {
    if (isPhoneValid) onCallVoiceCode({ phoneNum: form.phoneNum }, onOrdered)
    else nativeToast(tips.inputCorretPhone)
  }
  const goOn = () => {
    // Typed codes alone aren't enough: while `sentCodes` is 0 the rules still ask for a text
    // message first.
    const hindrance = verifyPhoneHindrance(form, sentCodes > 0)
    if (hindrance) nativeToast(hindrance)
    else onNextPress(form)
  }
  return (
    <View style={styles.panel}>
      {canPhoneNumChange ? (
        <KQTextInput
          style={styles.field}
          miniTitle={phoneNumMiniTitle}
          placeholder={phoneNumPlaceholder}
          formatType="mobile-phone"
          keyboardType="number-pad"
          value={phone}
          onChangeText={setPhone}
          valid={isPhoneValid}
          validWarnText="手机号不正确"
          returnKeyType="next"
          onSubmitEditing={() => imageCode === '' && codeFields.current?.focusImageCode()}
        />
      ) : (
        <FakeInput style={styles.field} text={phone} />
      )}
      <CodeFields
        ref={codeFields}
        fieldStyle={styles.field}
        phoneNum={form.phoneNum}
        imageCode={imageCode}
        phoneCode={phoneCode}
        onImageCodeChange={setImageCode}
        onPhoneCodeChange={setPhoneCode}
        onSendPress={sendCode}
      />
      <VoiceCode sentCodes={sentCodes} isHidden={isVoiceHidden} onPress={callVoiceCode} />
      <KQButton
        text="下一步"
        size="none"
        style={styles.button}
        disable={!form.imageCode || !form.phoneCode}
        onPress={goOn}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { width: dimensions.sw, backgroundColor: colors.white },
  field: { marginTop: 32, marginHorizontal: 20 },
  button: { marginTop: 24, marginHorizontal: 20 },
})
