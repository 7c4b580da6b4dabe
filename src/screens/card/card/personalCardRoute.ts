import { pushTo } from '@/core/navigation'

export const PERSONAL_CARD = 'PersonalCard'

/** Opens the advisor's own card. */
export const pushToPersonalCardScreen = pushTo(PERSONAL_CARD)
