import { pushTo } from '@/core/navigation'

export const BIRTHDAY_REMIND = 'BirthdayRemind'
export const SEND_BIRTHDAY_WISH = 'SendBirthdayWish'
export const pushToBirthdayRemindScreen = pushTo(BIRTHDAY_REMIND)

/** The friend; `time` is the birthday as shown on the card. */
export type SendBirthdayWishParams = { time: string; name: string; headPic: string; userId: string }

export const pushToSendBirthdayWishScreen = pushTo<SendBirthdayWishParams>(SEND_BIRTHDAY_WISH)
