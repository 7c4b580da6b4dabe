import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import type { FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { getOVLDomainByRedux } from '@/core/http/domains'
import type { KycOrderDetail } from '@/core/requests/expertOrders'
import { nativeToast } from '@/platform/host'
import { concatUrlParams } from '@/platform/urls'
import { openShareSheet } from '@/web/shareWebpage'
import { reportPath, reportTitle } from './orderStates'

/** The actions for the expert's report. While it is still being made they only say so. */
export function reportOf({ myself, zjwzSchemeReport: { reportFileUrl, reportId } }: KycOrderDetail) {
  const domain = getOVLDomainByRedux()
  const title = reportTitle(myself)
  const file = domain + reportPath(reportFileUrl)
  const ifMade =
    <Handle>(action: (handle: Handle) => void) =>
    (handle: Handle) =>
      reportFileUrl ? action(handle) : void nativeToast('方案还在制作中')
  const share = (webpageUrl: string) => (sheet: ShareModalHandle | null) =>
    openShareSheet(sheet, {
      title,
      description: '请您开启建议书，一同乘风破浪，抵达财富的彼岸。',
      thumbImageUrl: `${domain}/wechat/static/share_miravo_mini.png`,
      webpageUrl,
    })
  return {
    view: ifMade((previewer: FilePreviewerHandle | null) => previewer?.show({ name: title, uri: file })),
    share: ifMade(share(file)),
    shareSimple: ifMade(share(concatUrlParams({ url: `${domain}/wechat/#/expert-report`, params: { id: reportId } }))),
  }
}
