import { createMMKV } from 'react-native-mmkv'

/**
 * Small values that are read synchronously and stay on the device after the app has ended. Each getter returns
 * undefined for a value of another type.
 */
export type FastStore = {
  get(key: string): string | undefined
  getBoolean(key: string): boolean | undefined
  getNumber(key: string): number | undefined
  set(key: string, value: string | boolean | number): void
  remove(key: string): void
  /** Calls the listener with the key of each entry that changes. */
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
