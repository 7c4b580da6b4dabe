import { moveCursor } from '@/platform/cursor'

/**
 * The new text of a field that is written in groups ("138 0013 8000"). Deleting the blank between two groups deletes
 * the digit before it, because the blank alone would come back at once.
 */
export function typedInGroups(old: string, typed: string): string {
  const at = [...old].findIndex((character, index) => character !== typed[index])
  const isBlankDeleted = at > 0 && old[at] === ' ' && typed === old.slice(0, at) + old.slice(at + 1)
  if (!isBlankDeleted) return typed
  // Phones keep the cursor's distance from the end, and the next digit would be typed one place too far right.
  moveCursor(at - 1)
  return old.slice(0, at - 1) + old.slice(at)
}
