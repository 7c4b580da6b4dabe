import { localStore } from './browser/localStore'
import type { FastStore } from './fastStore'

const PREFIX = 'fast:'
const entries = localStore(PREFIX)
const listeners = new Set<(key: string) => void>()

function tell(key: string) {
  for (const listener of listeners) listener(key)
}

// What another tab changes.
window.addEventListener('storage', ({ key }) => {
  if (key?.startsWith(PREFIX)) tell(key.slice(PREFIX.length))
})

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
