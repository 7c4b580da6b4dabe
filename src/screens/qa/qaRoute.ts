import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToQAScreen(navigation: Navigation) {
  pushToScreen(navigation, 'QA')
}
