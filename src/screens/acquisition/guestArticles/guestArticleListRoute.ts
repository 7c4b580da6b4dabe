import { type Navigation, pushToScreen } from '@/core/navigation'

export const GUEST_ARTICLE_LIST = 'GuestArticleList'

export function pushToGuestArticleListScreen(navigation: Navigation) {
  pushToScreen(navigation, GUEST_ARTICLE_LIST)
}
