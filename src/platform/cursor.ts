/**
 * The cursor's place after the app has put a number into other groups: before as many digits as in `tail`, the typed text
 * behind the cursor.
 */
export function cursorBefore(tail: string, text: string): number {
  const digits = countDigits(tail)
  let place = text.length
  while (place > 0 && countDigits(text.slice(place)) < digits) place -= 1
  return place
}

/** Blanks aren't counted, since the app adds and removes them. */
const countDigits = (text: string) => text.replace(/\s/g, '').length
