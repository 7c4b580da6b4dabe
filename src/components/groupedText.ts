/**
 * The new text of a field that is written in groups ("138 0013 8000"). Deleting the blank between two groups deletes
 * the digit before it, because the blank alone would come back at once.
 */
export function typedInGroups(old: string, typed: string): string {
  const at = [...old].findIndex((character, index) => character !== typed[index])
  const isBlankDeleted = at > 0 && old[at] === ' ' && typed === old.slice(0, at) + old.slice(at + 1)
  return isBlankDeleted ? old.slice(0, at - 1) + old.slice(at) : typed
}
