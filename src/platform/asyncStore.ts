import AsyncStorage from '@react-native-async-storage/async-storage'

/** Texts that outlive the app's run. */
export type AsyncStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  /** Merges a JSON record into the stored one, member by member and deeply. */
  mergeItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
  getAllKeys(): Promise<readonly string[]>
  clear(): Promise<void>
}

export const asyncStore: AsyncStore = AsyncStorage
