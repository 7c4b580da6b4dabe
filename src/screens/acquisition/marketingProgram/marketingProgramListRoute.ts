import { type Navigation, pushToScreen } from '@/core/navigation'
import type { MarketingProgram } from '@/core/requests/marketingPrograms'

export const MARKETING_PROGRAM_LIST = 'MarketingProgramList'
export const MARKETING_PROGRAM_DETAIL = 'MarketingProgramDetail'

export function pushToMarketingProgramListScreen(navigation: Navigation) {
  pushToScreen(navigation, MARKETING_PROGRAM_LIST)
}

export type MarketingProgramDetailParams = { item: MarketingProgram }

export function pushToMarketingProgramDetailScreen(navigation: Navigation, params: MarketingProgramDetailParams) {
  pushToScreen(navigation, MARKETING_PROGRAM_DETAIL, params)
}
