import { useEffect, useState } from 'react'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import { useLatest } from '@/core/latest'
import { requestFilterMembers } from '@/core/requests/customers'
import { requestGroupList } from '@/core/requests/groups'
import { useEachVisit, useVisit } from '@/platform/useVisit'
import type { FilterSortValue } from './filter/filterSort'
import {
  answered,
  askedFor,
  askedForMore,
  choseTab,
  choseValue,
  failed,
  firstFriends,
  regrouped,
  remarked,
} from './friendsState'
import { groupTabs } from './groupTabs'

/** The friends of the tab in front, page by page. */
export function useFriends() {
  const [friends, setFriends] = useState(firstFriends)
  const { request } = friends
  useEffect(() => {
    if (!request) return
    requestFilterMembers(request.params).then(
      (reply) => setFriends((current) => answered(current, request, reply)),
      () => setFriends((current) => failed(current, request)),
    )
  }, [request])

  useAppEvent(AppEvents.OnRemarkSaved, (saved) => setFriends((current) => remarked(current, saved)))

  const startGroupRequest = useLatest()
  const loadGroups = async () => {
    const isLatest = startGroupRequest()
    // When it fails, the tabs stay as they were.
    const reply = await requestGroupList().catch(() => null)
    if (reply && isLatest()) setFriends((current) => regrouped(current, groupTabs(reply)))
  }
  useAppEvent(AppEvents.onRefreshGroups, loadGroups)
  /** Only while there are none: new groups bring back the first page, and the advisor's place in the list is lost. */
  const loadMissingGroups = () => {
    if (friends.tabs.length === 1) void loadGroups()
  }
  useEachVisit(useVisit(), loadMissingGroups)
  const askAgain = (kind: 'first' | 'pull') => {
    setFriends((current) => askedFor(kind, current))
    loadMissingGroups()
  }

  return {
    friends,
    loadGroups,
    chooseTab: (index: number) => setFriends((current) => choseTab(current, index)),
    chooseValue: (value: FilterSortValue, isPrivate: boolean) =>
      setFriends((current) => choseValue(current, value, isPrivate)),
    loadMore: () => setFriends(askedForMore),
    startAnew: () => askAgain('first'),
    refresh: () => askAgain('pull'),
  }
}
