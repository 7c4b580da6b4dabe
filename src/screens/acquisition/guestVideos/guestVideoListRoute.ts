import { type Navigation, pushToScreen } from '@/core/navigation'

export const GUEST_VIDEO_LIST = 'GuestVideoList'

export function pushToGuestVideoListScreen(navigation: Navigation) {
  pushToScreen(navigation, GUEST_VIDEO_LIST)
}
