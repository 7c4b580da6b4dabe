import { pushTo } from '@/core/navigation'

export const GUEST_RECOMMENDATION = 'GuestRecommendation'
export const DAILY_POSTER_DETAIL = 'DailyPosterDetail'
export const pushToGuestRecommendationScreen = pushTo(GUEST_RECOMMENDATION)

/** The posters of a tag; the first one shown is at `currentIndex`. */
export type DailyPosterDetailParams = { TAG_ID: string; total: number; currentIndex: number }

export const pushToDailyPosterDetail = pushTo<DailyPosterDetailParams>(DAILY_POSTER_DETAIL)
