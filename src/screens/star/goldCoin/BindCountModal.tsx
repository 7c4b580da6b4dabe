import { LinearGradient } from 'expo-linear-gradient'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTextInput } from '@/components/KQTextInput'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { act } from '@/core/act'
import { toastResult } from '@/core/http/toasts'
import { requestSchoolBind, requestSchoolBindSms, requestSchoolUser } from '@/core/requests/schoolCoins'
import { useLogin, useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { concatUrlParams } from '@/platform/urls'
import { isValidMobilePhone } from '@/platform/validators'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { CountDownButton, type CountDownButtonHandle } from '@/screens/signin/verification/CountDownButton'

export type BindCountModalHandle = { show(): void; dismiss(): void }

type BindCountModalProps = {
  ref?: Ref<BindCountModalHandle>
  /** Called before the dialog closes. */
  onBindSuccess: () => void
}

const nothingTyped = { phone: '', codeImg: '', codeSms: '' }

/** Binds the advisor's account at the business school. A code sent by text message proves that it is theirs. */
export function BindCountModal({ ref, onBindSuccess }: BindCountModalProps) {
  const [isShown, setIsShown] = useState(false)
  const [{ phone, codeImg, codeSms }, setTyped] = useState(nothingTyped)
  const type = (field: keyof typeof nothingTyped) => (text: string) =>
    setTyped((typed) => ({ ...typed, [field]: text }))
  const [stamp, setStamp] = useState(0)
  const countDown = useRef<CountDownButtonHandle>(null)

  const phoneNum = trimAllSpace(phone)
  const isPhoneValid = isValidMobilePhone({ value: phoneNum })
  const { data: schoolUser } = useLoad(() => requestSchoolUser({ phoneNum }), isPhoneValid ? phoneNum : null)

  const dismiss = () => setIsShown(false)
  useImperativeHandle(ref, () => ({
    show() {
      if (isShown) return
      setTyped(nothingTyped)
      setStamp(Date.now())
      setIsShown(true)
    },
    dismiss,
  }))

  const sendCode = () => {
    if (!isPhoneValid || !codeImg) return
    act(
      '发送中..',
      { phoneNum, codeImg },
      async (params) => toastResult(await requestSchoolBindSms(params)),
      () => countDown.current?.startCountDowm(phoneNum),
    )
  }
  const bind = () => {
    if (!isPhoneValid || !codeImg || !codeSms) return
    Keyboard.dismiss()
    const send = async (account: Parameters<typeof requestSchoolBind>[0]) => {
      await requestSchoolBind(account)
      onBindSuccess()
      nativeToast('绑定成功')
    }
    act('绑定中..', { phoneNum, codeImg, codeSms }, send, dismiss)
  }
  return (
    <Layer isShown={isShown} onBackdropPress={Keyboard.dismiss} onBackKey={dismiss}>
      <KQTouchableOpacity style={styles.box}>
        <Text accessibilityRole="header" style={styles.title}>
          绑定商学账户
        </Text>
        <KQTextInput
          showMiniTitle={false}
          formatType="mobile-phone"
          placeholder="请输入商学注册手机号"
          keyboardType="numeric"
          returnKeyType="next"
          value={phone}
          onChangeText={type('phone')}
          style={styles.field}
        />
        <Text numberOfLines={1} style={styles.nickName}>
          商学昵称：{schoolUser?.nickName || '--'}
        </Text>
        <KQTextInput
          showMiniTitle={false}
          placeholder="请输入图形验证码"
          autoCapitalize="none"
          value={codeImg}
          onChangeText={type('codeImg')}
          rightDecoration={<PictureCode stamp={stamp} onPress={() => setStamp(Date.now())} />}
          style={styles.field}
        />
        <KQTextInput
          showMiniTitle={false}
          placeholder="请输入短信验证码"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          value={codeSms}
          onChangeText={type('codeSms')}
          rightDecoration={<CountDownButton ref={countDown} phoneNum={phoneNum} onCountDowm={sendCode} />}
          style={styles.field}
        />
        <KQTouchableOpacity activeOpacity={0.8} style={styles.bind} onPress={bind}>
          <LinearGradient colors={gradients.primary} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fill}>
            <Text style={styles.bindText}>立即绑定</Text>
          </LinearGradient>
        </KQTouchableOpacity>
        <KQTouchableOpacity aria-label="关闭" hitSlop={dimensions.hitSlop} style={styles.close} onPress={dismiss}>
          <Image source={images.icClose} tintColor={colors.content} style={styles.closeIcon} />
        </KQTouchableOpacity>
      </KQTouchableOpacity>
    </Layer>
  )
}

function PictureCode({ stamp, onPress }: { stamp: number; onPress: () => void }) {
  const { userId } = useLogin()
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const uri = concatUrlParams({
    url: `${domain}/fundmobile/star/bindCodeImg`,
    params: { userId, rnTimestamp: stamp },
  })
  return (
    <KQTouchableOpacity aria-label="换一张图形验证码" style={styles.pictureCode} onPress={onPress}>
      <Image source={{ uri }} style={styles.pictureCode} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  box: { width: 300, height: 387, paddingTop: 28, borderRadius: 12, backgroundColor: colors.white },
  title: {
    marginBottom: 16,
    fontSize: 18,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    textAlign: 'center',
  },
  field: { marginHorizontal: 26, marginBottom: 14 },
  nickName: { marginTop: 4, marginBottom: 6, marginHorizontal: 26, fontSize: 13, color: colors.contentLight },
  pictureCode: { width: 102, height: 28, backgroundColor: colors.background },
  bind: { marginTop: 'auto', marginBottom: 28, alignSelf: 'center' },
  fill: { width: 248, height: 46, justifyContent: 'center', alignItems: 'center', borderRadius: 23 },
  bindText: { fontSize: 16, fontWeight: fontWeights.Medium, color: colors.title },
  close: { position: 'absolute', top: 12, right: 12 },
  closeIcon: { width: 18, height: 18 },
})
