/*
 * Ties the route's name to its params, so callers can't push without a productId.
 */
import { pushTo } from '@/core/navigation'

export const INFORMATION_DISCLOSURE = 'InformationDisclosure'

export type InformationDisclosureParams = { productId: string }

export const pushToInformationDisclosureScreen = pushTo<InformationDisclosureParams>(INFORMATION_DISCLOSURE)
