import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { act } from '@/core/act'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { requestShareId, type ShareType } from '@/core/requests/planShares'
import { getUser } from '@/core/session/user'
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
  /** Called with the target, "微信好友" or "微信朋友圈", when the proposal goes to WeChat. */
  onShare: (target: string) => void
}

/** Opens the share sheet for the page on which a customer sees the plan. */
export function shareProposal(sheet: ShareModalHandle | null, proposal: Proposal) {
  const { type, customerId, planId, path, title, onShare } = proposal
  const request = async () => {
    const { promoCode } = await getUser()
    const { SHARE_ID } = await requestShareId({ type, id: customerId, planId })
    return { ...(planId ? { planId } : { customerId }), serialnum: promoCode, shareId: SHARE_ID }
  }
  act('', { type, customerId, planId, path }, request, (params) => {
    const domain = getOVLDomainByRedux()
    const share = {
      title,
      description: '请您开启建议书，一同乘风破浪，抵达财富的彼岸。',
      thumbImageUrl: `${domain}/wechat/static/share_miravo.png`,
      webpageUrl: concatUrlParams({ url: domain + path, params }),
    }
    openShareSheet(sheet, share, { onShare })
  })
}
