import { clearQueries } from '@/core/query/queryClient'
import { store } from '@/core/store/store'
import { fastStore } from '@/platform/fastStore'
import { logger } from '@/platform/logger'

const keyOfAdvisor = () => `GestureWrongTries.${store.getState().userId}`

/** Wrong patterns since the advisor last got in. Starting the app anew gives no new tries. */
export const readWrongTries = () => Number(fastStore.get(keyOfAdvisor()) ?? 0)

export function storeWrongTries(tries: number) {
  const keep = () => fastStore.set(keyOfAdvisor(), String(tries))
  try {
    keep()
  } catch {
    clearQueries() // on a full device, copies of replies make room
    try {
      keep()
    } catch (error) {
      logger('Unlock', 'wrong tries not stored', error) // the panel still counts them
    }
  }
}

export const forgetWrongTries = () => fastStore.remove(keyOfAdvisor())
