import { useState } from 'react'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import {
  type AdvisoryView,
  requestAssetConf,
  requestCustomerInfo,
  requestCustomerInvestPlans,
  requestCustomerTransInfo,
} from '@/core/requests/customerDetail'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { useVisit } from '@/platform/useVisit'

/** The friend's ids and flags, which every request on the screen needs. */
export type Friend = { userId: string; idCardNo: string; isOfflineOnly: boolean; view: AdvisoryView }

/** `showsPlans` is false where the screen has no card for the friend's plans: nobody misses them there. */
export function useCustomerDetail({ userId, idCardNo, isOfflineOnly, view }: Friend, showsPlans: boolean) {
  const common = { CUSTOMER_IDCARD_NO: idCardNo, TOUGU_CUSTOMER_VIEW: view }
  const friend = useLoad(async () => {
    const [customerInfo, customerTransInfo] = await Promise.all([
      requestCustomerInfo({ USER_ID: userId, ...common }),
      requestCustomerTransInfo({ userId, ...common }),
    ])
    await appAtRest()
    return { customerInfo, customerTransInfo }
  })
  // A remark may have been sent before this screen was opened, and the reply above may still have the old one.
  const [savedRemark, setSavedRemark] = useState<string>()
  useAppEvent(AppEvents.OnRemarkSaved, (saved) => {
    if (saved.userId === userId) setSavedRemark(saved.remark)
  })
  // The screen also works without these.
  const plans = useLoad(() => requestCustomerInvestPlans({ custUserId: userId, planStatus: 'now', ...common }))
  const assetConf = useLoad(() => requestAssetConf({ customerUserId: userId }), isOfflineOnly ? null : userId, {
    keepsLast: true,
    visit: useVisit(),
  })

  const load = () => {
    void friend.load()
    void plans.refresh()
    if (!isOfflineOnly) void assetConf.refresh()
  }
  const { customerInfo, customerTransInfo } = friend.data ?? {}
  return {
    customerInfo: customerInfo && { ...customerInfo, remark: savedRemark ?? customerInfo.remark },
    customerTransInfo,
    type: friend.type,
    error: friend.error,
    load,
    investPlanRoot: plans.data,
    assetConf: assetConf.data,
    /** The parts that failed to load. */
    failedParts: (showsPlans ? [plans, assetConf] : [plans]).filter((part) => part.type === 'error'),
  }
}
