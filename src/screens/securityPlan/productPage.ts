/*
 * Opens a product's web page and builds its display title. A product without an address does
 * nothing, and source type '2' opens the address unchanged. For the others the user is fetched
 * first, and the id is added together with two fixed parameters.
 */
import { act } from '@/core/act'
import type { Navigation } from '@/core/navigation'
import type { InsuranceProductOffer } from '@/core/requests/securityPlan'
import { getUser } from '@/core/session/user'
import { concatUrlParams } from '@/platform/urls'
import { pushToWebScreen } from '@/web/webRoute'

const TAKES_NO_PARAMS = '2'

/** Opens the product's page, if it has one. Most pages need the advisor's id in their address. */
export function pushToInsuranceDetail(navigation: Navigation, product: InsuranceProductOffer) {
  const { programmeUrl: url, productName: title, productSourceType } = product
  if (!url) return
  if (productSourceType === TAKES_NO_PARAMS) return pushToWebScreen(navigation, { uri: url, title })
  act('', product, getUser, ({ userId }) => {
    const params = { userId, channelCode: '05216', isThirdParty: '1' }
    pushToWebScreen(navigation, { uri: concatUrlParams({ url, params }), title })
  })
}

/**
 * A name 甲 with the programme 乙 gives 甲-乙.
 */
export const productTitle = ({ productName, productProgram }: InsuranceProductOffer) =>
  productProgram ? `${productName}-${productProgram}` : productName
