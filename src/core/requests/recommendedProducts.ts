import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { figure, list, record, requestData, text } from './requestData'

/** A portfolio, which has a `groupType` and a web page, or a single fund. */
const readProduct = record({
  productCode: text,
  productName: text,
  groupType: text,
  fundType: text,
  groupUrl: text,
  /** Selling points, joined by ";". */
  recommendExtension: text,
  /** The time of which the return is. */
  productProfitType: text,
  /** In percent, like the other returns. */
  productProfitValue: figure,
  moneyFundSevenDayAnnualProfit: figure,
  /** A money-market fund's income for ten thousand shares. */
  dailyProfit: figure,
  navValue: figure,
  increaseAll: figure,
  minInvestAmount: figure,
})
export type RecommendedProduct = ReturnType<typeof readProduct>
export type RecommendedProducts = { groups: RecommendedProduct[]; funds: RecommendedProduct[] }

const readCategories = list(record({ relatedProductList: list(readProduct) }))

/** The company's recommendations for one part of a family account. */
export async function requestRecommendCategoryAndProductByPage(params: {
  invokeRegion: string
}): Promise<RecommendedProducts | null> {
  type Sent = { rows?: unknown[] | null }
  const page = await requestData<Sent>('/fund/product/recommendCategoryAndProductByPage', params)
  if (!page?.rows) return null
  const products = readCategories(page.rows).flatMap(({ relatedProductList }) => relatedProductList)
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
