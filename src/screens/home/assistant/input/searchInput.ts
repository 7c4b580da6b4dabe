const EMOJI = /\p{Emoji_Presentation}|\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20E3/u

/** What the field holds after the advisor has changed it to `typed`: pictures are refused, blanks alone are nothing. */
export function searchInput(current: string, typed: string): string {
  if (EMOJI.test(typed)) return current
  return typed.trim() ? typed : ''
}
