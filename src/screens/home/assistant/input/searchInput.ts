const EMOJI = /\p{Emoji_Presentation}|\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20E3/u

/** The text of the field after a change to `typed`. Emoji are refused, and blanks alone count as empty. */
export function searchInput(current: string, typed: string): string {
  if (EMOJI.test(typed)) return current
  return typed.trim() ? typed : ''
}
