import { pushTo } from '@/core/navigation'
import type { StarSystem } from '@/core/requests/dashboard'

export const STAR_WEALTH_ADVISOR_STATISTIC = 'StarWealthAdvisorStatistic'

export type StarStatisticParams = {
  /** How the last rating went, and not what the next one may bring. */
  isPriStar: boolean
  /** The tab to begin with. */
  tabIndex?: number
  starSystem: StarSystem
}

export const pushToStarWealthAdvisorStatisticScreen = pushTo<StarStatisticParams>(STAR_WEALTH_ADVISOR_STATISTIC)
