import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { logger } from '@/platform/logger'
import { trackShareModalAction } from '@/platform/trackers'
import { nativeShareWebpage, type WebpageShare, WXScene } from '@/platform/wechat'

/** A page to be shared; web pages of ours leave out what they like. */
export type PageShare = Partial<Omit<WebpageShare, 'scene'>>

type ShareOptions = {
  /** Told to whom the page goes: "微信好友" or "微信朋友圈". */
  onShare?: (target: string) => void
  /** Words to go with the page; see the sheet. */
  clipboardText?: string
  /** What reports call the page, if not by its title. Null for pages whose shares aren't counted. */
  reportTitle?: string | null
}

/** Offers the page to WeChat and its link to the clipboard. */
export function openShareSheet(
  sheet: ShareModalHandle | null,
  share: PageShare,
  { onShare, clipboardText, reportTitle = share.title }: ShareOptions = {},
) {
  sheet?.show({
    clipboardText,
    linkToCopy: share.webpageUrl,
    onShareToWeChat: (scene) => {
      const target = shareTarget(scene)
      onShare?.(target)
      shareWebpage(share, scene)
      if (reportTitle === null) return
      trackShareModalAction({
        app_share_windows_url: share.webpageUrl ?? '',
        app_share_windows_direction: target,
        app_share_windows_title: reportTitle,
      })
    },
  })
}

/** What reports call it. */
export const shareTarget = (scene: WXScene) => (scene === WXScene.Session ? '微信好友' : '微信朋友圈')

/** Sends a page to WeChat, which says by itself what became of it. */
export function shareWebpage(share: PageShare, scene: WXScene) {
  const { title = '', description = '', thumbImageUrl = '', webpageUrl = '' } = share
  nativeShareWebpage({ ...share, title, description, thumbImageUrl, webpageUrl, scene }).catch((error) =>
    logger('Web', 'not shared', error),
  )
}
