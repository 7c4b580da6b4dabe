import { trimAllSpace } from '@/platform/formatters'
import { isValidPassword } from '@/platform/validators'
import { tips } from '@/res'

/** Blanks never reach the server, so they don't count here either. */
export function isLoginPassword(typed: string): boolean {
  return isValidPassword({ password: trimAllSpace(typed) })
}

type PasswordChange = { old: string; new: string; repeated: string }

/** The sentence that says why the change can't be sent yet; null if nothing is missing. */
export function passwordChangeHindrance(typed: PasswordChange): string | null {
  if (!isLoginPassword(typed.old)) return '请输入正确的原密码'
  if (!isLoginPassword(typed.new)) return '请输入正确的新密码'
  if (!isLoginPassword(typed.repeated)) return '请输入正确的确认密码'
  return null
}

export function isSamePassword(typed: string, other: string): boolean {
  return trimAllSpace(typed) === trimAllSpace(other)
}

/** The old and the new password may each be valid and still not be allowed together. */
export function passwordClash(typed: PasswordChange): string | null {
  if (!isSamePassword(typed.new, typed.repeated)) return tips.differentPassword
  return isSamePassword(typed.new, typed.old) ? tips.sameOldNewPassword : null
}
