import { useState } from 'react'
import { getStorageFlag, setStorageFlag } from '@/core/storage/storage'
import { appAtRest } from '@/platform/afterInteractions'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'

/** A switch whose position the phone keeps for the signed-in advisor. It never stays on a position that isn't kept. */
export function useStoredSwitch(key: string, defaultValue: boolean) {
  const [isOn, show] = useState(false)
  const read = () => getStorageFlag({ key, autoWithUserId: true, defaultValue })
  /** The new position must have been drawn first: a switch that was told of no change stays where the finger left it. */
  const putBack = async () => {
    await appAtRest()
    show(await read())
  }
  const store = async (value: boolean): Promise<boolean> => {
    show(value)
    try {
      await setStorageFlag({ key, autoWithUserId: true, value })
      return true
    } catch (error) {
      logger('LoginSettings', `not stored: ${key}`, error)
      nativeToast('设置未能保存，请重试')
      await putBack()
      return false
    }
  }
  return { isOn, show, read, store, putBack }
}
