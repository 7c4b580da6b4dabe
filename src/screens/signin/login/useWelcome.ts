/*
 * Tells the host about the sign-in, then enters the app directly or by way of the gesture setup
 * modal. Entry is direct if the modal isn't mounted, the offer was made before, or something in
 * the attempt throws. Otherwise the modal's two callbacks enter, whether the advisor declines or
 * sets a pattern.
 */
import { type RefObject, useRef } from 'react'
import type { User } from '@/core/session/user'
import { getStorageFlag, setStorageFlag } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { updateAuth } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { nativeOnLogin, nativeSetAuthFlag } from '@/platform/host'
import { logger } from '@/platform/logger'
import type { GestureSetupModalHandle } from '../gesture/GestureSetupModal'

/** The last step of every sign-in: tells the host, and offers the gesture lock once to each advisor on this phone. */
export function useWelcome(): { gestureSetup: RefObject<GestureSetupModalHandle | null>; welcome: Welcome } {
  const gestureSetup = useRef<GestureSetupModalHandle>(null)
  const welcome = async (user: User) => {
    void nativeSetAuthFlag('logined')
    void nativeOnLogin(user)
    try {
      const offered = { key: StorageKeys.GesturePasswordSettingGuided, autoWithUserId: true }
      // The ref is tested first, so without a mounted modal the flag isn't even read.
      if (!gestureSetup.current || (await getStorageFlag({ ...offered, defaultValue: false }))) return toMainTab()
      // Stored before the modal opens, not after an answer: an advisor who ends the app while it
      // is open isn't asked again.
      remember(offered.key)
      gestureSetup.current.show({
        onIgnorePress: toMainTab,
        onSetupSuccess() {
          remember(StorageKeys.UseGesturePassword)
          toMainTab()
        },
      })
    } catch (error) {
      // The offer is optional, so an error in it must not keep the advisor out of the app.
      logger('Login', 'gesture lock not offered', error)
      toMainTab()
    }
  }
  return { gestureSetup, welcome }
}

type Welcome = (user: User) => Promise<void>

/**
 * Not awaited by its callers, so a slow or failed write doesn't hold up the way into the app.
 */
function remember(key: string) {
  setStorageFlag({ key, autoWithUserId: true, value: true }).catch((error) =>
    logger('Login', `not stored: ${key}`, error),
  )
}

/**
 * Makes no navigation call: entry is signalled through the auth state in the store alone.
 */
function toMainTab() {
  store.dispatch(updateAuth('logined'))
}
