import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Fields, figure, list, optional, record, requestData, requestRecord, text } from './requestData'

const MINUTE = 60_000

/** The money-market funds behind the cash wallet. */
const readTillFunds = record({
  /** The recommended one. */
  firstData: optional(record({ fundCode: text, moneyFundSevenDayAnnualProfit: figure, fundNewestNetValue: figure })),
  showList: list(record({ fundName: text, fundCode: text })),
})
export type TillNetValueList = ReturnType<typeof readTillFunds>

export const requestFundTillNetValueList = async () =>
  readTillFunds(await requestRecord('/fund/fundInfoCommonUsed/fundTillNetValueList'))

export const useQueryFundTillNetValueList = ({ staleTime = 60 * MINUTE } = {}) =>
  useQuery({ queryKey: [QueryKeys.FundTillNetValueList], queryFn: requestFundTillNetValueList, staleTime })

/** Money that went into the wallet or out of it. */
const readTransfer = record({
  /** "1" in, "2" out, "3" something else. */
  RECORD_TYPE: text,
  PURCHASE_REDEMPTION_TYPE: text,
  PURCHASE_REDEMPTION_FUND_NAME: text,
  /** The name of a present. */
  GRANT_TYPE: text,
  TRADE_FUND_NAME: text,
  ACCEPT_DATE: text,
  ACCEPT_TIME: text,
  CONFIRM_FLAG: text,
  RETURN_CODE: text,
  PAY_STATUS: text,
  CONFIRM_AMOUNT: figure,
  APPLY_SHARE: figure,
})
export type WalletTradeRecord = ReturnType<typeof toTransfer>

const toTransfer = (row: Fields) => ({
  ...readTransfer(row),
  /** Presents bear a mark; other transfers have nothing there, 0 or false. */
  isPromotion: !['', '0', 'false'].includes(text(row.PROMOTION)),
})

type WalletRecordsParams = {
  /** One of the wallet's funds, or empty for all. */
  FUND_CODE: string
  START_DATE: string
  END_DATE: string
  /** "0" all, "1" in, "2" out. */
  queryType: string
  beforeMonthNum: string
  request_num: string
  request_pageno: string
  userId: string
}

export async function requestWalletTradeRecord(params: WalletRecordsParams) {
  const path = '/wd/tradeRecord/fundSmartWalletApplyTradeHistory'
  return list(toTransfer)((await requestData<{ dataList?: unknown[] | null }>(path, params))?.dataList)
}

export const useQueryWalletTradeRecord = (params: WalletRecordsParams) =>
  useQuery({
    queryKey: [QueryKeys.WalletTradeRecord, params],
    queryFn: () => requestWalletTradeRecord(params),
    select: (rows) => ({ total: rows.length, rows }),
    staleTime: 2 * MINUTE,
  })
