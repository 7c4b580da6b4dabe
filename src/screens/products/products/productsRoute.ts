import { type Navigation, pushToScreen } from '@/core/navigation'

export const PRODUCTS = 'Products'

export function pushToProductsScreen(navigation: Navigation) {
  pushToScreen(navigation, PRODUCTS)
}
