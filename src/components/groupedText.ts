/**
 * What a field whose text is written in groups ("138 0013 8000") holds after typing. Deleting the blank between two
 * groups means the digit before it: the blank alone would come back at once.
 */
export function typedInGroups(old: string, typed: string): string {
  const at = [...old].findIndex((character, index) => character !== typed[index])
  const isBlankDeleted = at > 0 && old[at] === ' ' && typed === old.slice(0, at) + old.slice(at + 1)
  return isBlankDeleted ? old.slice(0, at - 1) + old.slice(at) : typed
}
