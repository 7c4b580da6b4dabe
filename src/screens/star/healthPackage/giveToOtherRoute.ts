import { type Navigation, pushToScreen } from '@/core/navigation'

export const GIVE_TO_OTHER = 'GiveToOther'

/** `cardType` "1" is the card for company at a hospital; `id` is that of its gift. */
export type GiveToOtherParams = { cardType: string; giftsNo: string; id: string }

export function pushToGiveToOtherScreen(navigation: Navigation, params: GiveToOtherParams) {
  pushToScreen(navigation, GIVE_TO_OTHER, params)
}
