import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { logger } from '@/platform/logger'
import { trackShareModalAction } from '@/platform/trackers'
import { nativeShareWebpage, type WebpageShare, WXScene } from '@/platform/wechat'

/** What a web page wants shared; pages leave out what they like. */
export type PageShare = Partial<Omit<WebpageShare, 'scene'>>

type ShareExtras = {
  /** Words to go with the page; see the sheet. */
  clipboardText?: string
  /** What reports call the page; its title otherwise. */
  reportTitle?: string
}

/**
 * Offers the page to WeChat and its link to the clipboard, and counts what goes to WeChat. `onShare` is told to whom it
 * goes.
 */
export function openShareSheet(
  sheet: ShareModalHandle | null,
  share: PageShare,
  onShare: (target: string) => void = () => {},
  { clipboardText, reportTitle = share.title }: ShareExtras = {},
) {
  sheet?.show({
    clipboardText,
    linkToCopy: share.webpageUrl,
    onShareToWeChat: (scene) => {
      const target = shareTarget(scene)
      onShare(target)
      shareWebpage(share, scene)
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

function shareWebpage(share: PageShare, scene: WXScene) {
  const { title = '', description = '', thumbImageUrl = '', webpageUrl = '' } = share
  nativeShareWebpage({ ...share, title, description, thumbImageUrl, webpageUrl, scene }).catch((error) =>
    logger('Web', 'not shared', error),
  )
}
