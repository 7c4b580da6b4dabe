/*
 * Names the products route and makes the function that pushes it.
 */
import { pushTo } from '@/core/navigation'

export const PRODUCTS = 'Products'
export const pushToProductsScreen = pushTo(PRODUCTS)
