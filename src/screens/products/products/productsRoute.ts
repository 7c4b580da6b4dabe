import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToProductsScreen(navigation: Navigation) {
  pushToScreen(navigation, 'Products')
}
