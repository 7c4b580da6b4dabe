/*
 * Requests trade histories of portfolios and single funds, plus the orders and income of the
 * e-wallet and Trivane. Each request awaits a reply and passes it through a reader built from
 * `record`, and `list` or `paged` applies a row reader to many rows. The exported order type is
 * derived from its reader, so a field added there also reaches the callers' types. Single-fund
 * trades also have a query hook that caches them.
 */
import { useQuery } from '@tanstack/react-query'
import type { DateInput } from '@/platform/dates'
import { NETWORK_BUSYNESS } from '../http/errors'
import { QueryKeys } from '../query/queryKeys'
import { figure, list, paged, record, requestData, requestRecord, text } from './requestData'

// Portfolios

const readGroupName = record({ groupName: text, groupCode: text })
export const requestGroupNameList = async () =>
  list(readGroupName)(await requestData('/wd/tradeRecord/getGroupNameList'))

const readPortfolioTrade = record({
  orderNo: text,
  groupCode: text,
  groupName: text,
  orderTime: text,
  amount: text,
  stateDesc: text,
})

export const requestGroupRecord = async (params: {
  businCode: string
  state: string
  /** Empty for all. */
  groupCode: string
  startDate: string
  endDate: string
  userId: string
}) => list(readPortfolioTrade)(await requestData('/wd/tradeRecord/groupRecord/list', params))

// Single funds

const readFundTrade = record({
  fundCode: text,
  fundName: text,
  orderTime: text,
  /** With its unit. */
  amount: text,
  stateDesc: text,
})
const readFundTrades = record({ list: list(readFundTrade) })
type FundTradeRecordParams = { businessCode: string; state: string; userId: string }

/**
 * `total` is the number of rows in this one reply, not a figure from the server: three rows give
 * `{ total: 3, rows }`. The rows are renamed on destructuring so that they don't shadow the
 * imported `list`.
 */
export async function requestFundTradeRecordList(params: FundTradeRecordParams) {
  const { list: rows } = readFundTrades(await requestData('/wd/tradeRecord/fundRecord/list', params))
  return { total: rows.length, rows }
}

/**
 * The whole parameter object is part of the key, so another state, business code or user gets its
 * own cache entry. An entry counts as fresh for 120,000 ms, which is two minutes.
 */
export const useQueryFundTradeRecordList = (params: FundTradeRecordParams) =>
  useQuery({
    queryKey: [QueryKeys.FundTradeRecordList, params],
    queryFn: () => requestFundTradeRecordList(params),
    staleTime: 120_000,
  })

// The e-wallet and Trivane

/** The e-wallet's income of a day. */
const readIncome = record({ latestDate: text, previousProfit: text })

export const requestEarningList = async (params: { userId: string }) =>
  paged(readIncome)(await requestRecord('/fund/wdCustomer/getProfits', params))

const readOrder = record({
  titleDesc: text,
  payStatus: text,
  confirmStatus: text,
  fundOrderCode: text,
  tradeAmount: figure,
  tradeShare: figure,
  orderCreatedOn: (sent: DateInput) => sent,
})
export type WalletOrder = ReturnType<typeof readOrder>

/** The wallet's orders of one direction; a reply without that direction has failed. */
export async function requestTransferList(
  direction: 'IN' | 'OUT' | 'OTHER',
  params: { page: string; rows: string; userId: string },
): Promise<WalletOrder[]> {
  type Orders = { [name in typeof direction]?: { rows?: unknown[] | null } | null }
  // The direction isn't sent. The reply can hold several directions, and this picks one: with
  // 'IN', only the orders under `IN` are read.
  const orders = (await requestRecord<Orders>('/fund/wdCustomer/getWalletOrders', params))[direction]
  // Only a missing or null direction fails here. One that is present with null `rows` passes on to
  // `list`.
  if (!orders) throw new Error(NETWORK_BUSYNESS)
  return list(readOrder)(orders.rows)
}

const readTrivaneOrder = record({
  combCode: text,
  combName: text,
  fundBusinName: text,
  confirmDate: text,
  applySum: figure,
})

export const requestTrivaneOrders = async (params: {
  /** "1" under way, "2" finished. */
  state: '1' | '2'
  subAccountCode: 'CASH_ACCOUNT'
  userId: string
}) => list(readTrivaneOrder)(await requestRecord('/fund/wdCustomer/getTradeRecordListNew', params))
