import { appNavigateToScreen } from '../appNavigation'
import { logoutToLoginScreen } from '../session/signOut'
import { getOVLDomainByRedux } from './domains'
import { type FormParams, wholeFormBody } from './formBody'
import { FORM_TYPE, post } from './post'
import { parseReply, type ServerReply, toRequestError } from './serverReply'
import { currentSession, endsSignIn, forSameAdvisor, sessionClosed } from './session'

type PlannerRequest = { path: string; params?: FormParams; headers?: Record<string, string> }

/**
 * The client of the planners' API. Unlike the main client it also sends parameters without a value, ignores the HTTP
 * status, and signs the advisor out when the server no longer knows or admits them.
 */
export async function request<Reply = ServerReply>({ path, params = {}, headers }: PlannerRequest): Promise<Reply> {
  await sessionClosed()
  const session = currentSession()
  const url = path.startsWith('http') ? path : getOVLDomainByRedux() + path
  const answer = post({ url, headers: { ...FORM_TYPE, ...headers }, body: wholeFormBody(params) })
  const reply = parseReply((await forSameAdvisor(session, answer)).text)
  if (isAccepted(reply)) return reply as Reply
  if (endsSignIn(session)) leaveRefusedSession(reply?.errorCode)
  throw { ...toRequestError(reply), code: reply?.errorCode || reply?.code || '' }
}

/** Has the planners' API carry out an operation of another server. */
export function commomRequest<Reply = ServerReply>({ path, params }: { path: string; params: object }): Promise<Reply> {
  return request({ path: '/wechat/api/planner', params: { path, params: JSON.stringify(params) } })
}

function isAccepted(reply: ServerReply | null): boolean {
  const envelope = reply?.RETURN
  const hasData = envelope?.DATA && envelope.FLAG !== 'F'
  return Boolean(envelope?.rows || hasData || envelope?.FLAG === 'T' || reply?.status === 'success')
}

function leaveRefusedSession(errorCode: unknown) {
  if (errorCode === 401) logoutToLoginScreen({ needRequestLogout: false })
  if (errorCode === 403) {
    logoutToLoginScreen({ needRequestLogout: true })
    setTimeout(() => appNavigateToScreen('Authority'), 300)
  }
}
