import type { Navigation } from '@/core/navigation'
import type { RecommendedProduct } from '@/core/requests/recommendedProducts'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { openGroupPage } from '@/screens/products/products/groupPage'

/** Funds have a screen in the app, portfolios a web page. */
export function openProduct(navigation: Navigation, product: RecommendedProduct) {
  const { fundType, productCode, productName, groupUrl } = product
  if (fundType) pushToSingleFundDetailScreen(navigation, { fundCode: productCode, fundName: productName })
  else openGroupPage(navigation, productName, groupUrl)
}

/** "近一年收益率". Some products come with the period only. */
export const profitCaption = ({ productProfitType }: RecommendedProduct) =>
  productProfitType.endsWith('收益率') ? productProfitType : `${productProfitType}收益率`
