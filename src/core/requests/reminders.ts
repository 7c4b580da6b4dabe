import type { PagedRows } from '../query/queryClient'
import {
  type Figures,
  type Page,
  type Reply,
  readFigures,
  readTexts,
  requestData,
  showTime,
  type Texts,
  toPage,
} from './requestData'

/** What a reminder of a private fund is about. */
export type BusCodeType =
  | `WD_${'PRODUCT_MATURITY' | 'PRODUCT_MATURITY_NOTICE' | 'DIVIDEND_NOTICE'}`
  | `PERIOD_${'NOTICE' | 'END'}`
  | `SM_${'ACCRUAL' | 'REDEMPTION'}`
  | `REDEEM_APPLY${'' | '_SUCCESS' | '_FAIL'}`
  | 'CANCEL_APPLY'
  | `CONFIRM_REDEMPTION${'' | '_FAIL'}`

const remindTexts = ['id', 'title', 'content', 'bustype'] as const
/** `pushTime` as "YYYY-MM-DD"; `bustype` names the kind: a `BusCodeType`, or one of other reminders. */
export type RemindItem = Texts<(typeof remindTexts)[number] | 'pushTime'> & { isRead: boolean }

export async function requestAssistantList(params: { page: string; rows: string }): Promise<Page<RemindItem>> {
  type Row = Reply<(typeof remindTexts)[number] | 'is_read' | 'pushTime'>
  return toPage(await requestData<PagedRows<Row>>('/wd/recommnd/queryRemindList', params), (row) => ({
    ...readTexts(row, remindTexts),
    isRead: row.is_read !== 0,
    pushTime: showTime(row.pushTime, 'yyyy-MM-dd'),
  }))
}

/** Marks one reminder as read. */
export const updateReadState = (remindId: string) => requestData('/wd/recommnd/updateState', { type: '1', remindId })

const debitTexts = ['USER_ID', 'USER_CNAME', 'poName', 'payTypeInfo'] as const
/** A friend's automatic investment that is about to be paid. */
export type DebitRemindFriend = Texts<(typeof debitTexts)[number]> & Figures<'tradeAmount'>
/** A report without its list has failed. */
export type DebitRemindDetail = { curDate: string; payDate: string; data: DebitRemindFriend[] | null }

export async function requestRemindAssistantDetail(params: { payDate: string }): Promise<DebitRemindDetail | null> {
  type Report = Reply<'curDate' | 'payDate'> & { data?: Reply<keyof DebitRemindFriend>[] | null }
  const report = await requestData<Report>('/wd/recommnd/queryInvestBeforeTradeDetial', params)
  return (
    report && {
      ...readTexts(report, ['curDate', 'payDate']),
      data:
        report.data?.map((row) => ({ ...readTexts(row, debitTexts), ...readFigures(row, ['tradeAmount']) })) ?? null,
    }
  )
}

const holdingTexts = ['clientName', 'productName', 'productId', 'dividendRecordDateStr', 'dividendType'] as const
const holdingFigures = ['actualShare', 'dividendsShare', 'dividendAmount'] as const
const detailTexts = [
  'siMuCunXuTitle',
  'pushTime',
  'clearDate',
  'clientName',
  'productName',
  'confirmDate',
  'periodLockUpEndDate',
  'dividendRecordDate',
  'applyDateStr',
  'auditTimeStr',
  'auditResult',
  'comment',
  'netValue',
  'netvalueDateStr',
] as const
const detailFigures = [
  'confirmAmount',
  'actualShare',
  'adjustShare',
  'applyShare',
  'redemptionShare',
  'redemptionAmount',
] as const

/** Which members say something depends on the reminder's code. */
export type PrivateRemindDetail = Texts<(typeof detailTexts)[number]> &
  Figures<(typeof detailFigures)[number]> & {
    /** What a maturity or a dividend is about. */
    holding: Texts<(typeof holdingTexts)[number]> & Figures<(typeof holdingFigures)[number]>
  }

type PrivateRemind = { busCode: string; remindId: string }

export async function requestPriRemindAssistantDetail(params: PrivateRemind): Promise<PrivateRemindDetail | null> {
  type Holding = Reply<keyof PrivateRemindDetail['holding']>
  type Detail = Reply<(typeof detailTexts | typeof detailFigures)[number]> & { list?: Holding[] | null }
  const detail = await requestData<Detail>('/wd/recommnd/queryPriFundNoticeDetail', params)
  const holding = detail?.list?.[0] ?? {}
  return (
    detail && {
      ...readTexts(detail, detailTexts),
      ...readFigures(detail, detailFigures),
      holding: { ...readTexts(holding, holdingTexts), ...readFigures(holding, holdingFigures) },
    }
  )
}
