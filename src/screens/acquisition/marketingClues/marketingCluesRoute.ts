import { type Navigation, pushToScreen } from '@/core/navigation'

export const MARKETING_CLUES = 'MarketingClues'

export function pushToMarketingCluesScreen(navigation: Navigation) {
  pushToScreen(navigation, MARKETING_CLUES)
}
