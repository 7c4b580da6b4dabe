import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { toastError } from '@/core/http/toasts'
import { requestShareId, type ShareType } from '@/core/requests/planShares'
import { getUser } from '@/core/session/user'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { concatUrlParams } from '@/platform/urls'
import { openShareSheet } from '@/web/shareWebpage'

type Proposal = {
  type: ShareType
  customerId: string
  /** Without it the proposal is about all of the customer's plans. */
  planId?: string
  /** "/wechat/#/miravo/…" */
  path: string
  title: string
  /** Told when the proposal goes to WeChat, "微信好友" or "微信朋友圈". */
  onShare: (target: string) => void
}

/** Offers the page that shows a customer what is planned. */
export async function shareProposal(sheet: ShareModalHandle | null, proposal: Proposal) {
  const { type, customerId, planId, path, title, onShare } = proposal
  showAppLoading({ message: '' })
  try {
    const { promoCode } = await getUser()
    const { SHARE_ID } = await requestShareId({ type, id: customerId, planId })
    const domain = getOVLDomainByRedux()
    const params = { ...(planId ? { planId } : { customerId }), serialnum: promoCode, shareId: SHARE_ID }
    const share = {
      title,
      description: '请您开启建议书，一同乘风破浪，抵达财富的彼岸。',
      thumbImageUrl: `${domain}/wechat/static/share_miravo.png`,
      webpageUrl: concatUrlParams({ url: domain + path, params }),
    }
    openShareSheet(sheet, share, onShare)
  } catch (error) {
    toastError(error)
  } finally {
    dismissAppLoading()
  }
}
