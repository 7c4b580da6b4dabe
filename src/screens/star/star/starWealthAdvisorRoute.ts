import { type Navigation, pushToScreen } from '@/core/navigation'
import type { StarDetail } from '@/core/requests/starAdvisor'

export const STAR_WEALTH_ADVISOR = 'StarWealthAdvisor'

export type StarWealthAdvisorParams = { starDetail: StarDetail }

export function pushToStarWealthAdvisorScreen(navigation: Navigation, params: StarWealthAdvisorParams) {
  pushToScreen(navigation, STAR_WEALTH_ADVISOR, params)
}
