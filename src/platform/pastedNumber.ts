/** Characters that people and programs add to numbers: "+86 138-0013-8000", "¥1,200.00". */
const ORNAMENTS = /^\+86|[\s,¥￥-]/g

/** The number in a pasted text, without such characters; null if the text is no number. */
export function pastedNumber(text: string): string | null {
  const number = text.trim().replace(ORNAMENTS, '')
  return /^\d*(\.\d+)?$/.test(number) ? number : null
}
