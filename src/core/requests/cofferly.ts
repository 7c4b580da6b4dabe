import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

/** Money-market funds behind the cash wallet; the first is the one that is recommended. */
export type TillNetValueList = {
  firstData: (Texts<'fundCode'> & Figures<'moneyFundSevenDayAnnualProfit' | 'fundNewestNetValue'>) | null
  showList: Texts<'fundName' | 'fundCode'>[]
}

const MINUTE = 60_000

export async function requestFundTillNetValueList(): Promise<TillNetValueList> {
  const { firstData, showList } = await requestRecord<{
    firstData?: Reply<'fundCode' | 'moneyFundSevenDayAnnualProfit' | 'fundNewestNetValue'> | null
    showList?: Reply<'fundName' | 'fundCode'>[] | null
  }>('/fund/fundInfoCommonUsed/fundTillNetValueList')
  return {
    firstData: firstData
      ? {
          ...readTexts(firstData, ['fundCode']),
          ...readFigures(firstData, ['moneyFundSevenDayAnnualProfit', 'fundNewestNetValue']),
        }
      : null,
    showList: (showList ?? []).map((fund) => readTexts(fund, ['fundName', 'fundCode'])),
  }
}

export const useQueryFundTillNetValueList = ({ staleTime = 60 * MINUTE } = {}) =>
  useQuery({ queryKey: [QueryKeys.FundTillNetValueList], queryFn: requestFundTillNetValueList, staleTime })

const recordTexts = [
  'RECORD_TYPE',
  'PURCHASE_REDEMPTION_TYPE',
  'PURCHASE_REDEMPTION_FUND_NAME',
  'GRANT_TYPE',
  'TRADE_FUND_NAME',
  'ACCEPT_DATE',
  'ACCEPT_TIME',
  'CONFIRM_FLAG',
  'RETURN_CODE',
  'PAY_STATUS',
] as const
/** Money that went into the wallet (`RECORD_TYPE` "1"), out of it ("2"), or something else ("3"). */
export type WalletTradeRecord = Texts<(typeof recordTexts)[number]> &
  Figures<'CONFIRM_AMOUNT' | 'APPLY_SHARE'> & {
    /** A present, with its name in `GRANT_TYPE`. */
    isPromotion: boolean
  }

/** What is not marked comes with nothing, 0 or false. */
const isMarked = (mark: unknown) => !['', '0', 'false'].includes(String(mark ?? ''))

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

export async function requestWalletTradeRecord(params: WalletRecordsParams): Promise<WalletTradeRecord[]> {
  const reply = await requestData<{
    dataList?: (Reply<keyof WalletTradeRecord> & { PROMOTION?: string | number | boolean | null })[] | null
  }>('/wd/tradeRecord/fundSmartWalletApplyTradeHistory', params)
  return (reply?.dataList ?? []).map((row) => ({
    ...readTexts(row, recordTexts),
    ...readFigures(row, ['CONFIRM_AMOUNT', 'APPLY_SHARE']),
    isPromotion: isMarked(row.PROMOTION),
  }))
}

export const useQueryWalletTradeRecord = (params: WalletRecordsParams) =>
  useQuery({
    queryKey: [QueryKeys.WalletTradeRecord, params],
    queryFn: () => requestWalletTradeRecord(params),
    select: (rows) => ({ total: rows.length, rows }),
    staleTime: 2 * MINUTE,
  })
