import type { Navigation } from '@/core/navigation'
import type { RecommendedProduct } from '@/core/requests/recommendedProducts'
import { concatUrlParams } from '@/platform/urls'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { pushToWechatFundDetail } from '@/web/fixedPages'

/** A fund has a screen, a portfolio a page of the company's. */
export function openProduct(navigation: Navigation, product: RecommendedProduct) {
  const { fundType, productCode, productName, groupUrl } = product
  if (fundType) pushToSingleFundDetailScreen(navigation, { fundCode: productCode, fundName: productName })
  else openGroupPage(navigation, productName, groupUrl)
}

export function openGroupPage(navigation: Navigation, name: string, groupUrl: string) {
  const url = groupUrl && concatUrlParams({ url: groupUrl, params: { isFromShop: '1' } })
  pushToWechatFundDetail(navigation, { url, proudctName: name })
}

/** "近一年收益率": some products come with the time alone. */
export const profitCaption = ({ productProfitType }: RecommendedProduct) =>
  productProfitType.endsWith('收益率') ? productProfitType : `${productProfitType}收益率`
