/*
 * Names the video detail route and pushes it with a videoId.
 */
import { pushTo } from '@/core/navigation'

export const GUEST_VIDEO_DETAIL = 'GuestVideoDetail'

export type GuestVideoDetailParams = { videoId: string }

export const pushToGuestVideoDetailScreen = pushTo<GuestVideoDetailParams>(GUEST_VIDEO_DETAIL)
