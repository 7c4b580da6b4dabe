import { createMMKV } from 'react-native-mmkv'

/**
 * Values that can be read while a view is drawn; they outlive the app's run. Each is read as what it was stored as:
 * anything else is a damaged entry.
 */
export type FastStore = {
  get(key: string): string | undefined
  getBoolean(key: string): boolean | undefined
  getNumber(key: string): number | undefined
  set(key: string, value: string | boolean | number): void
  remove(key: string): void
  /** Tells of each change of any entry. */
  subscribe(listener: (key: string) => void): () => void
}

const mmkv = createMMKV()

export const fastStore: FastStore = {
  get: (key) => mmkv.getString(key),
  getBoolean: (key) => mmkv.getBoolean(key),
  getNumber: (key) => mmkv.getNumber(key),
  set: (key, value) => mmkv.set(key, value),
  remove: (key) => void mmkv.remove(key),
  subscribe(listener) {
    const subscription = mmkv.addOnValueChangedListener(listener)
    return () => subscription.remove()
  },
}
