import { useQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import { commomRequest } from '../http/fetchClient'
import { QueryKeys } from '../query/queryKeys'
import { figure, list, optional, paged, record, requestData, requestRecord, text } from './requestData'

type Fund = { fundCode: string }

const fundData = <Data>(operation: string, params: Fund & Record<string, string>) =>
  requestData<Data>(`/fund/fundInfoCommonUsed/${operation}`, params)

/** A public fund. */
const readFund = record({
  fundCode: text,
  fundName: text,
  fullName: text,
  /** "1": it can be subscribed to and does not run yet. */
  fundStatus: text,
  fundType: text,
  navType: text,
  /** "1": the app sells it. */
  isSell: text,
  /** Empty unless large purchases are limited. */
  largeApplyingMax: text,
  fundNewestNetValueDate: text,
  fundAssetAmountDate: text,
  riskLevel: text,
  establishmentDate: text,
  redeemOpeningDate: text,
  fundClosePeriod: text,
  predictOpenRedeemDate: text,
  investTarget: text,
  investField: text,
  performanceBenchMark: text,
  riskReturncharacter: text,
  /** Of a money-market fund the income for ten thousand shares. */
  fundNewestNetValue: figure,
  /** In percent. */
  moneyFundSevenDayAnnualProfit: figure,
  /** In percent. */
  fundDailyUpAndDown: figure,
  fundStarLevel: figure,
  fundAssetAmount: figure,
  /** In milliseconds, like the end. */
  issueStartDate: figure,
  issueEndDate: figure,
  newsInfo: record({ newTitle: text, newContent: text }),
})
const toFund = (reply: { recommendInfo?: { newContent?: Figure } | null }) => ({
  ...readFund(reply),
  /** The reasons for which the fund is recommended. */
  reasons: text(reply.recommendInfo?.newContent)
    .split(/<br\s*\/?>\s*/)
    .filter(Boolean),
})
export type FundDetailRecord = ReturnType<typeof toFund>

/** Null when the server doesn't know the fund. */
export const requestFundDetailInfo = async (params: Fund) => optional(toFund)(await fundData('fundDetailInfo', params))

/** 1: open. */
const readTradeRule = record({ fundApplyStatus: figure, fundRedeemStatus: figure })
export type FundTradeRule = ReturnType<typeof readTradeRule>

export const requestFundTradeRule = async (params: Fund) =>
  optional(readTradeRule)(await fundData('fundTradeRule', params))

/** Day by day, the returns of a fund and of its benchmark since the start of a period, as fractions. */
const readTrajectory = record({
  fundNetInfo: record({ fundNetList: list(record({ subDate: text, increaseRate: figure })) }),
  /** May be missing. */
  indexFundNetInfo: record({ indexFundNetList: list(record({ subRatio: figure })) }),
})
export type PerformanceChartData = Awaited<ReturnType<typeof requestFundTrajectoryList>>

/** A period is one of those of `FundChartPeriods`. */
type FundPeriod = Fund & { dateDuring: string }

/** Without the days that lack a figure: a curve cannot pass through them. */
export async function requestFundTrajectoryList(params: FundPeriod) {
  const reply = readTrajectory(await requestRecord('/fund/fundInfoCommonUsed/fundTrajectoryList', params))
  return {
    groupList: reply.fundNetInfo.fundNetList.flatMap(({ subDate, increaseRate }) =>
      increaseRate === null ? [] : [{ subDate, increaseRate }],
    ),
    baseSpline: reply.indexFundNetInfo.indexFundNetList.flatMap(({ subRatio }) =>
      subRatio === null ? [] : [{ subRatio }],
    ),
  }
}

/** A fund's values on one day. */
const readNavPoint = record({
  subDate: text,
  /** Of a money-market fund the income for ten thousand shares. */
  netValue: figure,
  /** Of a money-market fund the seven-day yield, a fraction. */
  accumulativeValue: figure,
  /** A fraction. */
  increaseRate: figure,
})
export type FundNavPoint = ReturnType<typeof readNavPoint>

export const requestMoneyFundNetValueList = async (params: FundPeriod) =>
  record({ netValueList: list(readNavPoint) })(await fundData('moneyFundNetValueList', params)).netValueList

type HistoryPage = Fund & { pageNo: string; pageSize: string }

export const requestOpenFundHistoryNetValueList = (params: HistoryPage) =>
  requestHistory('openFundHistoryNetValueList', params)
export const requestMoneyFundHistoryNetValueList = (params: HistoryPage) =>
  requestHistory('moneyFundHistoryNetValueList', params)

async function requestHistory(operation: string, params: HistoryPage) {
  const reply = await fundData<{ fundHistoryNetValueList?: unknown; fundHistoryNetValueCount?: unknown }>(
    operation,
    params,
  )
  return paged(readNavPoint)({ rows: reply?.fundHistoryNetValueList, total: reply?.fundHistoryNetValueCount })
}

export const useQueryNewestNetValues = (fundCode: string) =>
  useQuery({
    queryKey: [QueryKeys.FundNewestNetValues, fundCode],
    queryFn: async () => (await requestOpenFundHistoryNetValueList({ fundCode, pageNo: '1', pageSize: '5' })).rows,
  })

/** Returns over a period, in percent. */
const readStage = record({
  /** Such as "近1年". */
  fundCycle: text,
  /** The place among similar funds, as "15/320". */
  fundRank: text,
  ratio: figure,
  hsRatio: figure,
})
export type StagePerformanceItem = ReturnType<typeof readStage>

export const requestFundPerformanceList = async (params: Fund) =>
  record({ performanceList: list(readStage) })(await fundData('fundPerformanceList', params)).performanceList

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
const readAnnualIncrease = record({ fundTimeInterval: text, fundIncrease: figure, hs300FundIncrease: figure })
export type FundAnnualIncrease = ReturnType<typeof readAnnualIncrease>

export const requestFundAnnualIncrease = async (params: Fund) =>
  record({ annualIncreaseList: list(readAnnualIncrease) })(await fundData('fundAnnualIncrease', params))
    .annualIncreaseList

export const useQueryFundAnnualIncrease = (fundCode: string) =>
  useQuery({
    queryKey: [QueryKeys.FundAnnualIncrease, fundCode],
    queryFn: () => requestFundAnnualIncrease({ fundCode }),
  })

/** Somebody who runs the fund now. */
const readManager = record({
  fundFundmanager: text,
  tenureStartDate: text,
  fundManagerIntroduce: text,
  personalCode: text,
  /** A PNG picture in Base64. */
  fundManagerHeadImg: text,
  /** The return since the manager began, in percent. */
  fundfundmanagerperiodreturn: figure,
})

const readTenure = record({
  preManagerName: text,
  tenureStartDate: text,
  /** Empty while somebody is in office. */
  tenureEndDate: text,
})
export type FundManagerTenure = ReturnType<typeof readTenure>

const readManagers = record({ incumbentManagerList: list(readManager), managerList: list(readTenure) })

export const requestFundManagerInfo = async (params: Fund) => readManagers(await fundData('fundManagerInfo', params))

// Market values are in 万 yuan, parts of the fund's net assets and changes of price in percent.

const readAsset = record({ industryType: text, prtValue: figure, prtToNav: figure })
export type FundAssetRow = ReturnType<typeof readAsset>
const readIndustry = record({ industryName: text, industryValue: figure, industryPercentToNav: figure })

/** The fund's money by kind and by industry; either may be missing. */
const readAssetInfo = record({
  assetDist: optional(record({ assertDate: text, assetList: list(readAsset) })),
  industryConf: optional(record({ industryDate: text, industryList: list(readIndustry) })),
})

export const requestFundAssetInfo = async (params: Fund) =>
  readAssetInfo(await requestRecord('/fund/fundInfoCommonUsed/fundAssetInfo', params))

const readStock = record({ stockName: text, stockCode: text, riseFall: figure, stockPercentToNav: figure })
const readBond = record({ bondName: text, bondCode: text, bondPercentToNav: figure })

const readHoldings = record({
  stockInfo: record({ stockDate: text, stockList: list(readStock) }),
  bondInfo: record({ bondDate: text, bondList: list(readBond) }),
})

/** The ten largest holdings of each kind, as last reported. */
export async function requestFundStockBondInfo(params: Fund) {
  const reply = readHoldings(await requestRecord('/fund/fundInfoCommonUsed/fundStockBondInfo', params))
  return { ...reply.stockInfo, ...reply.bondInfo }
}

const readAbstract = record({
  infoTitle: text,
  /** A date and a time. */
  infoPublDate: text,
  content: text,
})
export type FundAbstract = ReturnType<typeof readAbstract>

/** The summary of a fund, or ("group") one of a portfolio's notices. */
export async function requestFundAbstractDetail(
  ...[kind, params]: [kind: 'group', params: { noticeId: string }] | [kind: 'fund', params: Fund]
) {
  const operation = kind === 'group' ? 'findNoticeDetail' : 'findOutlineInfo'
  return optional(readAbstract)(await requestData(`/fund/jy/notice/${operation}`, params))
}

/** The partner's page that analyses the fund; nothing when the reply names no page. */
export async function requestPublicAnalysisIndex(params: { productCode: string }): Promise<string> {
  const { data } = await commomRequest<{ data?: { publicAnalysisUrl?: string | null } | null }>({
    path: '/vq/healthClinic/getPublicAnalysisIndex',
    params,
  })
  return data?.publicAnalysisUrl ?? ''
}
