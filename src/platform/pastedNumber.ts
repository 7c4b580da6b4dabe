import { isValidMobilePhone } from './validators'

/** Characters that people and programs add to numbers: "+86 138-0013-8000", "¥1,200.00". */
const ORNAMENTS = /^\+86|[\s,¥￥-]/g
/** iPhones put them around a number that is copied from the contacts. */
const INVISIBLE = /[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g

/** The number in a pasted text, without such characters; null if the text is no number. */
export function pastedNumber(text: string): string | null {
  const number = text.replace(INVISIBLE, '').trim().replace(ORNAMENTS, '')
  return /^\d*(\.\d+)?$/.test(number) ? number : null
}

/** The same for a field, which also takes a phone number out of the words around it: "手机：138 0013 8000". */
export function numberForField(text: string): string | null {
  const phone = pastedNumber(text.replace(/^[^\d+]+|\D+$/g, ''))
  return phone && isValidMobilePhone({ value: phone }) ? phone : pastedNumber(text)
}

/** What to search for. The servers know numbers without the blanks and signs with which they are shown and copied. */
export const searchedText = (typed: string) => pastedNumber(typed) ?? typed.trim()
