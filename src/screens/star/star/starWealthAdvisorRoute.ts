import { type Navigation, pushToScreen } from '@/core/navigation'
import type { StarDetail } from '@/core/requests/starAdvisor'

export type StarWealthAdvisorParams = { starDetail: StarDetail | null }

export function pushToStarWealthAdvisorScreen(navigation: Navigation, params: StarWealthAdvisorParams) {
  pushToScreen(navigation, 'StarWealthAdvisor', params)
}
