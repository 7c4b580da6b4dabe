import { isIOS } from '@/res/device'
import { ovlRequest } from '../http/client'
import { request } from '../http/fetchClient'
import { toRequestError } from '../http/serverReply'
import { requestData } from './requestData'

type Params = Record<string, string | number | undefined>
export type GatewayReply = {
  message?: string
  RETURN?: { FLAG?: string; MSG?: string; JSESSIONID?: string; DATA?: { IS_VOICE_HIDE?: string | number } | null }
}

/**
 * The gateway's usual rule takes a reply with data for a success. Where a code or a password is at stake, a refusal
 * that carries data must stay a refusal.
 */
async function requestStrictly(path: string, params: Params): Promise<GatewayReply> {
  const reply = await ovlRequest<GatewayReply>({ path, params })
  if (reply.RETURN?.FLAG !== 'F') return reply
  throw toRequestError(reply)
}

const requestService = (SERVERID: string, params: Params, more: Params = {}) =>
  requestStrictly('/fundmobile/mobile/service', { ...params, SERVERID, ...more })

const requestSignIn = (params: Params, planner_sa_anonymous_id?: string) =>
  requestStrictly('/fundmobile/mobile/login', {
    SERVERID: '3000001',
    ...params,
    OPENID: String(Date.now()),
    OPENSTATUS: '0',
    planner_sa_anonymous_id,
  })

type PasswordSignIn = { username: string; password: string; planner_sa_anonymous_id?: string }

export function requestLogin({ username, password, planner_sa_anonymous_id }: PasswordSignIn) {
  return requestSignIn({ LOGIN_INFO: username, LOGPWD: password, CHECKCODE: '' }, planner_sa_anonymous_id)
}

type SmsSignIn = { username: string; imageCode: string; phoneCode: string; planner_sa_anonymous_id?: string }

export function requestLoginBySms({ username, imageCode, phoneCode, planner_sa_anonymous_id }: SmsSignIn) {
  const codes = { VCODE: phoneCode, CHECKCODE: imageCode }
  return requestSignIn({ LOGIN_METHOD: '1', LOGIN_INFO: username, ...codes }, planner_sa_anonymous_id)
}

/** Ties the session to the planners' API. */
export async function requestAppLogin(params: { sessionId: string; requestServer: string }): Promise<''> {
  await request({ path: '/wechat/api/auth/appLogin', params })
  return ''
}

/** The server sends pushes for the signed-in advisor to this device. */
export const requestTPNSSaveToken = ({ token }: { token: string }) =>
  requestData('/tpns/saveToken', { token, systemType: isIOS ? '1' : '0' })

type LoginCode = { params: { LOGIN_NAME: string; CHECKCODE: string; LOGIN_METHOD: '1' } }

export function requestSendLoginCode({ params }: LoginCode) {
  return requestStrictly('/fundmobile/rest/fund/sendCode/loginCode', params)
}

/** Orders a call that speaks the code; the reply's `message` tells the advisor so. */
export function requestSendVfCodeForPwd({ phoneNum }: { phoneNum: string }) {
  const params = { phoneNum, reginName: 'LOGIN_FIND_PWD', platform: '3' }
  return requestStrictly('/fundmobile/rest/fund/voice/sendVfCodeForPwd', params)
}

export function requestSendForgotPasswordMessageCode(params: { PHONE_NO: string; CHECKCODE: string }) {
  return requestService('app3000002', params)
}

export function requestCheckForgotPasswordMessageCode(params: { PHONE_NO: string; PHONE_CODE: string }) {
  return requestService('app7700015', params, { BIZ_CODE: 'LOGIN_FIND_PWD' })
}

export function requestResetPassword(params: { PHONENUM: string; PASSWORD: string; PHONECODE: string }) {
  return requestService('app3000005', params)
}

export function requestChangeLoginPassword(params: { OLDPASSWORD: string; NEWPASSWORD: string }) {
  return requestService('70000003', params)
}

export type CancelAccountInfo = {
  /** 1 while an application to cancel the account is pending. */
  lcsCloseAccountApplyState?: number
}

export const requestCancelAccountInfo = () =>
  requestData<CancelAccountInfo>('/wd/LcsUnsubscribe/queryLcsUnsubscribeInfo')

const requestCancellation = (operation: string, params: Params = {}) =>
  requestStrictly(`/fundmobile/rest/wd/LcsUnsubscribe/${operation}`, params)

/** The server sends the code to the signed-in advisor's own phone. */
export const cancelAccountSendMobileCode = () => requestCancellation('sendMobileCode')
export const requestCancelAccountApplySubmit = (params: { phoneNum: string; phoneCode: string }) =>
  requestCancellation('sendApplication', params)
export const requestCancelAccountApplyWithdrawal = () => requestCancellation('recallUnsubscribe')
