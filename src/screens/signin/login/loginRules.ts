import { isValidMobilePhone } from '@/platform/validators'
import { isLoginPassword } from '../password/passwordRules'

export type LoginForm = {
  isPasswordMode: boolean
  /** As shown, with blanks between the groups of digits. */
  phone: string
  password: string
  imageCode: string
  phoneCode: string
}

/** The sentence that says why the advisor can't sign in yet; null if nothing is missing. */
export function loginHindrance(form: LoginForm): string | null {
  const isPhoneValid = isValidMobilePhone({ value: form.phone, ignoreSpace: true })
  return form.isPasswordMode ? passwordHindrance(form, isPhoneValid) : smsHindrance(form, isPhoneValid)
}

function passwordHindrance({ phone, password }: LoginForm, isPhoneValid: boolean): string | null {
  const isPasswordFit = isLoginPassword(password)
  if (isPhoneValid && isPasswordFit) return null
  if (!phone && !password) return '请先输入手机号和密码'
  if (!phone) return '请先输入手机号'
  if (!password) return '请先输入密码'
  if (isPhoneValid) return '密码须6-16位字母加数字或符号组合'
  return isPasswordFit ? '请输入正确的手机号' : '请输入正确的手机号和密码'
}

function smsHindrance({ phone, imageCode, phoneCode }: LoginForm, isPhoneValid: boolean): string | null {
  if (!phone) return '请先输入手机号'
  if (!isPhoneValid) return '请输入正确的手机号'
  if (!imageCode) return '请先输入图形验证码'
  return phoneCode ? null : '请先输入短信验证码'
}
