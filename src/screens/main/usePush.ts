import { useEffect } from 'react'
import type { Navigation } from '@/core/navigation'
import { requestTPNSSaveToken } from '@/core/requests/account'
import { addPushClickListener, nativeGetPushClick, nativeGetPushToken } from '@/platform/host'
import { logger } from '@/platform/logger'
import { useUntilDone, useVisit } from '@/platform/useVisit'
import { handlePushClick } from './pushClick'

export function usePushHandler(navigation: Navigation) {
  useEffect(() => {
    const subscription = addPushClickListener((payload) => handlePushClick(navigation, payload))
    nativeGetPushClick().then(
      (pending) => pending && handlePushClick(navigation, pending),
      (error) => logger('Push', 'no pending push', error),
    )
    return () => subscription.remove()
  }, [navigation])
}

/** Without the token the advisor gets no push messages. */
export function usePushTokenSaver() {
  useUntilDone(useVisit(), async () => requestTPNSSaveToken(await nativeGetPushToken()))
}
