import { type Navigation, pushToScreen } from '@/core/navigation'

export const BIRTHDAY_REMIND = 'BirthdayRemind'
export const SEND_BIRTHDAY_WISH = 'SendBirthdayWish'

export function pushToBirthdayRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, BIRTHDAY_REMIND)
}

/** The friend, and the birthday as it stands on the card. */
export type SendBirthdayWishParams = { time: string; name: string; headPic: string; userId: string }

export function pushToSendBirthdayWishScreen(navigation: Navigation, params: SendBirthdayWishParams) {
  pushToScreen(navigation, SEND_BIRTHDAY_WISH, params)
}
