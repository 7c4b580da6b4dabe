import { type Navigation, pushToScreen } from '@/core/navigation'

export const HELP_CENTER = 'HelpCenter'

export function pushToHelpCenterScreen(navigation: Navigation) {
  pushToScreen(navigation, HELP_CENTER)
}
