import { merge } from 'es-toolkit/object/merge'
import type { AsyncStore } from './asyncStore'
import { localStore } from './browser/localStore'

const entries = localStore('async:')

export const asyncStore: AsyncStore = {
  getItem: async (key) => entries.get(key),
  setItem: async (key, value) => entries.set(key, value),
  mergeItem: async (key, value) => {
    const stored = entries.get(key)
    entries.set(key, stored ? JSON.stringify(merge(JSON.parse(stored), JSON.parse(value))) : value)
  },
  removeItem: async (key) => entries.remove(key),
  getAllKeys: async () => entries.keys(),
  clear: async () => {
    for (const key of entries.keys()) entries.remove(key)
  },
}
