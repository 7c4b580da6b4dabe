/*
 * Changes the login password for an advisor who knows the old one. The three entries live in one
 * form object, from which the hindrance is worked out at each render; it both disables the button
 * and supplies the explanation for a tap on it. Faults that show only when entries are compared
 * are left to submit. A success closes the screen, and the link at the bottom leads to the reset
 * by SMS instead.
 */
import { useRef, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { Text, type TextInput } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { toastResult } from '@/core/http/toasts'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestChangeLoginPassword } from '@/core/requests/account'
import { useSend } from '@/core/useSend'
import { trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { colors, dimensions, tips } from '@/res'
import { PasswordField } from './PasswordField'
import { ForgotLoginPasswordFrom, pushToForgotLoginPasswordSmsVerifyScreen } from './passwordRoutes'
import { passwordChangeHindrance, passwordClash } from './passwordRules'

function ModifyLoginPasswordScreen({ navigation }: ScreenProps) {
  const [form, setForm] = useState({ old: '', new: '', repeated: '' })
  // The keyboard's next key moves the focus through these refs, but only into a field that is
  // still empty. Correcting the old password with the new one already typed therefore doesn't jump
  // ahead.
  const newField = useRef<TextInput>(null)
  const repeatField = useRef<TextInput>(null)
  // Derived rather than stored, so it can't lag behind the form. The first failing entry wins in
  // the order old, new, repeated: with a valid old password and two invalid ones after it, the
  // text is '请输入正确的新密码'.
  const hindrance = passwordChangeHindrance(form)

  // Merges into the current state, not the rendered one, so that changes made before the next
  // render don't undo each other.
  const change = (part: Partial<typeof form>) => setForm((current) => ({ ...current, ...part }))
  const send = useSend(form)
  // Relies on the button being enabled only without a hindrance, and so doesn't check the single
  // entries again.
  const submit = () => {
    Keyboard.dismiss()
    // Looks at the repetition first, then at old against new, both without blanks. Old 'a1b2c3'
    // with new and repeated 'a1b2 c3' gives the same-password text, since the blank doesn't make
    // it a new password.
    const clash = passwordClash(form)
    if (clash) return nativeToast(clash)
    // The repeated entry has done its work in the comparison and isn't sent.
    const passwords = { OLDPASSWORD: trimAllSpace(form.old), NEWPASSWORD: trimAllSpace(form.new) }
    send(
      '修改中..',
      async () => toastResult(await requestChangeLoginPassword(passwords)),
      () => closeScreen(navigation),
    )
  }
  // Given to the button as onDisablePress, so a tap on the disabled button names the first entry
  // to correct.
  const explain = () => {
    Keyboard.dismiss()
    if (hindrance) nativeToast(hindrance)
  }
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '修改登录密码', bottomLine: true }}>
      <PasswordField
        miniTitle="原密码"
        placeholder="请输入当前登录密码"
        value={form.old}
        onChangeText={(old) => change({ old })}
        returnKeyType="next"
        onSubmitEditing={() => form.new === '' && newField.current?.focus()}
      />
      <PasswordField
        ref={newField}
        miniTitle="新密码"
        placeholder={tips.wrongPassword}
        value={form.new}
        onChangeText={(text) => change({ new: text })}
        returnKeyType="next"
        onSubmitEditing={() => form.repeated === '' && repeatField.current?.focus()}
      />
      <PasswordField
        ref={repeatField}
        miniTitle="再输入"
        placeholder="请再次输入新的登录密码"
        value={form.repeated}
        onChangeText={(repeated) => change({ repeated })}
        returnKeyType="done"
      />
      <Text style={styles.note}>为了您的账户安全，请定期更换登录密码，并确保登录密码与交易密码不同。</Text>
      <KQButton
        text="提交"
        style={styles.button}
        disable={hindrance !== null}
        onPress={submit}
        onDisablePress={explain}
      />
      <KQTouchableOpacity
        style={styles.link}
        hitSlop={{ left: 20, right: 20, top: 10, bottom: 20 }}
        onPress={() =>
          pushToForgotLoginPasswordSmsVerifyScreen(navigation, { from: ForgotLoginPasswordFrom.ModifyLoginPassword })
        }
      >
        <Text style={styles.linkText}>忘记密码？找回登录密码</Text>
      </KQTouchableOpacity>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  note: { marginTop: 30, marginHorizontal: dimensions.h, color: colors.grey, fontSize: 14, lineHeight: 20 },
  button: { marginTop: 60 },
  link: { marginTop: 20, alignSelf: 'center' },
  linkText: { color: colors.primary, fontSize: 14 },
})

export const STACK_CONFIG = { name: 'ModifyLoginPassword', component: ModifyLoginPasswordScreen }
