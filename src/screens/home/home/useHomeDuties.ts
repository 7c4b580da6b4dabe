import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { useLogin } from '@/core/store/hooks'
import { refreshAccoountModuleRole, refreshComplianceStatus } from '@/core/store/refresh'
import { logger } from '@/platform/logger'

/** What the app keeps fresh about the signed-in advisor, whichever screen needs it. */
export function useHomeDuties() {
  const { isLogin, userId } = useLogin()
  useFocusEffect(
    useCallback(() => {
      void refreshComplianceStatus({ userId })
    }, [userId]),
  )
  useEffect(() => {
    if (!isLogin) return
    const timer = setTimeout(() => {
      refreshAccoountModuleRole().catch((error) => logger('Home', 'module roles not refreshed', error))
    }, 1000)
    return () => clearTimeout(timer)
  }, [isLogin])
}
