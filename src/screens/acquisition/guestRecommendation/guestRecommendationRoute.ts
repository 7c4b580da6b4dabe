import { type Navigation, pushToScreen } from '@/core/navigation'

export const GUEST_RECOMMENDATION = 'GuestRecommendation'
export const DAILY_POSTER_DETAIL = 'DailyPosterDetail'

export function pushToGuestRecommendationScreen(navigation: Navigation) {
  pushToScreen(navigation, GUEST_RECOMMENDATION)
}

/** The posters of the day's tag, and the place of the one to begin with. */
export type DailyPosterDetailParams = { TAG_ID: string; total: number; currentIndex: number }

export function pushToDailyPosterDetail(navigation: Navigation, params: DailyPosterDetailParams) {
  pushToScreen(navigation, DAILY_POSTER_DETAIL, params)
}
