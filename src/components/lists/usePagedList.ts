import { type RefObject, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { isNoFundAccount, parseQueryErrorMessage } from '@/core/http/errors'
import { afterInteractions } from '@/platform/afterInteractions'
import type { FooterType } from './footerType'
import {
  answered,
  askedForMore,
  emptyPagedList,
  failed,
  type PagedList,
  type PageReply,
  type PageRequest,
  type PagingRules,
  reloaded,
} from './pagedList'

export type PageLoad = {
  pageToLoad: number
  pageSize: number
  /** True only for a reload started by pulling the list down. */
  isPullToRefresh: boolean
}

/** For loaders that answer twice because they show a stored copy first. */
export type PageCallbacks<Row> = {
  onSuccess: (page: PageReply<Row>) => void
  onError: (error?: unknown) => void
}

/** Returns the page, or null if it answers through the callbacks. */
export type PageLoader<Row> = (load: PageLoad & PageCallbacks<Row>) => Promise<PageReply<Row> | null>

export type LoadMoreListController<Row> = {
  getListData(): Row[]
  setListData(rows: Row[]): void
  updateFooterType(type: FooterType): void
  /** Loads the first page again, as if the list had just been opened. */
  reload(): void
}

export type PagedListOptions<Row> = PagingRules & {
  onLoad: PageLoader<Row>
  autoLoad: boolean
  controller?: RefObject<LoadMoreListController<Row> | null>
}

export function usePagedList<Row>({ onLoad, autoLoad, controller, ...rules }: PagedListOptions<Row>) {
  const [list, setList] = useState(() => {
    const empty = emptyPagedList<Row>(rules)
    return autoLoad ? reloaded(empty, rules, { isPullToRefresh: false, isSent: false }) : empty
  })
  // The current list, which may be newer than the drawn one: a reply and a tap at the same moment must not undo each
  // other.
  const latest = useRef(list)
  const sent = useRef<PageRequest | null>(null)
  const loader = useRef(onLoad)

  const change = (next: PagedList<Row>) => {
    latest.current = next
    setList(next)
  }

  const reload = (isPullToRefresh: boolean) => {
    const isSent = sent.current === latest.current.request
    change(reloaded(latest.current, rules, { isPullToRefresh, isSent }))
  }
  const loadMore = (isRetry: boolean) => change(askedForMore(latest.current, rules, isRetry))

  const send = useEffectEvent((request: PageRequest) => {
    if (request !== latest.current.request || request === sent.current) return
    sent.current = request
    const isReload = request.page === rules.firstPageNum
    // Further pages are loaded like the first one, even if the screen's filters have changed since.
    if (isReload) loader.current = onLoad
    // The rows of a new list are shown after the screen's transition has ended.
    const settle = (apply: () => void) => (isReload ? void afterInteractions(apply) : apply())
    const onSuccess = (page: PageReply<Row>) => settle(() => change(answered(latest.current, rules, request, page)))
    const onError = () => settle(() => change(failed(latest.current, rules, request)))
    const load = async () => {
      const { page: pageToLoad, isPullToRefresh } = request
      const page = await loader.current({ pageToLoad, pageSize: rules.pageSize, isPullToRefresh, onSuccess, onError })
      if (page) onSuccess(page)
    }
    load().catch((error) =>
      isNoFundAccount(parseQueryErrorMessage(error)) ? onSuccess({ total: 0, rows: [] }) : onError(),
    )
  })

  const { request } = list
  useEffect(() => {
    // A moment later, so that a reload requested by the screen during the same drawing replaces this one.
    if (request) queueMicrotask(() => send(request))
  }, [request])

  useImperativeHandle(controller, () => ({
    getListData: () => latest.current.rows,
    setListData: (rows) => change({ ...latest.current, rows }),
    updateFooterType: (footer) => change({ ...latest.current, footer }),
    reload: () => reload(false),
  }))

  return { list, reload, loadMore }
}
