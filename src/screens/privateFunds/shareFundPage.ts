import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { getZIRivuDomainByRedux } from '@/core/http/domains'
import { logger } from '@/platform/logger'
import { nativeShareWebpage } from '@/platform/wechat'

type FundPage = { path: string; title: string; description: string }

/** Offers one of the fund site's pages to WeChat and its link to the clipboard. */
export function shareFundPage(sheet: ShareModalHandle | null, { path, title, description }: FundPage) {
  const domain = getZIRivuDomainByRedux()
  const webpageUrl = `${domain}/wechat/#${path}`
  const page = { title, description, webpageUrl, thumbImageUrl: `${domain}/wechat/static/fundlogo.png` }
  sheet?.show({
    linkToCopy: webpageUrl,
    onShareToWeChat: (scene) => {
      nativeShareWebpage({ ...page, scene }).catch((error) => logger('PrivateFunds', 'not shared', error))
    },
  })
}
