import { logger } from '@/platform/logger'
import { ovlRequestCommon } from '../http/client'
import { request } from '../http/fetchClient'
import type { FormParams } from '../http/formBody'
import type { ServerReply } from '../http/serverReply'
import { generateFinalKey } from '../storage/storage'
import { readCachedReply, writeCachedReply } from './cachedReplies'

/** Whether a reply is kept, and if so, whether for the signed-in advisor alone. */
export type CachePolicy = 'none' | 'enable' | 'enable-with-user-id'

type CacheKey = { path: string; params?: FormParams; autoWithUserId?: boolean }

/** The last reply, or null when there is none or it can't be read. */
export async function getHttpCache<Reply = ServerReply>({
  path,
  params,
  autoWithUserId,
}: CacheKey): Promise<Reply | null> {
  try {
    const key = await generateFinalKey({ key: path, params, autoWithUserId })
    return (await readCachedReply(key)) as Reply | null
  } catch (error) {
    logger('RequestCache', `not read: ${path}`, error)
    return null
  }
}

/** The last reply in the form that a view needs, or null if an earlier version of the app kept it in another form. */
export async function getKept<Reply, Shown>(key: CacheKey, format: (reply: Reply) => Shown): Promise<Shown | null> {
  const reply = await getHttpCache<Reply>(key)
  try {
    return reply && format(reply)
  } catch {
    return null
  }
}

export async function setHttpCache({
  path,
  params,
  autoWithUserId,
  data,
}: CacheKey & { data: unknown }): Promise<void> {
  try {
    writeCachedReply(await generateFinalKey({ key: path, params, autoWithUserId }), data)
  } catch (error) {
    logger('RequestCache', `not kept: ${path}`, error)
  }
}

export type PageOfRows<Row> = { total?: number | string | null; rows: Row[] }

type PageQuestion<Reply, Row> = {
  path: string
  /** Includes the page's number and size. */
  params?: FormParams
  /** True for the app's own API, false for the planners' API. */
  useCommomRequest: boolean
  formatOnSuccessParams: (reply: Reply) => PageOfRows<Row>
  cacheableDecider?: (page: { pageToLoad: number }) => CachePolicy
}

/** The page to load and the callbacks, as a paged list passes them to its loader. */
type PageCallbacks<Row> = {
  pageToLoad: number
  onSuccess: (page: PageOfRows<Row>) => void
  onError: (error: unknown) => void
}

/** Loads one page of a list. A kept copy is shown at once, and the fresh page after it. */
export async function withLoadMoreRequest<Row, Reply = ServerReply>(
  { path, params, useCommomRequest, formatOnSuccessParams, cacheableDecider }: PageQuestion<Reply, Row>,
  { pageToLoad, onSuccess, onError }: PageCallbacks<Row>,
): Promise<void> {
  try {
    const policy = cacheableDecider?.({ pageToLoad }) ?? 'none'
    const cacheKey = { path, params, autoWithUserId: policy === 'enable-with-user-id' }
    const kept = policy === 'none' ? null : await getKept(cacheKey, formatOnSuccessParams)
    if (kept) onSuccess(kept)
    const reply = await (useCommomRequest ? ovlRequestCommon : request)<Reply>({ path, params })
    if (policy !== 'none') void setHttpCache({ ...cacheKey, data: reply })
    onSuccess(formatOnSuccessParams(reply))
  } catch (error) {
    onError(error)
  }
}

export type ListPage<Row> = PageCallbacks<Row> & { pageSize: number }

/**
 * The loader of a list that keeps its first page. It returns null since the callbacks have received the rows already.
 */
export async function requestKeptList<Row, Reply>(
  question: Pick<PageQuestion<Reply, Row>, 'path' | 'params' | 'formatOnSuccessParams'>,
  page: ListPage<Row>,
) {
  const cacheableDecider = ({ pageToLoad }: { pageToLoad: number }) => (pageToLoad === 1 ? 'enable' : 'none')
  await withLoadMoreRequest({ ...question, useCommomRequest: true, cacheableDecider }, page)
  return null
}
