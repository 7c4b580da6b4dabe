/** Signs that people and programs put into numbers: "+86 138-0013-8000", "¥1,200.00". */
const ORNAMENTS = /^\+86|[\s,¥￥-]/g

/** What a field for numbers takes of a pasted text; null when that is no number. */
export function pastedNumber(text: string): string | null {
  const number = text.trim().replace(ORNAMENTS, '')
  return /^\d*(\.\d+)?$/.test(number) ? number : null
}
