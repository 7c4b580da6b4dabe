import { type Navigation, pushToScreen } from '@/core/navigation'

export const NOTICE_LIST = 'NoticeList'

export function pushToNoticeListScreen(navigation: Navigation) {
  pushToScreen(navigation, NOTICE_LIST)
}
