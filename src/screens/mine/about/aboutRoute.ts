import { type Navigation, pushToScreen } from '@/core/navigation'

export const ABOUT = 'About'

export function pushToAboutScreen(navigation: Navigation) {
  pushToScreen(navigation, ABOUT)
}
