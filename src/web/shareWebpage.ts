import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { logger } from '@/platform/logger'
import { trackShareModalAction } from '@/platform/trackers'
import { nativeShareWebpage, type WebpageShare, WXScene } from '@/platform/wechat'

/** A page to share. Web pages may leave out any part. */
export type PageShare = Partial<Omit<WebpageShare, 'scene'>>

type ShareOptions = {
  /** Called with the chosen target: "微信好友" or "微信朋友圈". */
  onShare?: (target: string) => void
  /** A text to send with the page, as in `ShareModal`. */
  clipboardText?: string
  /** The page's name in reports; the default is its title. Null if shares of the page aren't counted. */
  reportTitle?: string | null
}

/** Opens the share sheet for a page. */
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

/** The name of the target in reports. */
export const shareTarget = (scene: WXScene) => (scene === WXScene.Session ? '微信好友' : '微信朋友圈')

/** Sends a page to WeChat, which reports the result itself. */
export function shareWebpage(share: PageShare, scene: WXScene) {
  const { title = '', description = '', thumbImageUrl = '', webpageUrl = '' } = share
  nativeShareWebpage({ ...share, title, description, thumbImageUrl, webpageUrl, scene }).catch((error) =>
    logger('Web', 'not shared', error),
  )
}
