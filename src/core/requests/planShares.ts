import { getUser } from '../session/user'
import { type Reply, requestRecord } from './requestData'

/** What of a friend's planning is shared, by its code among all shared material. */
export const ShareType = { HISTORY: '7', INSURANCE: '8', EDUCATION: '9', PENSION: '10', FREEDOM: '11' } as const
export type ShareType = (typeof ShareType)[keyof typeof ShareType]

/** Names the share for its link, so that visits can be told apart. Without a plan, all of the customer's are meant. */
export async function requestShareId(request: { type: ShareType; id: string; planId?: string }) {
  const { userId } = await getUser()
  const reply = await requestRecord<Reply<'SHARE_ID'>>('/wd/shopManagerReport/shareMiravoReport', {
    USER_ID: userId,
    NEWSPAPER_ID: request.id,
    NEWSPAPER_TYPE: request.type,
    PLAN_ID: request.planId || undefined,
  })
  return { SHARE_ID: String(reply.SHARE_ID ?? '') }
}
