import { useQuery } from '@tanstack/react-query'
import type { DateInput } from '@/platform/dates'
import { NETWORK_BUSYNESS } from '../http/errors'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import type { PortfolioTradeRecord } from '../store/slices/tradeRecordById'
import {
  type Figures,
  type Page,
  type Reply,
  readFigures,
  readTexts,
  requestData,
  requestRecord,
  type Texts,
  toPage,
} from './requestData'

// Portfolios

export async function requestGroupNameList(): Promise<Texts<'groupName' | 'groupCode'>[]> {
  type Names = Reply<'groupName' | 'groupCode'>[]
  const names = await requestData<Names>('/wd/tradeRecord/getGroupNameList')
  return (names ?? []).map((name) => readTexts(name, ['groupName', 'groupCode']))
}

const portfolioTexts = ['orderNo', 'groupCode', 'groupName', 'orderTime', 'amount', 'stateDesc'] as const

export async function requestGroupRecord(params: {
  businCode: string
  state: string
  /** Empty for all. */
  groupCode: string
  startDate: string
  endDate: string
  userId: string
}): Promise<PortfolioTradeRecord[]> {
  const rows = await requestData<Reply<keyof PortfolioTradeRecord>[]>('/wd/tradeRecord/groupRecord/list', params)
  return (rows ?? []).map((row) => readTexts(row, portfolioTexts))
}

// Single funds

const fundTexts = ['fundCode', 'fundName', 'orderTime', 'amount', 'stateDesc'] as const
/** `amount` comes with its unit. */
export type FundTradeRecord = Texts<(typeof fundTexts)[number]>
type FundTradeRecordParams = { businessCode: string; state: string; userId: string }

export async function requestFundTradeRecordList(params: FundTradeRecordParams): Promise<Page<FundTradeRecord>> {
  const reply = await requestData<{ list?: Reply<keyof FundTradeRecord>[] | null }>(
    '/wd/tradeRecord/fundRecord/list',
    params,
  )
  const rows = (reply?.list ?? []).map((row) => readTexts(row, fundTexts))
  return { total: rows.length, rows }
}

export const useQueryFundTradeRecordList = (params: FundTradeRecordParams) =>
  useQuery({
    queryKey: [QueryKeys.FundTradeRecordList, params],
    queryFn: () => requestFundTradeRecordList(params),
    staleTime: 120_000,
  })

// The e-wallet and Trivane

/** What the e-wallet earned on a day. */
export type WalletIncome = Texts<'latestDate' | 'previousProfit'>

export async function requestEarningList(params: { userId: string }): Promise<Page<WalletIncome>> {
  const reply = await requestRecord<PagedRows<Reply<keyof WalletIncome>>>('/fund/wdCustomer/getProfits', params)
  return toPage(reply, (row) => readTexts(row, ['latestDate', 'previousProfit']))
}

const orderTexts = ['titleDesc', 'payStatus', 'confirmStatus', 'fundOrderCode'] as const
export type WalletOrder = Texts<(typeof orderTexts)[number]> &
  Figures<'tradeAmount' | 'tradeShare'> & { orderCreatedOn: DateInput }

/** The wallet's orders of one direction; a reply without that direction has failed. */
export async function requestTransferList(
  direction: 'IN' | 'OUT' | 'OTHER',
  params: { page: string; rows: string; userId: string },
): Promise<WalletOrder[]> {
  type Row = Reply<(typeof orderTexts)[number] | 'tradeAmount' | 'tradeShare'> & { orderCreatedOn?: DateInput }
  type Orders = { [name in typeof direction]?: PagedRows<Row> | null }
  const orders = (await requestRecord<Orders>('/fund/wdCustomer/getWalletOrders', params))[direction]
  if (!orders) throw new Error(NETWORK_BUSYNESS)
  return (orders.rows ?? []).map((row) => ({
    ...readTexts(row, orderTexts),
    ...readFigures(row, ['tradeAmount', 'tradeShare']),
    orderCreatedOn: row.orderCreatedOn,
  }))
}

const trivaneTexts = ['combCode', 'combName', 'fundBusinName', 'confirmDate'] as const
export type TrivaneOrder = Texts<(typeof trivaneTexts)[number]> & Figures<'applySum'>

export async function requestTrivaneOrders(params: {
  /** "1" under way, "2" finished. */
  state: '1' | '2'
  subAccountCode: 'CASH_ACCOUNT'
  userId: string
}): Promise<TrivaneOrder[]> {
  const rows = await requestRecord<Reply<keyof TrivaneOrder>[]>('/fund/wdCustomer/getTradeRecordListNew', params)
  return rows.map((row) => ({ ...readTexts(row, trivaneTexts), ...readFigures(row, ['applySum']) }))
}
