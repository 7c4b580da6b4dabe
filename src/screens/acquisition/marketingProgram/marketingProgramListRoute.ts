/*
 * Names the two programme screens and builds the functions that open them; the detail screen is
 * handed the whole programme as `item`, not an id.
 */
import { pushTo } from '@/core/navigation'
import type { MarketingProgram } from '@/core/requests/marketingPrograms'

export const MARKETING_PROGRAM_LIST = 'MarketingProgramList'
export const MARKETING_PROGRAM_DETAIL = 'MarketingProgramDetail'
export const pushToMarketingProgramListScreen = pushTo(MARKETING_PROGRAM_LIST)

export type MarketingProgramDetailParams = { item: MarketingProgram }

export const pushToMarketingProgramDetailScreen = pushTo<MarketingProgramDetailParams>(MARKETING_PROGRAM_DETAIL)
