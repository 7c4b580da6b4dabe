import { mapValues } from 'es-toolkit/object/mapValues'
import { pickBy } from 'es-toolkit/object/pickBy'
import { isEqual } from 'es-toolkit/predicate'
import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux'
import { REMEMBER_REHYDRATED, rememberEnhancer, rememberReducer } from 'redux-remember'
import { asyncStore } from '@/platform/asyncStore'
import { buildName } from '@/platform/buildName'
import { restartApp } from '@/platform/lifecycle'
import { logger } from '@/platform/logger'
import { clearCachedReplies, clearStored, storeLasting } from '../cache/cachedReplies'
import { clearQueries, forgetQueries } from '../query/queryClient'
import { isNewOnDevice, isOwnerInOtherTab, isOwnerKnown, takeOverDevice } from '../session/deviceOwner'
import { withoutSecrets } from '../session/userRecord'
import { CUSTOMER_ANSWERS } from '../storage/storageKeys'
import {
  forgetCopiedLists,
  forgetOtherAdvisors,
  isCopiedList,
  isKeptByOrder,
  persistedKeys,
  rootReducer,
} from './rootReducer'
import { SET_USER_ID, type setUserId } from './slices/userId'

export type { RootState } from './rootReducer'

/** Removes everything of the previous advisor before another one is signed in. */
const oneAdvisorAtATime: Middleware = () => (next) => (action) => {
  const { type, userId } = action as ReturnType<typeof setUserId>
  if (type === SET_USER_ID && isNewOnDevice(userId)) {
    // Another tab has signed them in and cleared the device. This tab only has to start anew.
    if (isOwnerInOtherTab(userId)) restartApp()
    else takeOverDevice(userId, clearFor(userId, next)).catch((error) => logger('Store', 'not cleared', error))
  }
  return next(action)
}

async function clearFor(userId: string, next: (action: unknown) => unknown) {
  // Older versions noted no owner. After an update it is usually the same advisor, whose typed answers must stay.
  const isOther = isOwnerKnown()
  next(isOther ? forgetOtherAdvisors(userId) : forgetCopiedLists())
  clearQueries()
  await Promise.all([clearCachedReplies(), isOther && clearStored(CUSTOMER_ANSWERS)])
}

let isRestored = false
const waiting = new Set<() => void>()

const restoring: Middleware = () => (next) => (action) => {
  const result = next(action)
  if ((action as { type: string }).type === REMEMBER_REHYDRATED) {
    isRestored = true
    for (const listener of waiting) listener()
  }
  return result
}

/** The stored slices are restored a moment after the start. Nothing may be shown before. */
export const persistor = {
  isRestored: () => isRestored,
  subscribe(listener: () => void) {
    waiting.add(listener)
    return () => void waiting.delete(listener)
  },
}

const PREFIX = 'redux-persisted@root/'
/** The slices as this tab last read or wrote them. */
const known = new Map<string, string | null>()

const device = {
  async getItem(key: string) {
    try {
      known.set(key, await asyncStore.getItem(key))
      return known.get(key)
    } catch (error) {
      // Android can't read a slice that has grown too large. The others are restored all the same.
      logger('Store', `not read: ${key}`, error)
      return null
    }
  },
  async setItem(key: string, text: string) {
    const before = known.get(key)
    known.set(key, text)
    const slice = key.slice(PREFIX.length)
    if (!isKeptByOrder(slice)) return storeLasting(key, text)
    const stored = await asyncStore.getItem(key).catch(() => before)
    await storeLasting(key, changedOrders(slice, text, before, stored))
  },
}

/** Two tabs of a browser may hold the questionnaires of two customers: each writes only the orders that it has changed. */
function changedOrders(slice: string, text: string, before?: string | null, stored?: string | null) {
  const read = (kept?: string | null): Record<string, unknown> => (kept && readStored(kept, slice)) || {}
  const orders = read(text)
  if (Object.keys(orders).length === 0) return text // the previous advisor's orders have been removed
  const last = read(before)
  return JSON.stringify({ ...read(stored), ...pickBy(orders, (answers, id) => !isEqual(answers, last[id])) })
}

const remember = rememberEnhancer(device, [...persistedKeys], {
  prefix: PREFIX,
  serialize(value, key) {
    if (isCopiedList(key)) return JSON.stringify({ build: buildName, value })
    return JSON.stringify(key === 'usersById' ? mapValues(value, withoutSecrets) : value)
  },
  unserialize: readStored,
  errorHandler: (error) => logger('Store', 'not stored or restored', error),
})
const middleware = applyMiddleware(restoring, oneAdvisorAtATime)

export const store = createStore(rememberReducer(rootReducer), (next) => remember(middleware(next)))

/** Returns undefined, which leads to the initial value, when the text can't be read or is a copy from another build. */
function readStored(text: string, key: string) {
  try {
    const stored = JSON.parse(text) ?? undefined
    if (!isCopiedList(key)) return stored
    return stored?.build === buildName ? stored.value : undefined
  } catch (error) {
    logger('Store', `unreadable: ${key}`, error)
  }
}

/** Deletes all replies of the servers, so that everything is loaded anew. What the advisor has typed stays. */
export function forgetReplies() {
  forgetQueries()
  void clearCachedReplies()
  store.dispatch(forgetCopiedLists())
}
