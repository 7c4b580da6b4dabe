import { pushTo } from '@/core/navigation'

export const PERSONAL_CARD = 'PersonalCard'

export const pushToPersonalCardScreen = pushTo(PERSONAL_CARD)
