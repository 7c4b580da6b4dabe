import { pushTo } from '@/core/navigation'

export const GIVE_TO_OTHER = 'GiveToOther'

/** `cardType` "1" is the card for company at a hospital; `id` is that of its gift. */
export type GiveToOtherParams = { cardType: string; giftsNo: string; id: string }

export const pushToGiveToOtherScreen = pushTo<GiveToOtherParams>(GIVE_TO_OTHER)
