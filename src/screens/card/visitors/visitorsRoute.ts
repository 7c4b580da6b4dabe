import { pushTo } from '@/core/navigation'

export const VISITORS = 'Visitors'
export const pushToVisitorsScreen = pushTo(VISITORS)
