import { type Navigation, pushToScreen } from '@/core/navigation'

export const ADVISOR_UNSIGN_REMINDER = 'AdvisorUnsignReminder'

export function pushToAdvisorUnsignReminderScreen(navigation: Navigation) {
  pushToScreen(navigation, ADVISOR_UNSIGN_REMINDER)
}
