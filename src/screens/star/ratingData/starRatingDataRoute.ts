/*
 * Keeps the route's name, parameters and push apart from the screen, so callers needn't import it.
 */
import { pushTo } from '@/core/navigation'

export const STAR_RATING_DATA = 'StarRatingData'

/** The grade's code, "1" to "6". */
export type StarRatingDataParams = { currentStar: string }

export const pushToStarRatingDataScreen = pushTo<StarRatingDataParams>(STAR_RATING_DATA)
