import { useEffect, useEffectEvent } from 'react'
import type { Navigation } from '@/core/navigation'
import { isSigningNeeded, requestIsNeedSignAgreeMap } from '@/core/requests/agreements'
import { useLogin } from '@/core/store/hooks'
import { refreshAccoountModuleRole, refreshComplianceStatus } from '@/core/store/refresh'
import { updateMainPopup } from '@/core/store/slices/mainPopup'
import { store } from '@/core/store/store'
import { sensorsLogin, sensorsRegisterSuperProperties } from '@/platform/analytics'
import { logger } from '@/platform/logger'
import { settings } from '@/platform/settings'
import { useEachVisit, useUntilDone } from '@/platform/useVisit'
import { nativeRegisterWeChat } from '@/platform/wechat'
import {
  IsAlreadySignOnLineAgreement,
  PushToOnlineAgreementFromPage,
  pushOnlineAgreementScreen,
} from '@/screens/signin/agreement/onlineAgreementRoute'
import { initSensorsFocusPopup } from '@/web/focusPopup'
import { handleClipBoard } from './handleClipBoard'

/** Work that the app does by itself once an advisor is signed in. */
export function useHomeDuties(navigation: Navigation, visit: number) {
  const { userId, userInfo } = useLogin()

  useEffect(() => initSensorsFocusPopup(navigation), [navigation])
  const introduce = useEffectEvent(() => {
    sensorsLogin(userInfo?.promoCode ?? '')
    sensorsRegisterSuperProperties({ is_login: '是' })
    const { appId, universalLink } = settings.weChat
    nativeRegisterWeChat({ appId, universalLink }).catch(report('WeChat not registered'))
  })
  useEffect(() => introduce(), [])

  useEachVisit(visit, () => {
    void refreshComplianceStatus({ userId })
    refreshAccoountModuleRole().catch(report('module roles not refreshed'))
    handleClipBoard(navigation).catch(report('clipboard not read'))
  })
  useUntilDone(visit, () => checkIsNeedSignAgreement(navigation, userId))
}

const report = (trouble: string) => (error: unknown) => logger('Home', trouble, error)

/** For advisors who were still signed in at the start; the sign-in asks the others. The tabs' popups wait for it. */
async function checkIsNeedSignAgreement(navigation: Navigation, userId: string) {
  if (IsAlreadySignOnLineAgreement.current) return
  const needSignAgree = await requestIsNeedSignAgreeMap()
  if (store.getState().userId !== userId) return
  if (isSigningNeeded(needSignAgree)) {
    pushOnlineAgreementScreen(navigation, { needSignAgree, formPage: PushToOnlineAgreementFromPage.FormMainTab })
  } else {
    store.dispatch(updateMainPopup(userId, { signPassed: true }))
  }
}
