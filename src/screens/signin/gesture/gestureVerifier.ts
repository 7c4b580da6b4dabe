import { setStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { hashPassword, matchesPasswordHash } from '@/platform/passwordHash'

/** Stores a hash that can check the pattern later, never the pattern itself. */
export async function saveGestureVerifier(pattern: string): Promise<void> {
  await setStorageItem({
    key: StorageKeys.GesturePasswordValue,
    autoWithUserId: true,
    value: hashPassword(pattern),
  })
}

export function matchGestureVerifier(stored: string, pattern: string): boolean {
  return isPlainGestureValue(stored) ? stored === pattern : matchesPasswordHash(stored, pattern)
}

/** Earlier versions of the app stored the pattern as it was drawn. */
export function isPlainGestureValue(stored: string): boolean {
  return /^[1-9]+$/.test(stored)
}
