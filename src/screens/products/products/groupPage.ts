import type { Navigation } from '@/core/navigation'
import { concatUrlParams } from '@/platform/urls'
import { pushToWechatFundDetail } from '@/web/fixedPages'

/** The page of a portfolio, which is told that an advisor reads it. */
export function openGroupPage(navigation: Navigation, name: string, groupUrl: string) {
  const url = groupUrl && concatUrlParams({ url: groupUrl, params: { isFromShop: '1' } })
  pushToWechatFundDetail(navigation, { url, proudctName: name })
}
