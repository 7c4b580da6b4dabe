/*
 * Names the video list route and pushes it without parameters.
 */
import { pushTo } from '@/core/navigation'

export const GUEST_VIDEO_LIST = 'GuestVideoList'
export const pushToGuestVideoListScreen = pushTo(GUEST_VIDEO_LIST)
