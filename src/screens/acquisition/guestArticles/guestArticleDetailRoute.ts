import { pushTo } from '@/core/navigation'
import type { AcquisitionArticle } from '@/core/requests/guestArticles'

export const GUEST_ARTICLE_DETAIL = 'GuestArticleDetail'
export const GUEST_ARTICLE_SHARE = 'GuestArticleShare'

export type GuestArticleDetailParams = { articleId: string }

export const pushToGuestArticleDetailScreen = pushTo<GuestArticleDetailParams>(GUEST_ARTICLE_DETAIL)

export type GuestArticleShareParams = { detailData: AcquisitionArticle }

export const pushToGuestArticleShareScreen = pushTo<GuestArticleShareParams>(GUEST_ARTICLE_SHARE)
