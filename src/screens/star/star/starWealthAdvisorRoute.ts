/*
 * Defines the route's name, parameters and push function without importing the screen itself.
 */
import { pushTo } from '@/core/navigation'
import type { StarDetail } from '@/core/requests/starAdvisor'

export const STAR_WEALTH_ADVISOR = 'StarWealthAdvisor'

export type StarWealthAdvisorParams = { starDetail: StarDetail }

export const pushToStarWealthAdvisorScreen = pushTo<StarWealthAdvisorParams>(STAR_WEALTH_ADVISOR)
