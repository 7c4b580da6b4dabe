import { getUser } from '../session/user'
import { record, requestRecord, text } from './requestData'

/** Codes of a friend's plans among all shared material. */
export const ShareType = { HISTORY: '7', INSURANCE: '8', EDUCATION: '9', PENSION: '10', FREEDOM: '11' } as const
export type ShareType = (typeof ShareType)[keyof typeof ShareType]

const readShare = record({ SHARE_ID: text })

/** Names the share for its link, so that visits can be told apart. Without a plan, all of the customer's are meant. */
export async function requestShareId(request: { type: ShareType; id: string; planId?: string }) {
  const { userId } = await getUser()
  const params = {
    USER_ID: userId,
    NEWSPAPER_ID: request.id,
    NEWSPAPER_TYPE: request.type,
    PLAN_ID: request.planId || undefined,
  }
  return readShare(await requestRecord('/wd/shopManagerReport/shareMiravoReport', params))
}
