import { useEffect, useEffectEvent, useState } from 'react'
import { useLatest } from '@/core/latest'
import {
  type AdvisoryView,
  type CustomerAssetConf,
  type CustomerInfo,
  type CustomerTransInfo,
  type InvestPlanRoot,
  requestAssetConf,
  requestCustomerInfo,
  requestCustomerInvestPlans,
  requestCustomerTransInfo,
} from '@/core/requests/customerDetail'
import type { StatefulType } from '@/core/statefulType'
import { appAtRest } from '@/platform/afterInteractions'
import { logger } from '@/platform/logger'
import { useAccessRecords } from './useAccessRecords'

/** Whom the screen shows, as every request about the friend wants it. */
export type Friend = { userId: string; idCardNo: string; isOfflineOnly: boolean; view: AdvisoryView }

type Loaded = { customerInfo: CustomerInfo; customerTransInfo: CustomerTransInfo }

export function useCustomerDetail(friend: Friend) {
  const { userId, idCardNo, isOfflineOnly, view } = friend
  const [type, setType] = useState<StatefulType>('loading')
  const [errorText, setErrorText] = useState<string>()
  const [loaded, setLoaded] = useState<Loaded | null>(null)
  const [investPlanRoot, setInvestPlanRoot] = useState<InvestPlanRoot | null>(null)
  const [assetConf, setAssetConf] = useState<CustomerAssetConf | null>(null)
  const { requestFirstPage, showPage, ...accessRecords } = useAccessRecords(friend)
  const startRequest = useLatest()

  const load = async () => {
    const isLatest = startRequest()
    const common = { CUSTOMER_IDCARD_NO: idCardNo, TOUGU_CUSTOMER_VIEW: view }
    try {
      const [customerInfo, customerTransInfo, firstPage] = await Promise.all([
        requestCustomerInfo({ USER_ID: userId, ...common }),
        requestCustomerTransInfo({ userId, ...common }),
        requestFirstPage(),
      ])
      await appAtRest()
      if (!isLatest()) return
      setLoaded({ customerInfo, customerTransInfo })
      showPage(firstPage)
      setType('content')
    } catch (error) {
      if (!isLatest()) return
      setErrorText((error as Error).message)
      setType('error')
    }

    // The screen does without these.
    requestCustomerInvestPlans({ custUserId: userId, planStatus: 'now', ...common })
      .then(setInvestPlanRoot)
      .catch((error) => logger('CustomerDetail', 'no plans', error))
    if (isOfflineOnly) return
    requestAssetConf({ customerUserId: userId })
      .then(setAssetConf)
      .catch((error) => logger('CustomerDetail', 'no asset configuration', error))
  }
  const start = useEffectEvent(load)
  useEffect(() => void start(), [])

  return { type, errorText, load, ...loaded, investPlanRoot, assetConf, accessRecords }
}
