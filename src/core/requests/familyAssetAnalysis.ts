import { useQuery } from '@tanstack/react-query'
import { ovlRequestWithJson } from '../http/client'
import { QueryKeys } from '../query/queryKeys'
import { figure, list, record, requestData, text } from './requestData'

const readValuation = record({
  valuationIndexCode: text,
  /** "1" the index is cheap, "2" priced as usual, "3" dear. */
  valuationStatus: text,
})
export type IndexValuation = ReturnType<typeof readValuation>

export const requestIndexValuationInfo = async () =>
  record({ peValuationIndexList: list(readValuation) })(await requestData('/fund/fundSceneParamApp/indexValuationInfo'))
    .peValuationIndexList

export const useQueryIndexValuationInfo = () =>
  useQuery({ queryKey: [QueryKeys.IndexValuationInfo], queryFn: requestIndexValuationInfo })

/** The parts of a family account whose products are examined: steady growth and the pursuit of returns. */
export const ProductType = { WJ: '1', JQ: '2' } as const
export type ProductType = (typeof ProductType)[keyof typeof ProductType]

/** The codes of the single funds and of the portfolios. */
type HeldProducts = { productType: ProductType; fundCodeList: string[]; comCodeList: string[] }

/** A product's results over one time, in percent. */
const readPeriod = record({
  fundCycle: text,
  /** The place among similar products, as "12/240". */
  fundRank: text,
  ratio: figure,
  /** The benchmark's result. */
  baseRatio: figure,
})
export type PeriodAnalysis = ReturnType<typeof readPeriod>

const readProduct = record({
  fundCode: text,
  fundName: text,
  /** A portfolio's web page. */
  groupUrl: text,
})
const toAnalysis = (product: { fundAnalysisList?: unknown[] | null }) => ({
  ...readProduct(product),
  periods: list(readPeriod)(product.fundAnalysisList),
})
export type ProductAnalysis = ReturnType<typeof toAnalysis>
export type ProductIncomeAnalysis = { funds: ProductAnalysis[]; groups: ProductAnalysis[] }

export async function requestProductIncomeAnalysis(params: HeldProducts): Promise<ProductIncomeAnalysis | null> {
  const { data } = await ovlRequestWithJson<{
    data?: { fundAnalysisRankList?: unknown[] | null; combAnalysisRankList?: unknown[] | null } | null
  }>({ path: '/fundmobile/rest/fund/fundSceneParamApp/queryAssetProductIncomeAnalysis', params })
  if (!data) return null
  return {
    funds: list(toAnalysis)(data.fundAnalysisRankList),
    groups: list(toAnalysis)(data.combAnalysisRankList),
  }
}

export const useQueryProductIncomeAnalysis = (params: HeldProducts) =>
  useQuery({
    queryKey: [QueryKeys.ProductIncomeAnalysis, params],
    queryFn: () => requestProductIncomeAnalysis(params),
  })
