import type { Navigation } from '@/core/navigation'
import { concatUrlParams } from '@/platform/urls'
import { pushToWechatFundDetail } from '@/web/fixedPages'

/** Opens the page of a portfolio. `isFromShop` tells the page that the reader is an advisor. */
export function openGroupPage(navigation: Navigation, name: string, groupUrl: string) {
  const url = groupUrl && concatUrlParams({ url: groupUrl, params: { isFromShop: '1' } })
  pushToWechatFundDetail(navigation, { url, proudctName: name })
}
