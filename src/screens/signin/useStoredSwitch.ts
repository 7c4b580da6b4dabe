import { useState } from 'react'
import { getStorageFlag, setStorageFlag } from '@/core/storage/storage'
import { appAtRest } from '@/platform/afterInteractions'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'

/** A switch that is stored on the phone for the signed-in advisor. It jumps back if it can't be stored. */
export function useStoredSwitch(key: string, defaultValue: boolean) {
  const [isOn, show] = useState(false)
  const read = () => getStorageFlag({ key, autoWithUserId: true, defaultValue })
  /** Drawn in the new position first: without a change of value the switch would stay where the finger left it. */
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
