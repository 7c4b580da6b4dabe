/*
 * Posts forms, JSON and uploads to the app's own server and gives back the whole accepted reply or
 * a `RequestError`. The request functions differ in how they write headers and body; they hand a
 * writer to `send`, which notes the session, has `deliver` post the message and judges the reply.
 * If another advisor has signed in meanwhile, the promise stays pending. The base address and the
 * timeout handler are module state that all requests share.
 */
import { type HttpPost, type UploadFile, uploadBody } from '@/platform/http'
import { logger } from '@/platform/logger'
import { settings } from '@/platform/settings'
import { store } from '../store/store'
import { BaseErrorCode, BaseErrorMessage, type RequestError } from './errors'
import { type FormParams, formBody } from './formBody'
import { FORM_TYPE, getUserAgentByRedux, post } from './post'
import { parseReply, type ServerReply, toRequestError } from './serverReply'
import { currentSession, endsSignIn, forSameAdvisor, sessionClosed } from './session'

export { getUserAgentByRedux }

type OvlRequest = { path: string; params?: FormParams }
type OvlUpload = {
  path: string
  params?: Record<string, string>
  files: UploadFile[]
  onUploadProgress?: HttpPost['onUploadProgress']
}

const COMMON_PATH = '/fundmobile/rest'
const TIMEOUT = 30_000

/**
 * Read when `deliver` starts, so a change affects later requests and not those on their way.
 */
let baseUrl = settings.ovlDomains.Product
let onSessionTimeout = () => {}

export function setupHttpBaseUrl(domain: string) {
  baseUrl = domain
}

/** The handler is called for each reply which says that the session has timed out. */
export function setupSessionTimeoutHandler(handler: () => void) {
  onSessionTimeout = handler
}

/** The edition of a mini program that WeChat opens: 2 for the preview, 0 for the released one. */
export function getMiniprogramTypeByRedux(): 0 | 2 {
  return store.getState().appInfo.atTest ? 2 : 0
}

/** Posts a form and resolves with the whole reply; rejects with a `RequestError`. */
export function ovlRequest<Reply = ServerReply>({ path, params = {} }: OvlRequest): Promise<Reply> {
  return send<Reply>(path, () => ({ headers: FORM_TYPE, body: formBody(params) }))
}

/** The same for paths under "/fundmobile/rest". The path may leave this beginning out. */
export function ovlRequestCommon<Reply = ServerReply>({ path, params }: OvlRequest): Promise<Reply> {
  return ovlRequest({ path: path.startsWith(COMMON_PATH) ? path : COMMON_PATH + path, params })
}

export function ovlRequestWithJson<Reply = ServerReply>({
  path,
  params = {},
}: {
  path: string
  params?: object
}): Promise<Reply> {
  return send<Reply>(path, () => ({
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(params),
  }))
}

export function ovlUpload<Reply = ServerReply>({
  path,
  params = {},
  files,
  onUploadProgress,
}: OvlUpload): Promise<Reply> {
  // The transport writes the content type itself, with the boundary that it has chosen.
  return send<Reply>(path, async () => ({ headers: {}, body: await uploadBody(params, files), onUploadProgress }))
}

type Message = Pick<HttpPost, 'headers' | 'body' | 'onUploadProgress'>

async function send<Reply>(path: string, write: () => Message | Promise<Message>): Promise<Reply> {
  await sessionClosed()
  // Noted before posting, because another session may have begun by the time the reply arrives.
  const session = currentSession()
  const reply = await forSameAdvisor(session, deliver(path, write))
  if (isAccepted(reply)) return reply as Reply
  logger('HttpManager', `refused: ${path}`, reply?.errorCode)
  // The comparison is with the number -2, so the text '-2' is refused without a timeout. A late
  // reply to a session that has ended doesn't call the handler either, but its request still
  // rejects.
  if (reply?.errorCode === BaseErrorCode.SESSION_TIMEOUT && endsSignIn(session)) onSessionTimeout()
  throw toRequestError(reply)
}

async function deliver(path: string, write: () => Message | Promise<Message>): Promise<ServerReply | null> {
  try {
    // `write` runs inside the `try`, so a body that can't be built is reported like a failed
    // delivery.
    const { status, text } = await post({ url: baseUrl + path, timeout: TIMEOUT, ...(await write()) })
    // Checked before parsing, so a body that claims success can't outweigh a failed status. The
    // sentence reaches the user as the `message` of the `RequestError`.
    if (status < 200 || status > 299) throw new Error('服务器繁忙，请稍后再试')
    return parseReply(text)
  } catch (error) {
    logger('HttpManager', `not delivered: ${path}`, error)
    throw toUndeliveredError(error)
  }
}

const acceptedCodes: unknown[] = [
  BaseErrorCode.SUCCESS,
  BaseErrorCode.SUCCESS1,
  BaseErrorCode.SUCCESS2,
  BaseErrorCode.SUCCESS3,
]

/**
 * One sign of success is enough. Data only has to be truthy: an empty list or object is accepted,
 * and `DATA` is accepted even beside the flag 'F'.
 */
export function isAccepted(reply: ServerReply | null): boolean {
  if (!reply) return false
  const { RETURN: envelope, rows, errorCode, status } = reply
  return Boolean(
    envelope?.rows ||
      envelope?.DATA ||
      envelope?.FLAG === 'T' ||
      rows ||
      acceptedCodes.includes(errorCode) ||
      status === 'success',
  )
}

/**
 * An error without text, such as undefined, gets the general sentence about the network.
 */
function toUndeliveredError(error: unknown): RequestError {
  const text = typeof error === 'string' ? error : error instanceof Error ? error.message : ''
  const message = text || BaseErrorMessage.NetworkBusy
  return { code: '', status: '', message, errorMessage: message }
}
