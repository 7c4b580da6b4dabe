import type { GroupMember } from '@/core/requests/groups'

export type MemberSection = { title: string; data: GroupMember[] }

/** The section of names that don't begin with a letter. */
const OTHERS = '#'
export const STRIP_LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ', OTHERS]

export function byPinyin(members: readonly GroupMember[]): GroupMember[] {
  // One collator for all: comparing text by text takes a phone seconds with thousands of friends.
  const { compare } = new Intl.Collator()
  return [...members].sort((one, other) => compare(one.userNamePinyin, other.userNamePinyin))
}

/** The friends who may be added and whose name fits what was typed, by initial. They come sorted. */
export function memberSections(
  sorted: readonly GroupMember[],
  { existMembers, keyword }: { existMembers: readonly string[]; keyword: string },
): MemberSection[] {
  const taken = new Set(existMembers)
  const sections = new Map<string, GroupMember[]>()
  for (const member of sorted) {
    if (taken.has(member.userId) || !member.userName.includes(keyword)) continue
    const title = titleOf(member)
    const section = sections.get(title)
    if (section) section.push(member)
    else sections.set(title, [member])
  }
  return STRIP_LETTERS.flatMap((title) => {
    const data = sections.get(title)
    return data ? { title, data } : []
  })
}

function titleOf({ userNamePinyin }: GroupMember): string {
  const initial = userNamePinyin.charAt(0).toUpperCase()
  return STRIP_LETTERS.includes(initial) ? initial : OTHERS
}

/** The index of a section's header among all headers and rows; -1 if there is no such section. */
export function headerIndex(sections: readonly MemberSection[], letter: string): number {
  const place = sections.findIndex(({ title }) => title === letter)
  return place < 0 ? -1 : sections.slice(0, place).reduce((count, { data }) => count + 1 + data.length, 0)
}
