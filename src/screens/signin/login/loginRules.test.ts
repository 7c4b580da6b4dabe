/*
 * Checks which sentence `loginHindrance` gives for a form. Each case changes some fields of one
 * that passes.
 */
import { type LoginForm, loginHindrance } from './loginRules'

const form: LoginForm = {
  isPasswordMode: true,
  phone: '168 0000 0001',
  password: 'orvela2024',
  imageCode: '1234',
  phoneCode: '123456',
}
/**
 * The empty password shows that SMS mode doesn't look at it.
 */
const bySms: Partial<LoginForm> = { isPasswordMode: false, password: '' }

// Where several fields are wrong, the order of the checks counts: in SMS mode with both codes
// empty, the image code is asked for first.
test.each<[Partial<LoginForm>, string | null]>([
  [{}, null],
  [{ phone: '', password: '' }, '请先输入手机号和密码'],
  [{ phone: '', password: 'short' }, '请先输入手机号'],
  [{ password: '' }, '请先输入密码'],
  // Six characters, of which only four are sent.
  [{ password: 'ab 12 ' }, '密码须6-16位字母加数字或符号组合'],
  [{ phone: '168 0000 000' }, '请输入正确的手机号'],
  [{ phone: '268 0000 0001', password: '123456' }, '请输入正确的手机号和密码'],
  [bySms, null],
  [{ ...bySms, phone: '168', imageCode: '' }, '请输入正确的手机号'],
  [{ ...bySms, imageCode: '', phoneCode: '' }, '请先输入图形验证码'],
  [{ ...bySms, phoneCode: '' }, '请先输入短信验证码'],
])('%j: %s', (change, sentence) => expect(loginHindrance({ ...form, ...change })).toBe(sentence))
