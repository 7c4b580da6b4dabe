import { mapValues } from 'es-toolkit/object/mapValues'
import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux'
import { REMEMBER_REHYDRATED, rememberEnhancer, rememberReducer } from 'redux-remember'
import { asyncStore } from '@/platform/asyncStore'
import { buildName } from '@/platform/buildName'
import { logger } from '@/platform/logger'
import { clearCachedReplies, clearStored, storeLasting } from '../cache/cachedReplies'
import { clearQueries, forgetQueries } from '../query/queryClient'
import { isNewOnDevice, takeOverDevice } from '../session/deviceOwner'
import { withoutSecrets } from '../session/userRecord'
import { CUSTOMER_ANSWERS } from '../storage/storageKeys'
import { forgetCopiedLists, forgetOtherAdvisors, isCopiedList, persistedKeys, rootReducer } from './rootReducer'
import { SET_USER_ID, type setUserId } from './slices/userId'

export type { RootState } from './rootReducer'

/** Before another advisor is signed in, everything goes that the servers told the last one. */
const oneAdvisorAtATime: Middleware = () => (next) => (action) => {
  const { type, userId } = action as ReturnType<typeof setUserId>
  if (type === SET_USER_ID && isNewOnDevice(userId)) {
    next(forgetOtherAdvisors(userId))
    clearQueries()
    const cleared = Promise.all([clearCachedReplies(), clearStored(CUSTOMER_ANSWERS)])
    takeOverDevice(userId, cleared).catch((error) => logger('Store', 'not cleared', error))
  }
  return next(action)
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

const device = {
  /** A slice that has grown too large for Android to read takes none of the others with it. */
  getItem: (key: string) =>
    asyncStore.getItem(key).catch((error) => {
      logger('Store', `not read: ${key}`, error)
      return null
    }),
  setItem: storeLasting,
}

const remember = rememberEnhancer(device, [...persistedKeys], {
  prefix: 'redux-persisted@root/',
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
