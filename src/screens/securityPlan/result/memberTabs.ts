const ROOM = 6

/** The members whose tabs are shown. More than six take turns in two groups. */
export function memberTabs<Member>(members: Member[], isExpanded: boolean) {
  if (members.length <= ROOM) return { members, more: null }
  return isExpanded
    ? { members: members.slice(ROOM - 1), more: 'before' as const }
    : { members: members.slice(0, ROOM - 1), more: 'after' as const }
}
