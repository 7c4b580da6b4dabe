import { type Navigation, pushToScreen } from '@/core/navigation'

export const PERSONAL_CARD = 'PersonalCard'

/** Opens the advisor's own card. */
export function pushToPersonalCardScreen(navigation: Navigation) {
  pushToScreen(navigation, PERSONAL_CARD)
}
