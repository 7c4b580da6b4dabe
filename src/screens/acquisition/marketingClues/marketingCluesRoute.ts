import { type Navigation, pushToScreen } from '@/core/navigation'
import type { ClueId } from '@/core/requests/clues'

export const MARKETING_CLUES = 'MarketingClues'
export const MARKETING_CLUES_DETAIL = 'MarketingCluesDetail'

export function pushToMarketingCluesScreen(navigation: Navigation) {
  pushToScreen(navigation, MARKETING_CLUES)
}

export function pushToMarketingCluesDetailScreen(navigation: Navigation, clue: ClueId) {
  pushToScreen(navigation, MARKETING_CLUES_DETAIL, clue)
}
