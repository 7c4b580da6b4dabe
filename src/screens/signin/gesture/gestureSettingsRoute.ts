import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToGestureSettingsScreen(navigation: Navigation) {
  pushToScreen(navigation, 'GestureSettings')
}
