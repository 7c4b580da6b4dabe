/*
 * Signs the advisor in with a phone number and either a password or the codes of `SmsLoginPanel`.
 * All fields live in one `form`, which `change` updates in parts. Each render derives `hindrance`
 * from it, which decides whether the button is enabled, and `useSignIn` gets the same form. The
 * network dialog and the gesture set-up are mounted here as modals, tied to the refs that
 * `useSignIn` returns, so both must stay mounted for that hook to reach them.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BigTitle } from '@/components/BigTitle'
import { Image, Text, type TextInput } from '@/components/basics'
import { DialogModal } from '@/components/dialogs/DialogModal'
import { fadeNextChange } from '@/components/fadeNextChange'
import { KQButton } from '@/components/KQButton'
import { KQCompanyTip } from '@/components/KQCompanyTip'
import { KQTextInput } from '@/components/KQTextInput'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { nativeToast } from '@/platform/host'
import { useExitAppEffect } from '@/platform/useExitApp'
import { isValidMobilePhone } from '@/platform/validators'
import { colors, dimensions, images } from '@/res'
import { ServerMaintainingTipView } from '@/screens/maintenance/ServerMaintainingTipView'
import { GestureSetupModal } from '../gesture/GestureSetupModal'
import { isLoginPassword } from '../password/passwordRules'
import { DevAccounts } from './DevAccounts'
import { ROUTE_NAME_LOGIN } from './loginRoute'
import { type LoginForm, loginHindrance } from './loginRules'
import { networkDialog } from './networkDialog'
import { SmsLoginPanel } from './SmsLoginPanel'
import { useSignIn } from './useSignIn'

/**
 * Starts in password mode. The fields of both modes are always present, so none of the inputs
 * starts without a value.
 */
const EMPTY_FORM: LoginForm = { isPasswordMode: true, phone: '', password: '', imageCode: '', phoneCode: '' }

/**
 * A chosen test account is merged together with `isPasswordMode: true`, so choosing one in SMS
 * mode also brings back the password field that it fills.
 */
function LoginScreen({ navigation }: ScreenProps) {
  const [form, setForm] = useState(EMPTY_FORM)
  // Kept here and not with the field, so the choice outlasts a switch to SMS mode and back.
  const [isPasswordHidden, setIsPasswordHidden] = useState(true)
  // Lets the "next" key of the phone field move on to the password. In SMS mode that field isn't
  // mounted, the ref is null, and the key moves nowhere.
  const passwordField = useRef<TextInput>(null)
  const { signIn, networkDialogRef, gestureSetup } = useSignIn(navigation, form)
  useExitAppEffect()

  // Merges into the latest form, not the one last rendered, so two changes made before the next
  // render both survive.
  const change = (part: Partial<LoginForm>) => setForm((current) => ({ ...current, ...part }))
  const switchMode = () => {
    // Has to come before the state changes, since it applies to the change that follows.
    fadeNextChange()
    // Only the mode changes. What was typed stays in the form, so switching back finds the
    // password as it was.
    change({ isPasswordMode: !form.isPasswordMode })
  }
  // Null enables the button. Otherwise a press on the disabled button shows this sentence as a
  // toast: with the empty form it is '请先输入手机号和密码'.
  const hindrance = loginHindrance(form)
  return (
    <Scaffold
      useScrollViewAsBody
      scrollView={{ automaticallyAdjustKeyboardInsets: true, contentContainerStyle: styles.content }}
      safeAreaStyle={styles.transparent}
      titleBar={{ hideBackButton: true, style: styles.transparent }}
      grounds={<LoginGround />}
      modals={
        <>
          <DialogModal ref={networkDialogRef} dialogView={networkDialog} />
          <GestureSetupModal ref={gestureSetup} />
        </>
      }
    >
      <ServerMaintainingTipView />
      <BigTitle text={'你好，\n欢迎来到Orvela'} />
      <KQTextInput
        style={styles.field}
        miniTitle="手机号码"
        placeholder="请输入注册手机号"
        keyboardType="numeric"
        formatType="mobile-phone"
        value={form.phone}
        onChangeText={(phone) => change({ phone })}
        valid={isValidMobilePhone({ value: form.phone, ignoreSpace: true })}
        validWarnText="手机号不正确"
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      {form.isPasswordMode ? (
        <KQTextInput
          ref={passwordField}
          style={styles.field}
          miniTitle="登录密码"
          placeholder="请输入登录密码"
          autoCapitalize="none"
          secureTextEntry={isPasswordHidden}
          showSecureIndicator
          onSecureIndicatorPress={() => setIsPasswordHidden(!isPasswordHidden)}
          value={form.password}
          onChangeText={(password) => change({ password })}
          valid={isLoginPassword(form.password)}
          validWarnText="密码须6-16位字母加数字或符号组合"
        />
      ) : (
        <SmsLoginPanel
          phoneNum={form.phone}
          imageCode={form.imageCode}
          phoneCode={form.phoneCode}
          onImageCodeChange={(imageCode) => change({ imageCode })}
          onPhoneCodeChange={(phoneCode) => change({ phoneCode })}
        />
      )}
      <KQTouchableOpacity
        onPress={switchMode}
        style={styles.modeLink}
        hitSlop={{ left: 20, right: 20, top: 10, bottom: 30 }}
        accessibilityRole="button"
      >
        <Text style={styles.modeText}>{form.isPasswordMode ? '使用短信验证码登录' : '使用密码登录'}</Text>
      </KQTouchableOpacity>
      <KQButton
        text="登录"
        style={styles.button}
        disable={hindrance !== null}
        onPress={signIn}
        onDisablePress={() => nativeToast(hindrance ?? '')}
      />
      {__DEV__ && <DevAccounts onChoose={(account) => change({ isPasswordMode: true, ...account })} />}
      <View style={styles.space} />
      <KQCompanyTip />
    </Scaffold>
  )
}

/**
 * Lies behind the content: a picture at the top and, over it, a gradient from gold down to the
 * same gold with no opacity. Appending `00` as alpha works only while `colors.gold` is written as
 * a six-digit hex colour.
 */
function LoginGround() {
  return (
    <View style={styles.ground}>
      <Image source={images.bgLogin} style={styles.picture} />
      <LinearGradient colors={[colors.gold, `${colors.gold}00`]} style={[styles.picture, styles.glow]} />
    </View>
  )
}

/**
 * `flexGrow` lets the content fill a tall screen, where `space` pushes the company tip to the
 * bottom; longer content still scrolls. The height of the picture follows the screen's width: 321
 * at a width of 375, 642 at 750.
 */
const styles = StyleSheet.create({
  transparent: { backgroundColor: colors.transparent },
  content: { flexGrow: 1 },
  field: { marginTop: 28 },
  modeLink: { width: dimensions.sw / 2, marginTop: 24, marginLeft: dimensions.h },
  modeText: { color: colors.content, fontSize: 14 },
  button: { marginTop: 32 },
  space: { flex: 1 },
  ground: { position: 'absolute', width: '100%', height: '100%', backgroundColor: colors.white },
  picture: { position: 'absolute', top: 0, width: dimensions.sw, height: (dimensions.sw * 321) / 375 },
  glow: { opacity: 0.23 },
})

/**
 * Takes its name from loginRoute, as the navigation helpers there do, so that the two can't drift
 * apart.
 */
export const STACK_CONFIG = { name: ROUTE_NAME_LOGIN, component: LoginScreen }
