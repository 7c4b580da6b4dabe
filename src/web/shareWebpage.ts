import type { ShareModalHandle } from '@/components/ShareModal'
import { logger } from '@/platform/logger'
import { trackShareModalAction } from '@/platform/trackers'
import { nativeShareWebpage, type WebpageShare, WXScene } from '@/platform/wechat'

/** What a web page wants shared; pages leave out what they like. */
export type PageShare = Partial<Omit<WebpageShare, 'scene'>>

/**
 * Offers the page to WeChat and its link to the clipboard, and counts what goes to WeChat. `onShare` is told to whom it
 * goes.
 */
export function openShareSheet(
  sheet: ShareModalHandle | null,
  share: PageShare,
  onShare: (target: string) => void = () => {},
) {
  sheet?.show({
    linkToCopy: share.webpageUrl,
    onShareToWeChat: (scene) => {
      const target = scene === WXScene.Session ? '微信好友' : '微信朋友圈'
      onShare(target)
      shareWebpage(share, scene, target)
    },
  })
}

function shareWebpage(share: PageShare, scene: WXScene, target: string) {
  const { title = '', description = '', thumbImageUrl = '', webpageUrl = '' } = share
  nativeShareWebpage({ ...share, title, description, thumbImageUrl, webpageUrl, scene }).catch((error) =>
    logger('Web', 'not shared', error),
  )
  trackShareModalAction({
    app_share_windows_url: webpageUrl,
    app_share_windows_direction: target,
    app_share_windows_title: share.title,
  })
}
