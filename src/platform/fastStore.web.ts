import { localStore } from './browser/localStore'
import type { FastStore } from './fastStore'

const PREFIX = 'fast:'
const entries = localStore(PREFIX)
const listeners = new Set<(key: string) => void>()

function tell(key: string) {
  for (const listener of listeners) listener(key)
}

// Another tab of the browser has changed an entry.
window.addEventListener('storage', ({ key }) => {
  if (key?.startsWith(PREFIX)) tell(key.slice(PREFIX.length))
})

export const fastStore: FastStore = {
  get: (key) => entries.get(key) ?? undefined,
  getBoolean: (key) => ({ true: true, false: false })[entries.get(key) ?? ''],
  getNumber(key) {
    const number = Number.parseFloat(entries.get(key) ?? '')
    return Number.isNaN(number) ? undefined : number
  },
  set(key, value) {
    entries.set(key, String(value))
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
