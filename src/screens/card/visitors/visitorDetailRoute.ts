import { pushTo } from '@/core/navigation'

export const VISITOR_DETAIL = 'VisitorDetail'

export type VisitorDetailParams = { openId: string }

export const pushToVisitorDetailScreen = pushTo<VisitorDetailParams>(VISITOR_DETAIL)
