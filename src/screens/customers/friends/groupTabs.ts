import type { CustomerGroup } from '@/core/requests/groups'

export type GroupTab = {
  title: string
  /** Empty for all friends. */
  groupId: string
  /** The tab lists private funds and is filtered by their tags. */
  isPrivate: boolean
}

const PRIVATE = '私募'

export const PUBLIC_TAB: GroupTab = { title: '公募', groupId: '', isPrivate: false }
const PRIVATE_TAB: GroupTab = { title: PRIVATE, groupId: '', isPrivate: true }

export function groupTabs({ group, siMuFlag }: { group: CustomerGroup[]; siMuFlag: string }): GroupTab[] {
  const ownTabs = group.map(({ id, groupName }) => ({
    title: groupName,
    groupId: String(id),
    isPrivate: groupName === PRIVATE,
  }))
  return [PUBLIC_TAB, ...(siMuFlag === '1' ? [PRIVATE_TAB] : []), ...ownTabs]
}
