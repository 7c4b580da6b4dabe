import { type Navigation, pushToScreen } from '@/core/navigation'

export const PROMOTE_LINKS = 'PromoteLinks'
export const FRIEND_INVITE_QR_CODE = 'FriendInviteQRCode'

/** Which of the two tabs opens: the activities, or the settings. */
export type PromoteLinksParams = { type?: 'link' | 'setting' }

export function pushToPromoteLinksScreen(navigation: Navigation, params: PromoteLinksParams) {
  pushToScreen(navigation, PROMOTE_LINKS, params)
}

export type FriendInviteParams = { promoCode: string; userName: string }

export function pushToFriendInviteQRCodeScreen(navigation: Navigation, params: FriendInviteParams) {
  pushToScreen(navigation, FRIEND_INVITE_QR_CODE, params)
}
