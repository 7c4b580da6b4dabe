import AsyncStorage from '@react-native-async-storage/async-storage'

/** Texts that stay on the device after the app has ended. */
export type AsyncStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  /** Merges an object, as JSON text, into the stored one. Objects inside it are merged as well. */
  mergeItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
  getAllKeys(): Promise<readonly string[]>
  clear(): Promise<void>
}

export const asyncStore: AsyncStore = AsyncStorage
