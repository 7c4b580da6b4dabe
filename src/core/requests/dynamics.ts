import { NETWORK_BUSYNESS } from '../http/errors'
import { asSent, count, type Fields, paged, requestData, requestRecord, showTime, text } from './requestData'

/** A trade of a friend. */
const toDynamic = (row: Fields) => ({
  userId: text(row.USER_ID || ''),
  userName: text(row.USER_CNAME),
  symbol: asSent(row.SYMBOL),
  amount: asSent(row.AMOUNT),
  transTypeCode: asSent(row.BUS_TYPE),
  proTypeCode: asSent(row.PRO_TYPE),
  transTypeName: asSent(row.TRANS_TYPE_NAME),
  /** "YYYY-MM-DD". */
  transTime: showTime(row.ORDER_DATE, 'yyyy-MM-dd'),
  groupName: text(row.GROUP_NAME),
  groupCode: text(row.GROUP_CODE),
  /** "0": the bank is still processing the order. */
  payStatus: asSent(row.PAY_STATUS),
})
export type CustomerDynamicItem = ReturnType<typeof toDynamic>

/** `month` as "YYYY-MM", or empty for all. */
export type DynamicParams = { page: string; rows: string; month: string }

export const requestCustomerDynamicList = async (params: DynamicParams) =>
  paged(toDynamic)(await requestData('/wd/dynamic/customerDynamicNewList', params))

/** Here a page without a list has failed: it isn't a month without trades. */
export async function requestDynamicList(params: DynamicParams) {
  const path = '/wd/MiravoHelperController/getJiaoYiDongTaiPage'
  const page = await requestRecord<{ rows?: unknown }>(path, params)
  if (!page.rows) throw new Error(NETWORK_BUSYNESS)
  return paged(toDynamic)(page)
}

export async function requestUnReadCount() {
  const data = await requestData<Fields>('/wd/dynamic/unreadStatistics', { TYPE: '2' })
  return {
    remindUnRead: count(data?.TXZS_UNREAD),
    khdtKqtUnRead: count(data?.KHDT_KQT_UNREAD),
    khdtFundUnRead: count(data?.KHDT_FUND_UNREAD),
    totalUnRead: count(data?.TOTAL_UNREAD),
  }
}
export type UnreadCounts = Awaited<ReturnType<typeof requestUnReadCount>>

/** Type "2" marks every reminder as read. */
export const updateAllMessageState = (params: { type: string }) => requestData('/wd/recommnd/updateState', params)
