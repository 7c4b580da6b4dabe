import { type Navigation, pushToScreen } from '@/core/navigation'

export const LOGIN_SETTINGS = 'LoginSettings'

export function pushToLoginSettingsScreen(navigation: Navigation) {
  pushToScreen(navigation, LOGIN_SETTINGS)
}
