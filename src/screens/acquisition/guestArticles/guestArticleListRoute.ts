import { pushTo } from '@/core/navigation'

export const GUEST_ARTICLE_LIST = 'GuestArticleList'
export const pushToGuestArticleListScreen = pushTo(GUEST_ARTICLE_LIST)
