/*
 * Opens the detail screen of the notice with the given `newsId`.
 */
import { pushTo } from '@/core/navigation'

export const NOTIC_DETAIL = 'NoticDetail'

export type NoticDetailRouteParams = { newsId: string }

export const pushToNoticDetailScreen = pushTo<NoticDetailRouteParams>(NOTIC_DETAIL)
