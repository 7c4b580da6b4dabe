import type { FooterType } from '@/components/lists/footerType'
import type { CustomerMembersPage, FilterMembers } from '@/core/requests/customers'
import type { Figure } from '@/platform/money'
import { type FilterSortValue, PRIVATE_START_VALUE, PUBLIC_START_VALUE } from './filter/filterSort'
import { type GroupTab, PUBLIC_TAB } from './groupTabs'
import { type CustomerListItem, itemToCustomer } from './rows/customerListItem'

/** The page that is being loaded. Replies to older requests are dropped. */
export type FriendsRequest = {
  /** `first` empties the list, `reload` and `pull` keep its rows until the new ones are there. */
  kind: 'first' | 'reload' | 'pull' | 'more'
  params: FilterMembers
}

export type Friends = {
  tabs: GroupTab[]
  tabIndex: number
  /** The filter of the tab with private funds; `publicValue` is that of all other tabs. */
  privateValue: FilterSortValue
  publicValue: FilterSortValue

  rows: CustomerListItem[]
  /** The number of the last page received, 0 before the first. */
  page: number
  /** The footer that the newest reply has led to. */
  footer: FooterType
  request: FriendsRequest | null
  /** Remarks saved while the request is on its way, by user id. The reply may still have the old ones. */
  remarks: Record<string, string>

  scale: string
  holders: string
  total: string
  /** The day of the figures. */
  date: string
}

const UNKNOWN = '--'
const NO_FIGURES = { scale: UNKNOWN, holders: UNKNOWN, total: UNKNOWN, date: '' }
const PAGE_SIZE = 30

export const selectedTab = ({ tabs, tabIndex }: Friends): GroupTab => tabs[tabIndex] ?? PUBLIC_TAB
export const selectedValue = (friends: Friends): FilterSortValue =>
  selectedTab(friends).isPrivate ? friends.privateValue : friends.publicValue

export const firstFriends: Friends = askedFor('first', {
  tabs: [PUBLIC_TAB],
  tabIndex: 0,
  privateValue: PRIVATE_START_VALUE,
  publicValue: PUBLIC_START_VALUE,
  rows: [],
  page: 0,
  footer: 'none',
  request: null,
  remarks: {},
  ...NO_FIGURES,
})

export function askedFor(kind: FriendsRequest['kind'], friends: Friends): Friends {
  const { type, orderBy, orderWay } = selectedValue(friends)
  const isFirst = kind === 'first'
  const params = {
    GROUP_ID: selectedTab(friends).groupId,
    TYPE: type,
    ORDER_BY: orderBy,
    ORDER_WAY: orderWay,
    PAGE_NO: String(kind === 'more' ? friends.page + 1 : 1),
    PAGE_SIZE: String(PAGE_SIZE),
  }
  return { ...friends, request: { kind, params }, remarks: {}, ...(isFirst && { rows: [], page: 0, total: UNKNOWN }) }
}

export function askedForMore(friends: Friends): Friends {
  // An empty list is always at its end, and would ask a server that is down without a pause.
  const hasMore = friends.rows.length > 0 && friends.footer !== 'done'
  return friends.request || !hasMore ? friends : askedFor('more', friends)
}

export function choseTab(friends: Friends, tabIndex: number): Friends {
  return tabIndex === friends.tabIndex ? friends : askedFor('first', { ...friends, tabIndex })
}

/** `isPrivate` tells for which tabs the choice was made, as the tab may have changed since. */
export function choseValue(friends: Friends, value: FilterSortValue, isPrivate: boolean): Friends {
  const changed = { ...friends, [isPrivate ? 'privateValue' : 'publicValue']: value }
  return selectedTab(friends).isPrivate === isPrivate ? askedFor('first', changed) : changed
}

/** The advisor's groups may have changed, and with them the friends of the selected one. */
export function regrouped(friends: Friends, tabs: GroupTab[]): Friends {
  const before = selectedTab(friends)
  const changed = { ...friends, tabs, tabIndex: Math.min(friends.tabIndex, tabs.length - 1) }
  if (friends.tabIndex === 0) return changed
  const now = selectedTab(changed)
  const isSame = now.groupId === before.groupId && now.isPrivate === before.isPrivate
  return askedFor(isSame ? 'reload' : 'first', changed)
}

export function answered(friends: Friends, request: FriendsRequest, reply: CustomerMembersPage): Friends {
  if (friends.request !== request) return friends
  const isMore = request.kind === 'more'
  const newRows = reply.rows
    .map(itemToCustomer)
    .map((row) => ({ ...row, remark: friends.remarks[row.userId] ?? row.remark }))
  const rows = isMore ? [...friends.rows, ...newRows] : newRows
  const isDone = rows.length >= reply.total || newRows.length === 0
  return {
    ...friends,
    request: null,
    rows,
    page: Number(request.params.PAGE_NO),
    footer: isDone ? 'done' : 'dragToLoadMore',
    scale: show(reply.stats.sumAmout),
    holders: show(reply.stats.customerCount),
    total: String(reply.total),
    date: isMore ? friends.date : reply.date,
  }
}

const show = (figure: Figure) => String(figure ?? UNKNOWN)

export function failed(friends: Friends, request: FriendsRequest): Friends {
  if (friends.request !== request) return friends
  // The figures of the previous list were shown while these were loading.
  const figures = friends.page === 0 ? NO_FIGURES : {}
  return { ...friends, ...figures, request: null, footer: request.kind === 'more' ? 'dragToLoadMore' : 'error' }
}

export function remarked(friends: Friends, { userId, remark }: Pick<CustomerListItem, 'userId' | 'remark'>): Friends {
  const rows = friends.rows.map((friend) => (friend.userId === userId ? { ...friend, remark } : friend))
  return { ...friends, rows, remarks: { ...friends.remarks, [userId]: remark } }
}
