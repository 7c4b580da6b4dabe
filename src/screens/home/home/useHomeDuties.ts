import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import type { Navigation } from '@/core/navigation'
import { isSigningNeeded, requestIsNeedSignAgreeMap } from '@/core/requests/agreements'
import { useLogin } from '@/core/store/hooks'
import { refreshAccoountModuleRole, refreshComplianceStatus } from '@/core/store/refresh'
import { updateMainPopup } from '@/core/store/slices/mainPopup'
import { store } from '@/core/store/store'
import { logger } from '@/platform/logger'
import {
  IsAlreadySignOnLineAgreement,
  PushToOnlineAgreementFromPage,
  pushOnlineAgreementScreen,
} from '@/screens/signin/agreement/onlineAgreementRoute'

/** What the app keeps fresh about the signed-in advisor, whichever screen needs it. */
export function useHomeDuties(navigation: Navigation) {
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

  const checkAgreements = useEffectEvent(() => checkIsNeedSignAgreement(navigation, userId))
  useEffect(() => {
    if (IsAlreadySignOnLineAgreement.current) return
    checkAgreements().catch((error) => logger('Home', 'agreements not checked', error))
  }, [])
}

/** Advisors who were signed in already have not been asked by the sign-in. The popups of the main tabs wait for this. */
async function checkIsNeedSignAgreement(navigation: Navigation, userId: string) {
  const needSignAgree = await requestIsNeedSignAgreeMap()
  if (store.getState().userId !== userId) return
  if (isSigningNeeded(needSignAgree)) {
    pushOnlineAgreementScreen(navigation, { needSignAgree, formPage: PushToOnlineAgreementFromPage.FormMainTab })
  } else {
    store.dispatch(updateMainPopup(userId, { signPassed: true }))
  }
}
