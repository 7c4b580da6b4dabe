import { pushTo } from '@/core/navigation'

export const PROMOTE_LINKS = 'PromoteLinks'
export const FRIEND_INVITE_QR_CODE = 'FriendInviteQRCode'

/** The tab to open: the invitations or the message settings. */
export type PromoteLinksParams = { type?: 'link' | 'setting' }

export const pushToPromoteLinksScreen = pushTo<PromoteLinksParams>(PROMOTE_LINKS)

export type FriendInviteParams = { promoCode: string; userName: string }

export const pushToFriendInviteQRCodeScreen = pushTo<FriendInviteParams>(FRIEND_INVITE_QR_CODE)
