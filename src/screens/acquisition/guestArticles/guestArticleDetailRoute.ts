import { type Navigation, pushToScreen } from '@/core/navigation'
import type { AcquisitionArticle } from '@/core/requests/guestArticles'

export const GUEST_ARTICLE_DETAIL = 'GuestArticleDetail'
export const GUEST_ARTICLE_SHARE = 'GuestArticleShare'

export type GuestArticleDetailParams = { articleId: string }

export function pushToGuestArticleDetailScreen(navigation: Navigation, params: GuestArticleDetailParams) {
  pushToScreen(navigation, GUEST_ARTICLE_DETAIL, params)
}

export type GuestArticleShareParams = { detailData: AcquisitionArticle }

export function pushToGuestArticleShareScreen(navigation: Navigation, params: GuestArticleShareParams) {
  pushToScreen(navigation, GUEST_ARTICLE_SHARE, params)
}
