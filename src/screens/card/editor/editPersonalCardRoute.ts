import { pushTo } from '@/core/navigation'

export const EDIT_PERSONAL_CARD = 'EditPersonalCard'
export const pushToEditPersonalCardScreen = pushTo(EDIT_PERSONAL_CARD)
