import { getStorageItem, setStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { logger } from '@/platform/logger'

// The advisor's searches on this phone, the newest first.

const MOST = 5
const keyOf = (userId: string) => ({ key: StorageKeys.FundSearchHistory, params: { userId } })

export async function readSearchHistory(userId: string): Promise<string[]> {
  try {
    const stored: unknown = JSON.parse((await getStorageItem(keyOf(userId))) ?? '[]')
    return Array.isArray(stored) ? stored.map(String) : []
  } catch {
    return [] // the next search writes a readable one
  }
}

export async function rememberSearch(userId: string, keyword: string): Promise<string[]> {
  const earlier = (await readSearchHistory(userId)).filter((each) => each !== keyword)
  return store(userId, [keyword, ...earlier].slice(0, MOST))
}

/**
 * On iPhones and in browsers, a Chinese word stands in the field as its letters until it is chosen. This is true when
 * "沪深xiao fei" becomes "沪深消费".
 */
export const isWordChosen = (before: string, after: string) =>
  /[a-z]$/.test(before) && /[\u4E00-\u9FFF]$/.test(after) && !before.startsWith(after)

/** Forgets what was searched for while the letters of such a word were typed. */
export async function forgetSpelling(userId: string, before: string, after: string): Promise<string[]> {
  const isKept = (each: string) => !before.startsWith(each) || after.startsWith(each)
  return store(userId, (await readSearchHistory(userId)).filter(isKept))
}

export const forgetSearches = (userId: string) => store(userId, [])

async function store(userId: string, history: string[]): Promise<string[]> {
  try {
    await setStorageItem({ ...keyOf(userId), value: JSON.stringify(history) })
  } catch (error) {
    logger('FundSearch', 'history not stored', error)
  }
  return history
}
