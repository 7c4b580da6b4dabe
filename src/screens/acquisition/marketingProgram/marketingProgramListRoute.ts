import { type Navigation, pushToScreen } from '@/core/navigation'

export const MARKETING_PROGRAM_LIST = 'MarketingProgramList'

export function pushToMarketingProgramListScreen(navigation: Navigation) {
  pushToScreen(navigation, MARKETING_PROGRAM_LIST)
}
