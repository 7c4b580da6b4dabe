import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { getZIRivuDomainByRedux } from '@/core/http/domains'
import { openShareSheet } from '@/web/shareWebpage'

type FundPage = { path: string; title: string; description: string }

/** Offers one of the fund site's pages to WeChat and its link to the clipboard. */
export function shareFundPage(sheet: ShareModalHandle | null, { path, title, description }: FundPage) {
  const domain = getZIRivuDomainByRedux()
  const thumbImageUrl = `${domain}/wechat/static/fundlogo.png`
  const page = { title, description, thumbImageUrl, webpageUrl: `${domain}/wechat/#${path}` }
  openShareSheet(sheet, page, { reportTitle: null })
}
