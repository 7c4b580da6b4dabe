import type { Navigation } from '@/core/navigation'
import type { FundProgrammeItem } from '@/core/requests/planRecords'
import { pushToPrivateProductDetailWeb } from '@/web/fixedPages'
import { pushToWebScreen } from '@/web/webRoute'

type Page = Pick<FundProgrammeItem, 'productName' | 'productUrl'>

/** A product may have no page. */
export function openProductPage(navigation: Navigation, { productName, productUrl }: Page) {
  if (productUrl) pushToWebScreen(navigation, { uri: productUrl, title: productName })
}

type PrivateFund = Pick<FundProgrammeItem, 'productName' | 'productCode' | 'smProductType'>

export function openPrivateFund(navigation: Navigation, { productName, productCode, smProductType }: PrivateFund) {
  pushToPrivateProductDetailWeb(navigation, { productName, productId: productCode, module: smProductType })
}

export function openFund(navigation: Navigation, fund: FundProgrammeItem) {
  if (fund.productType === '1') openProductPage(navigation, fund)
  if (fund.productType === '3') openPrivateFund(navigation, fund)
}
