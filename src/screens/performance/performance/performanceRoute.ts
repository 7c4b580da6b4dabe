import { type Navigation, pushToScreen } from '@/core/navigation'

export const PERFORMANCE = 'Performance'

/** Opens the advisor's own performance. */
export function pushToPerfromanceScreen(navigation: Navigation) {
  pushToScreen(navigation, PERFORMANCE)
}
