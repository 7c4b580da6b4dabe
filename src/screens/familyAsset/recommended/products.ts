import type { Navigation } from '@/core/navigation'
import type { RecommendedProduct } from '@/core/requests/recommendedProducts'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { openGroupPage } from '@/screens/products/products/groupPage'

/** A fund has a screen, a portfolio a page of the company's. */
export function openProduct(navigation: Navigation, product: RecommendedProduct) {
  const { fundType, productCode, productName, groupUrl } = product
  if (fundType) pushToSingleFundDetailScreen(navigation, { fundCode: productCode, fundName: productName })
  else openGroupPage(navigation, productName, groupUrl)
}

/** "近一年收益率": some products come with the time alone. */
export const profitCaption = ({ productProfitType }: RecommendedProduct) =>
  productProfitType.endsWith('收益率') ? productProfitType : `${productProfitType}收益率`
