import { type Navigation, pushToScreen } from '@/core/navigation'

export const VISITOR_DETAIL = 'VisitorDetail'

export type VisitorDetailParams = { openId: string }

export function pushToVisitorDetailScreen(navigation: Navigation, params: VisitorDetailParams) {
  pushToScreen(navigation, VISITOR_DETAIL, params)
}
