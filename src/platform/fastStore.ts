import { createMMKV } from 'react-native-mmkv'

/** Texts that can be read while a view is drawn; they outlive the app's run. */
export type FastStore = {
  get(key: string): string | undefined
  set(key: string, value: string): void
  remove(key: string): void
  /** Tells of each change of any entry. */
  subscribe(listener: (key: string) => void): () => void
}

const mmkv = createMMKV()

export const fastStore: FastStore = {
  get: (key) => mmkv.getString(key),
  set: (key, value) => mmkv.set(key, value),
  remove: (key) => void mmkv.remove(key),
  subscribe(listener) {
    const subscription = mmkv.addOnValueChangedListener(listener)
    return () => subscription.remove()
  },
}
