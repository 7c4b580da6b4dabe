import { useEffect } from 'react'
import type { Navigation } from '@/core/navigation'
import { requestTPNSSaveToken } from '@/core/requests/account'
import { useLogin } from '@/core/store/hooks'
import { addPushClickListener, nativeGetPushClick, nativeGetPushToken } from '@/platform/host'
import { logger } from '@/platform/logger'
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

export function usePushTokenSaver() {
  const { isLogin, userId } = useLogin()
  useEffect(() => {
    if (isLogin && userId) savePushToken().catch((error) => logger('Push', 'token not saved', error))
  }, [isLogin, userId])
}

async function savePushToken() {
  const { token } = await nativeGetPushToken()
  await requestTPNSSaveToken({ token })
}
