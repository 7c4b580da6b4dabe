/*
 * Shows a single notice of a fund. The notice id from the route serves both as the id for
 * PaperScaffold and as the parameter of the request that it is given to run.
 */
import type { ScreenProps } from '@/core/navigation'
import { requestFundNoticeDateil } from '@/core/requests/fundArchives'
import { FUND_RECORD_NOTICE_DETAIL, type FundRecordNoticeDetailParams } from './fundRecordRoutes'
import { PaperScaffold } from './PaperScaffold'

function FundRecordNoticeDetailScreen({ route }: ScreenProps<FundRecordNoticeDetailParams>) {
  const { noticeId } = route.params
  return <PaperScaffold title="公告详情" id={noticeId} request={() => requestFundNoticeDateil({ noticeId })} />
}

export const STACK_CONFIG = { name: FUND_RECORD_NOTICE_DETAIL, component: FundRecordNoticeDetailScreen }
