import { type Navigation, pushToScreen } from '@/core/navigation'

export const FUND_RECORD_NOTICE_DETAIL = 'FundRecordNoticeDetail'
export type FundRecordNoticeDetailParams = { noticeId: string }

export function pushToFundRecordNoticeDetailScreen(navigation: Navigation, params: FundRecordNoticeDetailParams) {
  pushToScreen(navigation, FUND_RECORD_NOTICE_DETAIL, params)
}

export const FUND_RECORD_ABS_DETAIL = 'FundRecordAbsDetail'
/** Of a "group", `fundCode` carries the id of one of its notices. */
export type FundRecordAbsDetailParams = { type: 'fund' | 'group'; fundCode: string }

export function pushToFundRecordAbsDetail(navigation: Navigation, params: FundRecordAbsDetailParams) {
  pushToScreen(navigation, FUND_RECORD_ABS_DETAIL, params)
}
