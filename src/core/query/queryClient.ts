import { defaultShouldDehydrateQuery, QueryClient } from '@tanstack/react-query'
import {
  type PersistedClient,
  type PersistQueryClientOptions,
  persistQueryClientRestore,
  persistQueryClientSave,
} from '@tanstack/react-query-persist-client'
import { throttle } from 'es-toolkit/function/throttle'
import { buildName } from '@/platform/buildName'
import { fastStore } from '@/platform/fastStore'
import { logger } from '@/platform/logger'
import { privateQueries } from './queryKeys'

const ENTRY = 'QueryCache'
const SEVEN_DAYS = 604_800_000

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      // Without this, a query would wait for a connection without an end. It has to fail, so that the screen can say
      // so.
      networkMode: 'always',
    },
  },
})

const persistence: PersistQueryClientOptions = {
  queryClient,
  maxAge: SEVEN_DAYS,
  buster: buildName,
  persister: {
    persistClient: (client) => fastStore.set(ENTRY, JSON.stringify(client)),
    restoreClient: () => withoutFuture(JSON.parse(fastStore.get(ENTRY) ?? 'null')),
    removeClient: () => fastStore.remove(ENTRY),
  },
  dehydrateOptions: {
    shouldDehydrateQuery: (query) => defaultShouldDehydrateQuery(query) && !privateQueries.has(query.queryKey[0]),
  },
}

/** Copies from before a clock that ran ahead was set right would count as fresh until their time has come. */
function withoutFuture(client: PersistedClient | null): PersistedClient | undefined {
  if (!client) return undefined
  const { clientState } = client
  const queries = clientState.queries.filter(({ state }) => state.dataUpdatedAt <= Date.now())
  return { ...client, clientState: { ...clientState, queries } }
}

/** Throttled, since each save writes the whole cache again, which would slow down a screen that is opening. */
const save = throttle(
  () => {
    persistQueryClientSave(persistence).catch((error) => {
      // Without the removal, the next start would restore a copy that is out of date.
      logger('QueryClient', 'cache not stored', error)
      fastStore.remove(ENTRY)
    })
  },
  3000,
  { edges: ['trailing'] },
)

persistQueryClientRestore(persistence)
  .catch((error) => logger('QueryClient', 'cache not restored', error))
  .finally(() =>
    queryClient.getQueryCache().subscribe(({ type }) => {
      if (type === 'added' || type === 'removed' || type === 'updated') save()
    }),
  )

/** Deletes all replies in memory and on the device. */
export function clearQueries() {
  queryClient.clear()
  fastStore.remove(ENTRY)
}

/** Deletes all replies. Queries of the open screens load again at once, the others at their next use. */
export function forgetQueries() {
  fastStore.remove(ENTRY)
  void queryClient.resetQueries()
}

export type PagedRows<Row = unknown> = { total?: number | string | null; rows?: Row[] | null }

/** The number of the next page, as text for the servers, or undefined after the last row. */
export function getInfiniteQueryNextPage(lastPage?: PagedRows | null, pages?: PagedRows[] | null): string | undefined {
  if (!lastPage || !pages) return undefined
  const loaded = pages.reduce((sum, page) => sum + (page.rows?.length ?? 0), 0)
  // An empty page is the last one, even if the total is higher. Otherwise the list would load for ever.
  const isAtEnd = loaded >= Number(lastPage.total) || !lastPage.rows?.length
  return isAtEnd ? undefined : String(pages.length + 1)
}
