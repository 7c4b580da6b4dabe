import { type Navigation, pushToScreen } from '@/core/navigation'

export const NOTIC_DETAIL = 'NoticDetail'

export type NoticDetailRouteParams = { newsId: string }

export function pushToNoticDetailScreen(navigation: Navigation, params: NoticDetailRouteParams) {
  pushToScreen(navigation, NOTIC_DETAIL, params)
}
