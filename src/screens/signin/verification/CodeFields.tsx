import { type Ref, useImperativeHandle, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { TextInput } from '@/components/basics'
import { KQTextInput } from '@/components/KQTextInput'
import { CountDownButton, type CountDownButtonHandle } from './CountDownButton'
import { IdentifyCodeImage } from './IdentifyCodeImage'

export type CodeFieldsHandle = {
  focusImageCode(): void
  /** The server has sent a text message to this number: the button counts down, and the advisor may type. */
  awaitPhoneCode(sentTo: string): void
}

type Props = {
  ref?: Ref<CodeFieldsHandle>
  fieldStyle?: StyleProp<ViewStyle>
  phoneNum: string
  imageCode: string
  phoneCode: string
  onImageCodeChange: (code: string) => void
  onPhoneCodeChange: (code: string) => void
  onSendPress: () => void
}

/** The code in a picture, and the one that the server then sends by text message. */
export function CodeFields(props: Props) {
  const { ref, fieldStyle, phoneNum, imageCode, phoneCode, onImageCodeChange, onPhoneCodeChange, onSendPress } = props
  const imageField = useRef<TextInput>(null)
  const phoneField = useRef<TextInput>(null)
  const countDown = useRef<CountDownButtonHandle>(null)
  useImperativeHandle(ref, () => ({
    focusImageCode: () => imageField.current?.focus(),
    awaitPhoneCode(sentTo) {
      countDown.current?.startCountDowm(sentTo)
      if (sentTo === phoneNum) phoneField.current?.focus() // otherwise the number is being corrected
    },
  }))
  return (
    <>
      <KQTextInput
        ref={imageField}
        style={fieldStyle}
        miniTitle="图形验证码"
        placeholder="请输入图形验证码"
        autoCapitalize="none"
        value={imageCode}
        onChangeText={onImageCodeChange}
        rightDecoration={<IdentifyCodeImage />}
      />
      <KQTextInput
        ref={phoneField}
        style={fieldStyle}
        miniTitle="短信验证码"
        placeholder="请输入短信验证码"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={phoneCode}
        onChangeText={onPhoneCodeChange}
        rightDecoration={<CountDownButton ref={countDown} phoneNum={phoneNum} onCountDowm={onSendPress} />}
      />
    </>
  )
}
