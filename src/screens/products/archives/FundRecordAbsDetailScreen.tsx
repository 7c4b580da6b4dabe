/*
 * Shows the details of a fund's abstract, leaving loading and display to PaperScaffold.
 */
import type { ScreenProps } from '@/core/navigation'
import { requestFundAbstractDetail } from '@/core/requests/funds'
import { FUND_RECORD_ABS_DETAIL, type FundRecordAbsDetailParams } from './fundRecordRoutes'
import { PaperScaffold } from './PaperScaffold'

function FundRecordAbsDetailScreen({ route }: ScreenProps<FundRecordAbsDetailParams>) {
  // For the type "group", fundCode carries a notice id and is sent as noticeId; any other type is
  // requested as a fund.
  const { type, fundCode } = route.params
  const request = () =>
    type === 'group'
      ? requestFundAbstractDetail(type, { noticeId: fundCode })
      : requestFundAbstractDetail('fund', { fundCode })
  return <PaperScaffold title="基金概要详情" id={fundCode} request={request} />
}

export const STACK_CONFIG = { name: FUND_RECORD_ABS_DETAIL, component: FundRecordAbsDetailScreen }
