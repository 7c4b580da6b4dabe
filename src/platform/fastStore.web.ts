import { localStore } from './browser/localStore'
import type { FastStore } from './fastStore'

const entries = localStore('fast:')
const listeners = new Set<(key: string) => void>()

function tell(key: string) {
  for (const listener of listeners) listener(key)
}

export const fastStore: FastStore = {
  get: (key) => entries.get(key) ?? undefined,
  set(key, value) {
    entries.set(key, value)
    tell(key)
  },
  remove(key) {
    entries.remove(key)
    tell(key)
  },
  subscribe(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
