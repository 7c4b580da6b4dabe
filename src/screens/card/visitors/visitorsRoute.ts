import { type Navigation, pushToScreen } from '@/core/navigation'

export const VISITORS = 'Visitors'

export function pushToVisitorsScreen(navigation: Navigation) {
  pushToScreen(navigation, VISITORS)
}
