import { type Navigation, pushToScreen } from '@/core/navigation'

export const EDIT_PERSONAL_CARD = 'EditPersonalCard'

export function pushToEditPersonalCardScreen(navigation: Navigation) {
  pushToScreen(navigation, EDIT_PERSONAL_CARD)
}
