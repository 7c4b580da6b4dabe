import { mapValues } from 'es-toolkit/object/mapValues'
import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux'
import { REMEMBER_REHYDRATED, rememberEnhancer, rememberReducer } from 'redux-remember'
import { asyncStore } from '@/platform/asyncStore'
import { logger } from '@/platform/logger'
import { clearCachedReplies } from '../cache/cachedReplies'
import { clearQueries } from '../query/queryClient'
import { isNewOnDevice, takeOverDevice } from '../session/deviceOwner'
import { withoutSecrets } from '../session/userRecord'
import { forgetOtherAdvisors, persistedKeys, rootReducer } from './rootReducer'
import { SET_USER_ID, type setUserId } from './slices/userId'

export type { RootState } from './rootReducer'

/** Before another advisor is signed in, everything goes that the servers told the last one. */
const oneAdvisorAtATime: Middleware = () => (next) => (action) => {
  const { type, userId } = action as ReturnType<typeof setUserId>
  if (type === SET_USER_ID && isNewOnDevice(userId)) {
    next(forgetOtherAdvisors(userId))
    clearQueries()
    void takeOverDevice(userId, clearCachedReplies())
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

/** What was kept of the last run comes back a moment after the start; nothing is to be shown before. */
export const persistor = {
  isRestored: () => isRestored,
  subscribe(listener: () => void) {
    waiting.add(listener)
    return () => void waiting.delete(listener)
  },
}

const remember = rememberEnhancer(asyncStore, [...persistedKeys], {
  prefix: 'redux-persisted@root/',
  serialize: (value, key) => JSON.stringify(key === 'usersById' ? mapValues(value, withoutSecrets) : value),
  unserialize: readStored,
  errorHandler: (error) => logger('Store', 'not stored or restored', error),
})
const middleware = applyMiddleware(restoring, oneAdvisorAtATime)

export const store = createStore(rememberReducer(rootReducer), (next) => remember(middleware(next)))

/** Undefined, and with it the initial value, for what cannot be read. */
function readStored(text: string, key: string) {
  try {
    return JSON.parse(text)
  } catch (error) {
    logger('Store', `unreadable: ${key}`, error)
  }
}
