import { type Navigation, pushToScreen } from '@/core/navigation'

export const INFORMATION_DISCLOSURE = 'InformationDisclosure'

export type InformationDisclosureParams = { productId: string }

export function pushToInformationDisclosureScreen(navigation: Navigation, params: InformationDisclosureParams) {
  pushToScreen(navigation, INFORMATION_DISCLOSURE, params)
}
