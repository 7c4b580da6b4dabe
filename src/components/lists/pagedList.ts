import type { StatefulType } from '@/core/statefulType'
import type { FooterType } from './footerType'

/** The rule by which a list knows that it has loaded all pages. */
export enum AllLoadType {
  /** The number of pages or rows has reached the server's total. */
  Default = 0,
  /** The last page had fewer rows than a full one. */
  WithoutTotal = 1,
  /** The page `maxPageNum` has been loaded. */
  MaxPage = 2,
  /** There is only one page. */
  NoPagination = 3,
}

export type PagingRules = { firstPageNum: number; pageSize: number; maxPageNum: number; allLoadType: AllLoadType }

export type PageReply<Row> = { total?: number | string | null; rows: Row[] }

/**
 * A page that is being loaded. `question` is the number of reloads so far; the reply to an earlier one is out of date.
 */
export type PageRequest = { question: number; page: number; isPullToRefresh: boolean }

export type PagedList<Row> = {
  rows: Row[]
  face: StatefulType
  footer: FooterType
  isRefreshing: boolean
  request: PageRequest | null
  /** A reload that was requested while a page was loading. It begins after that page. */
  next: PageRequest | null
  question: number
  /** The `question` to which the rows belong. */
  answered: number
  page: number
  total: unknown
  firstPageRows: number
  lastPageRows: number
}

export function emptyPagedList<Row>({ firstPageNum }: PagingRules): PagedList<Row> {
  return {
    rows: [],
    face: 'content',
    footer: 'none',
    isRefreshing: false,
    request: null,
    next: null,
    question: 0,
    answered: 0,
    page: firstPageNum,
    total: firstPageNum,
    firstPageRows: 0,
    lastPageRows: firstPageNum,
  }
}

/** `isSent` means that the current page has been requested already and must be waited for. */
export function reloaded<Row>(
  list: PagedList<Row>,
  { firstPageNum }: PagingRules,
  { isPullToRefresh, isSent }: { isPullToRefresh: boolean; isSent: boolean },
): PagedList<Row> {
  const question = list.question + 1
  const request = { question, page: firstPageNum, isPullToRefresh }
  return {
    ...list,
    question,
    face: isPullToRefresh ? 'content' : 'loading',
    isRefreshing: isPullToRefresh,
    footer: 'none',
    ...(list.request && isSent ? { next: request } : { request }),
  }
}

export function askedForMore<Row>(list: PagedList<Row>, rules: PagingRules, isRetry: boolean): PagedList<Row> {
  if (list.request || list.footer === 'done' || hasAllPages(list, rules)) return list
  // After a failure the next page is loaded only by a tap. A list that shows its end would otherwise request it again
  // and again.
  if (list.footer === 'error' && !isRetry) return list
  const request = { question: list.question, page: list.page + 1, isPullToRefresh: false }
  return { ...list, footer: 'loading', request }
}

/** A loader may answer twice: first with a stored copy, and then with the server's page, which replaces it. */
export function answered<Row>(
  list: PagedList<Row>,
  rules: PagingRules,
  request: PageRequest,
  { total, rows: pageRows }: PageReply<Row>,
): PagedList<Row> {
  if (request.question !== list.question) return released(list, request)
  const isFirstPage = request.page === rules.firstPageNum
  const isNewest = request.page >= list.page || request.question !== list.answered
  const answeredList = {
    ...released(list, request),
    answered: request.question,
    rows: placeRows(list, request, pageRows, isFirstPage),
    total,
    page: isNewest ? request.page : list.page,
    lastPageRows: isNewest ? pageRows.length : list.lastPageRows,
    firstPageRows: isFirstPage ? pageRows.length : list.firstPageRows,
  }
  const isAtEnd = hasAllPages(answeredList, rules) || (!isFirstPage && pageRows.length === 0)
  const isLoadingMore = answeredList.request !== null
  return {
    ...answeredList,
    face: isFirstPage && answeredList.rows.length === 0 ? 'empty' : 'content',
    isRefreshing: false,
    footer: isLoadingMore ? 'loading' : isAtEnd ? 'done' : 'dragToLoadMore',
  }
}

export function failed<Row>(list: PagedList<Row>, rules: PagingRules, request: PageRequest): PagedList<Row> {
  if (request.question !== list.question) return released(list, request)
  const isFirstPage = request.page === rules.firstPageNum
  return {
    ...released(list, request),
    face: isFirstPage ? 'error' : 'content',
    footer: isFirstPage ? 'none' : 'error',
    isRefreshing: false,
  }
}

/** Ends a request and begins the reload that waited for it, if any. */
function released<Row>(list: PagedList<Row>, request: PageRequest): PagedList<Row> {
  return list.request === request ? { ...list, request: list.next, next: null } : list
}

function placeRows<Row>(list: PagedList<Row>, request: PageRequest, pageRows: Row[], isFirstPage: boolean): Row[] {
  const { rows } = list
  if (request.question !== list.answered) return [...pageRows]
  if (request.page > list.page) return [...rows, ...pageRows]
  if (isFirstPage) return list.page === request.page ? [...pageRows] : [...pageRows, ...rows.slice(list.firstPageRows)]
  if (request.page === list.page) return [...rows.slice(0, rows.length - list.lastPageRows), ...pageRows]
  return rows
}

function hasAllPages<Row>(list: PagedList<Row>, rules: PagingRules): boolean {
  const { firstPageNum, pageSize, maxPageNum, allLoadType } = rules
  if (allLoadType === AllLoadType.NoPagination) return true
  if (allLoadType === AllLoadType.MaxPage) return list.page === maxPageNum
  if (allLoadType === AllLoadType.WithoutTotal) return list.lastPageRows < pageSize
  // A missing or invalid total is never reached. Such a list ends with an empty page.
  const total = list.total === null || list.total === '' ? Number.NaN : Number(list.total)
  return (list.page - firstPageNum + 1) * pageSize >= total || list.rows.length >= total
}
