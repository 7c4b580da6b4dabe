import { useQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import { commomRequest } from '../http/fetchClient'
import { QueryKeys } from '../query/queryKeys'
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

type Fund = { fundCode: string }
type Rows<Name extends string> = Reply<Name>[] | null

const fundData = <Data>(operation: string, params: Fund & Record<string, string>) =>
  requestData<Data>(`/fund/fundInfoCommonUsed/${operation}`, params)

const detailTexts = [
  'fundCode',
  'fundName',
  'fullName',
  'fundStatus',
  'fundType',
  'navType',
  'isSell',
  'largeApplyingMax',
  'fundNewestNetValueDate',
  'fundAssetAmountDate',
  'riskLevel',
  'establishmentDate',
  'redeemOpeningDate',
  'fundClosePeriod',
  'predictOpenRedeemDate',
  'investTarget',
  'investField',
  'performanceBenchMark',
  'riskReturncharacter',
] as const
const detailFigures = [
  'fundNewestNetValue',
  'moneyFundSevenDayAnnualProfit',
  'fundDailyUpAndDown',
  'fundStarLevel',
  'fundAssetAmount',
  'issueStartDate',
  'issueEndDate',
] as const

/**
 * A public fund. `fundStatus` "1": it can be subscribed to and does not run yet; `isSell` "1": the app sells it;
 * `largeApplyingMax` is there when large purchases are limited. Returns are in percent, `issueStartDate` and
 * `issueEndDate` in milliseconds. Of a money-market fund the net value is the income for ten thousand shares.
 */
export type FundDetailRecord = Texts<(typeof detailTexts)[number]> &
  Figures<(typeof detailFigures)[number]> & {
    /** Why the fund is recommended, one reason each. */
    reasons: string[]
    newsInfo: Texts<'newTitle' | 'newContent'>
  }

/** Null when the server doesn't know the fund. */
export async function requestFundDetailInfo(params: Fund): Promise<FundDetailRecord | null> {
  const reply = await fundData<
    Reply<(typeof detailTexts)[number] | (typeof detailFigures)[number]> & {
      recommendInfo?: Reply<'newContent'> | null
      newsInfo?: Reply<'newTitle' | 'newContent'> | null
    }
  >('fundDetailInfo', params)
  return (
    reply && {
      ...readTexts(reply, detailTexts),
      ...readFigures(reply, detailFigures),
      reasons: String(reply.recommendInfo?.newContent ?? '')
        .split(/<br\s*\/?>\s*/)
        .filter(Boolean),
      newsInfo: readTexts(reply.newsInfo ?? {}, ['newTitle', 'newContent']),
    }
  )
}

/** 1: open. */
export type FundTradeRule = Figures<'fundApplyStatus' | 'fundRedeemStatus'>

export async function requestFundTradeRule(params: Fund): Promise<FundTradeRule | null> {
  const reply = await fundData<Reply<keyof FundTradeRule>>('fundTradeRule', params)
  return reply && readFigures(reply, ['fundApplyStatus', 'fundRedeemStatus'])
}

/**
 * How a fund and its benchmark have done since the start of a period, day by day: all returns are fractions. The
 * benchmark may be missing.
 */
export type PerformanceChartData = {
  groupList: { subDate: string; increaseRate: number }[]
  baseSpline: { subRatio: number }[]
}

/** A period is one of those of `FundChartPeriods`. */
type FundPeriod = Fund & { dateDuring: string }

export async function requestFundTrajectoryList(params: FundPeriod): Promise<PerformanceChartData> {
  const { fundNetInfo, indexFundNetInfo } = await requestRecord<{
    fundNetInfo?: { fundNetList?: Rows<'subDate' | 'increaseRate'> } | null
    indexFundNetInfo?: { indexFundNetList?: Rows<'subRatio'> } | null
  }>('/fund/fundInfoCommonUsed/fundTrajectoryList', params)
  return {
    groupList: known(fundNetInfo?.fundNetList, 'increaseRate').map((row) => ({
      subDate: String(row.subDate ?? ''),
      increaseRate: row.increaseRate,
    })),
    baseSpline: known(indexFundNetInfo?.indexFundNetList, 'subRatio').map(({ subRatio }) => ({ subRatio })),
  }
}

/** The rows that have the figure: a curve cannot pass through a day without one. */
function known<Name extends string, Key extends Name>(rows: Rows<Name> | undefined, key: Key) {
  return (rows ?? []).flatMap((row) => {
    const figure = readFigure(row[key])
    return figure === null ? [] : [{ ...row, [key]: figure } as Reply<Name> & Record<Key, number>]
  })
}

/**
 * A day in a fund's life; `increaseRate` is a fraction. Of a money-market fund `netValue` is the income for ten thousand
 * shares and `accumulativeValue` the seven-day yield, a fraction.
 */
export type FundNavPoint = Texts<'subDate'> & Figures<'netValue' | 'accumulativeValue' | 'increaseRate'>

const toNavPoint = (row: Reply<keyof FundNavPoint>): FundNavPoint => ({
  ...readTexts(row, ['subDate']),
  ...readFigures(row, ['netValue', 'accumulativeValue', 'increaseRate']),
})

export async function requestMoneyFundNetValueList(params: FundPeriod): Promise<FundNavPoint[]> {
  const reply = await fundData<{ netValueList?: Rows<keyof FundNavPoint> }>('moneyFundNetValueList', params)
  return (reply?.netValueList ?? []).map(toNavPoint)
}

type HistoryPage = Fund & { pageNo: string; pageSize: string }

export const requestOpenFundHistoryNetValueList = (params: HistoryPage) =>
  requestHistory('openFundHistoryNetValueList', params)
export const requestMoneyFundHistoryNetValueList = (params: HistoryPage) =>
  requestHistory('moneyFundHistoryNetValueList', params)

async function requestHistory(operation: string, params: HistoryPage): Promise<Page<FundNavPoint>> {
  const reply = await fundData<{
    fundHistoryNetValueList?: Rows<keyof FundNavPoint>
    fundHistoryNetValueCount?: Figure
  }>(operation, params)
  return toPage({ rows: reply?.fundHistoryNetValueList ?? [], total: reply?.fundHistoryNetValueCount }, toNavPoint)
}

export const useQueryNewestNetValues = (fundCode: string) =>
  useQuery({
    queryKey: [QueryKeys.FundNewestNetValues, fundCode],
    queryFn: async () => (await requestOpenFundHistoryNetValueList({ fundCode, pageNo: '1', pageSize: '5' })).rows,
  })

/** Returns over a period such as "近1年", in percent; `fundRank` is the place among similar funds, as "15/320". */
export type StagePerformanceItem = Texts<'fundCycle' | 'fundRank'> & Figures<'ratio' | 'hsRatio'>

export async function requestFundPerformanceList(params: Fund): Promise<StagePerformanceItem[]> {
  const reply = await fundData<{ performanceList?: Rows<keyof StagePerformanceItem> }>('fundPerformanceList', params)
  return (reply?.performanceList ?? []).map((row) => ({
    ...readTexts(row, ['fundCycle', 'fundRank']),
    ...readFigures(row, ['ratio', 'hsRatio']),
  }))
}

const performanceQuery = (fundCode: string) => ({
  queryKey: [QueryKeys.SingleFundYearRatio, fundCode],
  queryFn: () => requestFundPerformanceList({ fundCode }),
})

export const useQueryFundPerformance = (fundCode: string) => useQuery(performanceQuery(fundCode))

/** In percent; null for a fund that has run for less than a year. */
export const useQuerySingleFundYearRatio = (fundCode: string, enabled = true) =>
  useQuery({
    ...performanceQuery(fundCode),
    select: (stages) => stages.find(({ fundCycle }) => fundCycle === '近1年')?.ratio ?? null,
    enabled,
  })

/** Returns within a calendar year, as fractions. */
export type FundAnnualIncrease = Texts<'fundTimeInterval'> & Figures<'fundIncrease' | 'hs300FundIncrease'>

export async function requestFundAnnualIncrease(params: Fund): Promise<FundAnnualIncrease[]> {
  const reply = await fundData<{ annualIncreaseList?: Rows<keyof FundAnnualIncrease> }>('fundAnnualIncrease', params)
  return (reply?.annualIncreaseList ?? []).map((row) => ({
    ...readTexts(row, ['fundTimeInterval']),
    ...readFigures(row, ['fundIncrease', 'hs300FundIncrease']),
  }))
}

export const useQueryFundAnnualIncrease = (fundCode: string) =>
  useQuery({
    queryKey: [QueryKeys.FundAnnualIncrease, fundCode],
    queryFn: () => requestFundAnnualIncrease({ fundCode }),
  })

const managerTexts = [
  'fundFundmanager',
  'tenureStartDate',
  'fundManagerIntroduce',
  'personalCode',
  'fundManagerHeadImg',
] as const

/** Somebody who runs the fund now; the return since then is in percent, the portrait a PNG picture in Base64. */
export type FundManager = Texts<(typeof managerTexts)[number]> & Figures<'fundfundmanagerperiodreturn'>
/** `tenureEndDate` is empty while somebody is in office. */
export type FundManagerTenure = Texts<'preManagerName' | 'tenureStartDate' | 'tenureEndDate'>

export async function requestFundManagerInfo(
  params: Fund,
): Promise<{ incumbentManagerList: FundManager[]; managerList: FundManagerTenure[] }> {
  const reply = await fundData<{
    incumbentManagerList?: Rows<keyof FundManager>
    managerList?: Rows<keyof FundManagerTenure>
  }>('fundManagerInfo', params)
  return {
    incumbentManagerList: (reply?.incumbentManagerList ?? []).map((row) => ({
      ...readTexts(row, managerTexts),
      ...readFigures(row, ['fundfundmanagerperiodreturn']),
    })),
    managerList: (reply?.managerList ?? []).map((row) =>
      readTexts(row, ['preManagerName', 'tenureStartDate', 'tenureEndDate']),
    ),
  }
}

/** Market values are in 万 yuan, shares of the fund's net assets in percent. */
export type FundAssetRow = Texts<'industryType'> & Figures<'prtValue' | 'prtToNav'>
export type FundIndustryRow = Texts<'industryName'> & Figures<'industryValue' | 'industryPercentToNav'>

/** What the fund's money is in, by kind and by industry; either may be missing. */
export type FundAssetInfo = {
  assetDist: { assertDate: string; assetList: FundAssetRow[] } | null
  industryConf: { industryDate: string; industryList: FundIndustryRow[] } | null
}

export async function requestFundAssetInfo(params: Fund): Promise<FundAssetInfo> {
  const { assetDist, industryConf } = await requestRecord<{
    assetDist?: { assertDate?: Figure; assetList?: Rows<keyof FundAssetRow> } | null
    industryConf?: { industryDate?: Figure; industryList?: Rows<keyof FundIndustryRow> } | null
  }>('/fund/fundInfoCommonUsed/fundAssetInfo', params)
  return {
    assetDist: assetDist
      ? {
          assertDate: String(assetDist.assertDate ?? ''),
          assetList: (assetDist.assetList ?? []).map((row) => ({
            ...readTexts(row, ['industryType']),
            ...readFigures(row, ['prtValue', 'prtToNav']),
          })),
        }
      : null,
    industryConf: industryConf
      ? {
          industryDate: String(industryConf.industryDate ?? ''),
          industryList: (industryConf.industryList ?? []).map((row) => ({
            ...readTexts(row, ['industryName']),
            ...readFigures(row, ['industryValue', 'industryPercentToNav']),
          })),
        }
      : null,
  }
}

/** Changes of price and shares of the fund's net assets, in percent. */
export type FundStock = Texts<'stockName' | 'stockCode'> & Figures<'riseFall' | 'stockPercentToNav'>
export type FundBond = Texts<'bondName' | 'bondCode'> & Figures<'bondPercentToNav'>

/** The ten largest holdings of each kind, as last reported. */
export type FundStockBondInfo = { stockDate: string; stockList: FundStock[]; bondDate: string; bondList: FundBond[] }

export async function requestFundStockBondInfo(params: Fund): Promise<FundStockBondInfo> {
  const { stockInfo, bondInfo } = await requestRecord<{
    stockInfo?: { stockDate?: Figure; stockList?: Rows<keyof FundStock> } | null
    bondInfo?: { bondDate?: Figure; bondList?: Rows<keyof FundBond> } | null
  }>('/fund/fundInfoCommonUsed/fundStockBondInfo', params)
  return {
    stockDate: String(stockInfo?.stockDate ?? ''),
    stockList: (stockInfo?.stockList ?? []).map((row) => ({
      ...readTexts(row, ['stockName', 'stockCode']),
      ...readFigures(row, ['riseFall', 'stockPercentToNav']),
    })),
    bondDate: String(bondInfo?.bondDate ?? ''),
    bondList: (bondInfo?.bondList ?? []).map((row) => ({
      ...readTexts(row, ['bondName', 'bondCode']),
      ...readFigures(row, ['bondPercentToNav']),
    })),
  }
}

/** `infoPublDate` is a date and a time. */
export type FundAbstract = Texts<'infoTitle' | 'infoPublDate' | 'content'>

/** The summary of a fund, or ("group") one of a portfolio's notices. */
export async function requestFundAbstractDetail(
  ...[kind, params]: [kind: 'group', params: { noticeId: string }] | [kind: 'fund', params: Fund]
): Promise<FundAbstract | null> {
  const operation = kind === 'group' ? 'findNoticeDetail' : 'findOutlineInfo'
  const reply = await requestData<Reply<keyof FundAbstract>>(`/fund/jy/notice/${operation}`, params)
  return reply && readTexts(reply, ['infoTitle', 'infoPublDate', 'content'])
}

/** Where the partner analyses the fund; nothing when the reply names no page. */
export async function requestPublicAnalysisIndex(params: { productCode: string }): Promise<string> {
  const { data } = await commomRequest<{ data?: { publicAnalysisUrl?: string | null } | null }>({
    path: '/vq/healthClinic/getPublicAnalysisIndex',
    params,
  })
  return data?.publicAnalysisUrl ?? ''
}
