import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToGuestRecommendationScreen(navigation: Navigation) {
  pushToScreen(navigation, 'GuestRecommendation')
}
