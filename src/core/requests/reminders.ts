import { type Fields, figure, list, optional, paged, record, requestData, showTime, text } from './requestData'

/** The kinds of reminders of private funds. */
export type BusCodeType =
  | `WD_${'PRODUCT_MATURITY' | 'PRODUCT_MATURITY_NOTICE' | 'DIVIDEND_NOTICE'}`
  | `PERIOD_${'NOTICE' | 'END'}`
  | `SM_${'ACCRUAL' | 'REDEMPTION'}`
  | `REDEEM_APPLY${'' | '_SUCCESS' | '_FAIL'}`
  | 'CANCEL_APPLY'
  | `CONFIRM_REDEMPTION${'' | '_FAIL'}`

const toReminder = (row: Fields) => ({
  id: text(row.id),
  title: text(row.title),
  content: text(row.content),
  /** A `BusCodeType`, or the kind of another reminder. */
  bustype: text(row.bustype),
  isRead: row.is_read !== 0,
  pushTime: showTime(row.pushTime, 'yyyy-MM-dd'),
})
export type RemindItem = ReturnType<typeof toReminder>

export const requestAssistantList = async (params: { page: string; rows: string }) =>
  paged(toReminder)(await requestData('/wd/recommnd/queryRemindList', params))

/** Marks one reminder as read. */
export const updateReadState = (remindId: string) => requestData('/wd/recommnd/updateState', { type: '1', remindId })

/** A friend's automatic investment that is about to be paid. */
const readDebit = record({ USER_ID: text, USER_CNAME: text, poName: text, payTypeInfo: text, tradeAmount: figure })
export type DebitRemindFriend = ReturnType<typeof readDebit>

const readDebits = record({
  curDate: text,
  payDate: text,
  /** A report without its list has failed. */
  data: optional(list(readDebit)),
})
export type DebitRemindDetail = ReturnType<typeof readDebits>

export const requestRemindAssistantDetail = async (params: { payDate: string }) =>
  optional(readDebits)(await requestData('/wd/recommnd/queryInvestBeforeTradeDetial', params))

const readHolding = record({
  clientName: text,
  productName: text,
  productId: text,
  dividendRecordDateStr: text,
  dividendType: text,
  actualShare: figure,
  dividendsShare: figure,
  dividendAmount: figure,
})

/** The reminder's code decides which members are filled in. */
const readPrivateReminder = record({
  siMuCunXuTitle: text,
  pushTime: text,
  clearDate: text,
  clientName: text,
  productName: text,
  confirmDate: text,
  periodLockUpEndDate: text,
  dividendRecordDate: text,
  applyDateStr: text,
  auditTimeStr: text,
  auditResult: text,
  comment: text,
  netValue: text,
  netvalueDateStr: text,
  confirmAmount: figure,
  actualShare: figure,
  adjustShare: figure,
  applyShare: figure,
  redemptionShare: figure,
  redemptionAmount: figure,
})
const toPrivateReminder = (reminder: { list?: object[] | null }) => ({
  ...readPrivateReminder(reminder),
  /** Filled in for a maturity or a dividend. */
  holding: readHolding(reminder.list?.[0]),
})
export type PrivateRemindDetail = ReturnType<typeof toPrivateReminder>

export const requestPriRemindAssistantDetail = async (params: { busCode: string; remindId: string }) =>
  optional(toPrivateReminder)(await requestData('/wd/recommnd/queryPriFundNoticeDetail', params))
