import { type Navigation, pushToScreen } from '@/core/navigation'

export const MY_PERFORMANCE = 'MyPerformance'

export function pushToMyPerformanceScreen(navigation: Navigation) {
  pushToScreen(navigation, MY_PERFORMANCE)
}
