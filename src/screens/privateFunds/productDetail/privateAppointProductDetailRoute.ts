/*
 * Names the route of a fund's detail page and gives a typed function that opens it by productId.
 */
import { pushTo } from '@/core/navigation'

export const PRIVATE_APPOINT_PRODUCT_DETAIL = 'PrivateAppointProductDetail'

export type PrivateAppointProductDetailParams = { productId: string }

export const pushToPrivateAppointProductDetailScreen =
  pushTo<PrivateAppointProductDetailParams>(PRIVATE_APPOINT_PRODUCT_DETAIL)
