import type { StatefulType } from '@/core/statefulType'
import type { FooterType } from './footerType'

/** How a paged list knows that it has every page. */
export enum AllLoadType {
  /** The pages asked for, or the rows held, reach the server's total. */
  Default = 0,
  /** A page brought fewer rows than a full one. */
  WithoutTotal = 1,
  /** The page `maxPageNum` has been loaded. */
  MaxPage = 2,
  /** The first page is the only one. */
  NoPagination = 3,
}

export type PagingRules = { firstPageNum: number; pageSize: number; maxPageNum: number; allLoadType: AllLoadType }

export type PageReply<Row> = { total?: number | string | null; rows: Row[] }

/** One page on its way. `question` counts the reloads: what answers an older one is out of date. */
export type PageRequest = { question: number; page: number; isPullToRefresh: boolean }

export type PagedList<Row> = {
  rows: Row[]
  face: StatefulType
  footer: FooterType
  isRefreshing: boolean
  request: PageRequest | null
  /** A reload asked for while a page was on its way; it runs when that page has come. */
  next: PageRequest | null
  question: number
  /** The question that the rows answer. */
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

/** `isSent` tells that the page on its way has been asked for already, so that it has to be waited for. */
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
  // A failed page is asked for again by a tap only, or a list at its end would ask without pause.
  if (list.footer === 'error' && !isRetry) return list
  const request = { question: list.question, page: list.page + 1, isPullToRefresh: false }
  return { ...list, footer: 'loading', request }
}

/** A loader may answer twice, with a stored copy and then with the server's page, which takes the copy's place. */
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

/** The page on its way has come; a reload that waited for it is next. */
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
  // A total that is missing or no number is never reached: such a list ends with an empty page.
  const total = list.total === null || list.total === '' ? Number.NaN : Number(list.total)
  return (list.page - firstPageNum + 1) * pageSize >= total || list.rows.length >= total
}
