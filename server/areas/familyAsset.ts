/*
 * Supplies recommendations, an index valuation and the staged results of products in a family
 * account. The analysis route reads two lists of codes from the JSON body, one for funds and one
 * for portfolios, and sends both through the same lookup and conversion.
 */
import { type Area, type Call, ok } from '../area'
import { groupPage, recommendedFor } from '../data/accountProducts'
import { riseOfShares, stagesOf } from '../data/fundResults'
import { findProduct, type Product } from '../data/products'

function analysisOf(product: Product) {
  // Stages without a ratio are left out, so a young product may have a shorter list.
  const stages = stagesOf(product).filter(({ ratio }) => ratio !== null)
  return {
    fundCode: product.code,
    fundName: product.name,
    groupUrl: product.kind === 'portfolio' ? groupPage(product) : '',
    fundAnalysisList: stages.map(({ hsRatio, ...stage }) => ({ ...stage, baseRatio: hsRatio })),
  }
}

function analyses({ json }: Call, list: 'fundCodeList' | 'comCodeList') {
  // A missing body or list counts as empty. Codes that match no product vanish in the flatMap
  // below instead of failing the request.
  const codes = (json as Record<string, string[]> | null)?.[list] ?? []
  return codes.flatMap((code) => findProduct(code) ?? []).map(analysisOf)
}

function valuationStatus() {
  const rise = riseOfShares()
  // Both limits belong to the middle status: -0.05 and 0.15 give 2, -0.06 gives 1 and 0.16 gives
  // 3.
  if (rise < -0.05) return 1
  return rise > 0.15 ? 3 : 2
}

/** The parts of a family account, with the results of their products and recommendations. */
export const area: Area = {
  rest: {
    '/fund/product/recommendCategoryAndProductByPage': ({ params }) => {
      const relatedProductList = recommendedFor(params.invokeRegion)
      return ok({ rows: relatedProductList.length ? [{ relatedProductList }] : [] })
    },
    '/fund/fundSceneParamApp/indexValuationInfo': () =>
      ok({ peValuationIndexList: [{ valuationIndexCode: '000300', valuationStatus: valuationStatus() }] }),
    '/fund/fundSceneParamApp/queryAssetProductIncomeAnalysis': (call) =>
      ok({
        fundAnalysisRankList: analyses(call, 'fundCodeList'),
        combAnalysisRankList: analyses(call, 'comCodeList'),
      }),
  },
}
