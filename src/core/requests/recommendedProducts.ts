import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

const productTexts = [
  'productCode',
  'productName',
  'groupType',
  'fundType',
  'groupUrl',
  'recommendExtension',
  'productProfitType',
] as const
const productFigures = [
  'productProfitValue',
  'moneyFundSevenDayAnnualProfit',
  'dailyProfit',
  'navValue',
  'increaseAll',
  'minInvestAmount',
] as const

/**
 * A portfolio, which has a `groupType` and a web page, or a single fund. `recommendExtension` holds selling points joined
 * by ";"; returns are in percent, `productProfitType` says of which time; `dailyProfit` is a money-market fund's income for
 * ten thousand shares.
 */
export type RecommendedProduct = Texts<(typeof productTexts)[number]> & Figures<(typeof productFigures)[number]>
export type RecommendedProducts = { groups: RecommendedProduct[]; funds: RecommendedProduct[] }

type Category = { relatedProductList?: Reply<keyof RecommendedProduct>[] | null }

/** What the company recommends for one part of a family account. */
export async function requestRecommendCategoryAndProductByPage(params: {
  invokeRegion: string
}): Promise<RecommendedProducts | null> {
  const page = await requestData<{ rows?: Category[] | null }>(
    '/fund/product/recommendCategoryAndProductByPage',
    params,
  )
  if (!page?.rows) return null
  const products = page.rows
    .flatMap(({ relatedProductList }) => relatedProductList ?? [])
    .map((product) => ({ ...readTexts(product, productTexts), ...readFigures(product, productFigures) }))
  return {
    groups: products.filter(({ groupType }) => groupType),
    funds: products.filter(({ groupType, fundType }) => !groupType && fundType),
  }
}

export const useQueryRecommendCategory = (params: { invokeRegion: string }) =>
  useQuery({
    queryKey: [QueryKeys.RecommendCategoryAndProductByPage, params],
    queryFn: () => requestRecommendCategoryAndProductByPage(params),
  })
