import { pushTo } from '@/core/navigation'

export const ABOUT = 'About'
export const pushToAboutScreen = pushTo(ABOUT)
