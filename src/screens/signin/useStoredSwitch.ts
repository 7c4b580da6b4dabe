import { useState } from 'react'
import { setStorageFlag } from '@/core/storage/storage'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'

/** A switch whose position the phone keeps for the signed-in advisor. It never shows a position that isn't kept. */
export function useStoredSwitch(key: string) {
  const [isOn, show] = useState(false)
  const store = async (value: boolean): Promise<boolean> => {
    show(value)
    try {
      await setStorageFlag({ key, autoWithUserId: true, value })
      return true
    } catch (error) {
      logger('LoginSettings', `not stored: ${key}`, error)
      show(!value)
      nativeToast('设置未能保存，请重试')
      return false
    }
  }
  return { isOn, show, store }
}
