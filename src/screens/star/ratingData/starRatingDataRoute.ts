import { type Navigation, pushToScreen } from '@/core/navigation'

export const STAR_RATING_DATA = 'StarRatingData'

/** The grade's code, "1" to "6". */
export type StarRatingDataParams = { currentStar: string }

export function pushToStarRatingDataScreen(navigation: Navigation, params: StarRatingDataParams) {
  pushToScreen(navigation, STAR_RATING_DATA, params)
}
