import { type Navigation, pushToScreen } from '@/core/navigation'

export const GUEST_VIDEO_DETAIL = 'GuestVideoDetail'

export type GuestVideoDetailParams = { videoId: string }

export function pushToGuestVideoDetailScreen(navigation: Navigation, params: GuestVideoDetailParams) {
  pushToScreen(navigation, GUEST_VIDEO_DETAIL, params)
}
