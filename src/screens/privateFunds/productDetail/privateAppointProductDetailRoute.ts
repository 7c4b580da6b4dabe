import { type Navigation, pushToScreen } from '@/core/navigation'

export const PRIVATE_APPOINT_PRODUCT_DETAIL = 'PrivateAppointProductDetail'

export type PrivateAppointProductDetailParams = { productId: string }

export function pushToPrivateAppointProductDetailScreen(
  navigation: Navigation,
  params: PrivateAppointProductDetailParams,
) {
  pushToScreen(navigation, PRIVATE_APPOINT_PRODUCT_DETAIL, params)
}
