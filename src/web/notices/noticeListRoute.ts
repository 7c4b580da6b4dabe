/*
 * Opens the list of notices, which needs no parameters.
 */
import { pushTo } from '@/core/navigation'

export const NOTICE_LIST = 'NoticeList'
export const pushToNoticeListScreen = pushTo(NOTICE_LIST)
