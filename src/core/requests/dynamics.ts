import { type Figure, readFigure } from '@/platform/money'
import { NETWORK_BUSYNESS } from '../http/errors'
import type { PagedRows } from '../query/queryClient'
import { type Page, requestData, requestRecord, showTime, toPage } from './requestData'

/** A trade of a friend. Codes and the amount stay as the server sends them. */
export type CustomerDynamicItem = {
  userId: string
  userName: string
  symbol?: string | null
  amount?: Figure
  transTypeCode?: string | number | null
  proTypeCode?: string | number | null
  transTypeName?: string | null
  /** "YYYY-MM-DD". */
  transTime: string
  groupName: string
  groupCode: string
  /** "0": the bank is still at it. */
  payStatus?: string | null
}

type DynamicReply = {
  USER_ID?: string | number | null
  USER_CNAME?: string | null
  SYMBOL?: string | null
  AMOUNT?: Figure
  BUS_TYPE?: string | number | null
  PRO_TYPE?: string | number | null
  TRANS_TYPE_NAME?: string | null
  ORDER_DATE?: string | number | null
  GROUP_NAME?: string | null
  GROUP_CODE?: string | null
  PAY_STATUS?: string | null
}

/** `month` as "YYYY-MM", or empty for all. */
export type DynamicParams = { page: string; rows: string; month: string }

const toDynamic = (row: DynamicReply): CustomerDynamicItem => ({
  userId: String(row.USER_ID || ''),
  userName: row.USER_CNAME || '',
  symbol: row.SYMBOL,
  amount: row.AMOUNT,
  transTypeCode: row.BUS_TYPE,
  proTypeCode: row.PRO_TYPE,
  transTypeName: row.TRANS_TYPE_NAME,
  transTime: showTime(row.ORDER_DATE, 'yyyy-MM-dd'),
  groupName: row.GROUP_NAME || '',
  groupCode: row.GROUP_CODE || '',
  payStatus: row.PAY_STATUS,
})

export async function requestCustomerDynamicList(params: DynamicParams): Promise<Page<CustomerDynamicItem>> {
  return toPage(await requestData<PagedRows<DynamicReply>>('/wd/dynamic/customerDynamicNewList', params), toDynamic)
}

/** Here a page without a list has failed: it isn't a month without trades. */
export async function requestDynamicList(params: DynamicParams): Promise<Page<CustomerDynamicItem>> {
  const path = '/wd/MiravoHelperController/getJiaoYiDongTaiPage'
  const page = await requestRecord<PagedRows<DynamicReply>>(path, params)
  if (!page.rows) throw new Error(NETWORK_BUSYNESS)
  return toPage(page, toDynamic)
}

export type UnreadCounts = {
  remindUnRead: number
  khdtKqtUnRead: number
  khdtFundUnRead: number
  totalUnRead: number
}

export async function requestUnReadCount(): Promise<UnreadCounts> {
  type Reply = { TXZS_UNREAD?: Figure; KHDT_KQT_UNREAD?: Figure; KHDT_FUND_UNREAD?: Figure; TOTAL_UNREAD?: Figure }
  const data = await requestData<Reply>('/wd/dynamic/unreadStatistics', { TYPE: '2' })
  return {
    remindUnRead: readFigure(data?.TXZS_UNREAD) ?? 0,
    khdtKqtUnRead: readFigure(data?.KHDT_KQT_UNREAD) ?? 0,
    khdtFundUnRead: readFigure(data?.KHDT_FUND_UNREAD) ?? 0,
    totalUnRead: readFigure(data?.TOTAL_UNREAD) ?? 0,
  }
}

/** Type "2" marks every reminder as read. */
export const updateAllMessageState = (params: { type: string }) => requestData('/wd/recommnd/updateState', params)
