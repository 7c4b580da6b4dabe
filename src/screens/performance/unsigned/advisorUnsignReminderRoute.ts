/*
 * Names the reminder screen and builds the function that opens it.
 */
import { pushTo } from '@/core/navigation'

export const ADVISOR_UNSIGN_REMINDER = 'AdvisorUnsignReminder'
export const pushToAdvisorUnsignReminderScreen = pushTo(ADVISOR_UNSIGN_REMINDER)
