/*
 * Names the clue list and detail routes; the detail push needs the ClueId that its request uses.
 */
import { pushTo } from '@/core/navigation'
import type { ClueId } from '@/core/requests/clues'

export const MARKETING_CLUES = 'MarketingClues'
export const MARKETING_CLUES_DETAIL = 'MarketingCluesDetail'
export const pushToMarketingCluesScreen = pushTo(MARKETING_CLUES)
export const pushToMarketingCluesDetailScreen = pushTo<ClueId>(MARKETING_CLUES_DETAIL)
