import { defaultShouldDehydrateQuery, QueryClient } from '@tanstack/react-query'
import {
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
      // Offline, a query fails and the screen says so; it would wait without an end otherwise.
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
    restoreClient: () => JSON.parse(fastStore.get(ENTRY) ?? 'null') ?? undefined,
    removeClient: () => fastStore.remove(ENTRY),
  },
  dehydrateOptions: {
    shouldDehydrateQuery: (query) => defaultShouldDehydrateQuery(query) && !privateQueries.has(query.queryKey[0]),
  },
}

/** Not while a screen is opening: all that is kept is written anew each time. */
const save = throttle(
  () => {
    persistQueryClientSave(persistence).catch((error) => {
      // A copy that cannot be replaced would come back out of date.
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

/** Empties the cache in memory and on the device. */
export function clearQueries() {
  queryClient.clear()
  fastStore.remove(ENTRY)
}

/** Lets every query load anew, those of the open screens at once. */
export function forgetQueries() {
  fastStore.remove(ENTRY)
  void queryClient.resetQueries()
}

export type PagedRows<Row = unknown> = { total?: number | string | null; rows?: Row[] | null }

/** The number of the next page, as the servers want it, or undefined after the last row. */
export function getInfiniteQueryNextPage(lastPage?: PagedRows | null, pages?: PagedRows[] | null): string | undefined {
  if (!lastPage || !pages) return undefined
  const loaded = pages.reduce((sum, page) => sum + (page.rows?.length ?? 0), 0)
  // Whatever the total says, no rows come after an empty page, and a list would go on asking.
  const isAtEnd = loaded >= Number(lastPage.total) || !lastPage.rows?.length
  return isAtEnd ? undefined : String(pages.length + 1)
}
