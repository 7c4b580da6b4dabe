import { type Navigation, pushToScreen } from '@/core/navigation'

export const BIRTHDAY_REMIND = 'BirthdayRemind'

export function pushToBirthdayRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, BIRTHDAY_REMIND)
}
