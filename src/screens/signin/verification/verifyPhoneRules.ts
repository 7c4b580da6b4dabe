import { isValidMobilePhone } from '@/platform/validators'
import { tips } from '@/res'

/** Without blanks. */
export type VerifiedPhone = { phoneNum: string; imageCode: string; phoneCode: string }

/** The sentence that says what is still missing; null if the codes can be checked. */
export function verifyPhoneHindrance(form: VerifiedPhone, hasSentCode: boolean): string | null {
  if (!form.phoneNum) return '请先输入手机号码'
  if (!isValidMobilePhone({ value: form.phoneNum })) return tips.inputCorretPhone
  if (!form.imageCode) return tips.inputImageCode
  if (!form.phoneCode) return '请先输入短信验证码'
  return hasSentCode ? null : '请先获取短信验证码'
}
