import { asyncStore } from '@/platform/asyncStore'
import { formatDate } from '@/platform/dates'
import { logger } from '@/platform/logger'
import { storeLasting } from '../cache/cachedReplies'
import { getUser } from '../session/user'

type KeyParams = { [name: string]: string | number | boolean | null | undefined }

/** `params` and a user id become part of the key. `autoWithUserId` adds the id of the signed-in advisor. */
export type KeyOptions = { key: string; params?: KeyParams; userId?: string; autoWithUserId?: boolean }

/** Rejects when the advisor isn't known: without the id in the key, the next advisor would find the value. */
export async function generateFinalKey({ key, params = {}, userId, autoWithUserId }: KeyOptions): Promise<string> {
  const owner = autoWithUserId ? (await getUser()).userId : userId
  if (autoWithUserId && !owner) throw new Error('未登录')
  const pairs = keyPairs(owner ? { ...params, userId: owner } : params)
  return pairs.length > 0 ? `${key}?${pairs.join('&')}` : key
}

export async function getStorageItem(options: KeyOptions & { defaultValue: string }): Promise<string>
export async function getStorageItem(options: KeyOptions & { defaultValue?: null }): Promise<string | null>
export async function getStorageItem({
  defaultValue,
  ...key
}: KeyOptions & { defaultValue?: string | null }): Promise<string | null> {
  try {
    return (await asyncStore.getItem(await generateFinalKey(key))) ?? defaultValue ?? null
  } catch (error) {
    if (typeof defaultValue === 'string') return defaultValue
    throw error
  }
}

export async function setStorageItem({ value, ...key }: KeyOptions & { value: string }): Promise<void> {
  await storeLasting(await generateFinalKey(key), value)
}

/** Merges a record, given as JSON, into the stored one. */
export async function mergeStorageItem({ newValue, ...key }: KeyOptions & { newValue: string }): Promise<void> {
  await asyncStore.mergeItem(await generateFinalKey(key), newValue)
}

export async function removeStorageItem(key: KeyOptions): Promise<void> {
  await asyncStore.removeItem(await generateFinalKey(key))
}

export async function getStorageFlag({
  defaultValue,
  ...key
}: KeyOptions & { defaultValue: boolean }): Promise<boolean> {
  return (await getStorageItem({ ...key, defaultValue: defaultValue ? '1' : '0' })) === '1'
}

export function setStorageFlag({ value, ...key }: KeyOptions & { value: boolean }): Promise<void> {
  return setStorageItem({ ...key, value: value ? '1' : '0' })
}

/** True on each day until `updateStorageDateFlag` is called with the same parameters. */
export async function isDiffStorageDateFlag(key: string, params: KeyParams = {}): Promise<boolean> {
  try {
    return (await asyncStore.getItem(key)) !== dateFlag(params)
  } catch {
    return true
  }
}

export function updateStorageDateFlag(key: string, params: KeyParams = {}) {
  asyncStore.setItem(key, dateFlag(params)).catch((error) => logger('Storage', `not stored: ${key}`, error))
}

export function clearStorage(): Promise<void> {
  return asyncStore.clear()
}

function keyPairs(params: KeyParams): string[] {
  return Object.entries(params).map(([name, value]) => `${name}=${encodeURIComponent(String(value ?? ''))}`)
}

function dateFlag(params: KeyParams): string {
  return `${formatDate(new Date()).replaceAll('-', '')}?${keyPairs(params).sort().join('&')}`
}
