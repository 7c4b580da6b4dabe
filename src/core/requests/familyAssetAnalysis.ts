import { useQuery } from '@tanstack/react-query'
import { ovlRequestWithJson } from '../http/client'
import { QueryKeys } from '../query/queryKeys'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

/** `valuationStatus`: "1" the index is cheap, "2" priced as usual, "3" dear. */
export type IndexValuation = Texts<'valuationIndexCode' | 'valuationStatus'>

export async function requestIndexValuationInfo(): Promise<IndexValuation[]> {
  const info = await requestData<{ peValuationIndexList?: Reply<keyof IndexValuation>[] | null }>(
    '/fund/fundSceneParamApp/indexValuationInfo',
  )
  return (info?.peValuationIndexList ?? []).map((index) => readTexts(index, ['valuationIndexCode', 'valuationStatus']))
}

export const useQueryIndexValuationInfo = () =>
  useQuery({ queryKey: [QueryKeys.IndexValuationInfo], queryFn: requestIndexValuationInfo })

/** The parts of a family account whose products are examined: steady growth and the pursuit of returns. */
export const ProductType = { WJ: '1', JQ: '2' } as const
export type ProductType = (typeof ProductType)[keyof typeof ProductType]

/** The codes of the single funds and of the portfolios. */
type HeldProducts = { productType: ProductType; fundCodeList: string[]; comCodeList: string[] }

/** A product's results over one time, in percent, beside its benchmark's; `fundRank` "12/240" is its place among its like. */
export type PeriodAnalysis = Texts<'fundCycle' | 'fundRank'> & Figures<'ratio' | 'baseRatio'>
/** `groupUrl` is a portfolio's web page. */
export type ProductAnalysis = Texts<'fundCode' | 'fundName' | 'groupUrl'> & { periods: PeriodAnalysis[] }
export type ProductIncomeAnalysis = { funds: ProductAnalysis[]; groups: ProductAnalysis[] }

type AnalysisReply = Reply<'fundCode' | 'fundName' | 'groupUrl'> & {
  fundAnalysisList?: Reply<keyof PeriodAnalysis>[] | null
}

export async function requestProductIncomeAnalysis(params: HeldProducts): Promise<ProductIncomeAnalysis | null> {
  const { data } = await ovlRequestWithJson<{
    data?: { fundAnalysisRankList?: AnalysisReply[] | null; combAnalysisRankList?: AnalysisReply[] | null } | null
  }>({ path: '/fundmobile/rest/fund/fundSceneParamApp/queryAssetProductIncomeAnalysis', params })
  if (!data) return null
  return {
    funds: (data.fundAnalysisRankList ?? []).map(toAnalysis),
    groups: (data.combAnalysisRankList ?? []).map(toAnalysis),
  }
}

const toAnalysis = (product: AnalysisReply): ProductAnalysis => ({
  ...readTexts(product, ['fundCode', 'fundName', 'groupUrl']),
  periods: (product.fundAnalysisList ?? []).map((period) => ({
    ...readTexts(period, ['fundCycle', 'fundRank']),
    ...readFigures(period, ['ratio', 'baseRatio']),
  })),
})

export const useQueryProductIncomeAnalysis = (params: HeldProducts) =>
  useQuery({
    queryKey: [QueryKeys.ProductIncomeAnalysis, params],
    queryFn: () => requestProductIncomeAnalysis(params),
  })
