import { pushTo } from '@/core/navigation'

export const FUND_RECORD_NOTICE_DETAIL = 'FundRecordNoticeDetail'
export type FundRecordNoticeDetailParams = { noticeId: string }

export const pushToFundRecordNoticeDetailScreen = pushTo<FundRecordNoticeDetailParams>(FUND_RECORD_NOTICE_DETAIL)

export const FUND_RECORD_ABS_DETAIL = 'FundRecordAbsDetail'
/** Of a "group", `fundCode` carries the id of one of its notices. */
export type FundRecordAbsDetailParams = { type: 'fund' | 'group'; fundCode: string }

export const pushToFundRecordAbsDetail = pushTo<FundRecordAbsDetailParams>(FUND_RECORD_ABS_DETAIL)
