import { type Navigation, pushToScreen } from '@/core/navigation'
import type { PersonInfo } from '@/core/requests/personalCard'

export const EDIT_PERSONAL_CARD = 'EditPersonalCard'

/** Without a card the screen loads it. */
export type EditPersonalCardParams = { defaultPersonInfoMap?: PersonInfo }

export function pushToEditPersonalCardScreen(navigation: Navigation, params: EditPersonalCardParams) {
  pushToScreen(navigation, EDIT_PERSONAL_CARD, params)
}
