import { pushTo } from '@/core/navigation'
import type { StarSystem } from '@/core/requests/dashboard'

export const STAR_WEALTH_ADVISOR_STATISTIC = 'StarWealthAdvisorStatistic'

export type StarStatisticParams = {
  /** True for the results of the last rating, false for what the next one may change. */
  isPriStar: boolean
  /** The tab that is open at first. */
  tabIndex?: number
  starSystem: StarSystem
}

export const pushToStarWealthAdvisorStatisticScreen = pushTo<StarStatisticParams>(STAR_WEALTH_ADVISOR_STATISTIC)
