import { ovlRequest } from '../http/client'
import { NETWORK_BUSYNESS } from '../http/errors'
import { currentSession, isCurrentSession } from '../http/session'
import { requestData } from '../requests/requestData'
import type { PermissionEntry } from './permissions'
import { toUser, type User, type UserInfoReturn } from './userRecord'

export type { User } from './userRecord'

/** The signed-in advisor's record, with the permissions. */
export async function requestMe(): Promise<User> {
  const list = await requestData<{ permissions?: PermissionEntry[] | null }>('/wd/perm/permissionList')
  const user = await requestUserInfo()
  return { ...user, permissions: list?.permissions ?? [] }
}

async function requestUserInfo(): Promise<User> {
  const reply = await ovlRequest<{ RETURN?: UserInfoReturn | null }>({
    path: '/fundmobile/mobile/service',
    params: { KEY: 'Y', SERVERID: '999999' },
  })
  const user = toUser(reply.RETURN, new Date())
  if (!user) throw new Error(NETWORK_BUSYNESS)
  return user
}

/** `hasAuth` is 0 when the account is barred from the app. */
export function requestBlacklist(): Promise<{ hasAuth?: number } | null> {
  return requestData('/fund/lcsUser/checkBlacklist')
}

/** The signature with which the advisor signs in to the instant messages. */
export function requestImUserSig(): Promise<unknown> {
  return requestData('/txCloud/im/userSig/genUserSig')
}

export function requestPersonShortInfo(): Promise<unknown> {
  return requestData('/wd/MyPlanner/queryPersonShortInfo')
}

/** The figures of the "mine" tab; amounts in yuan. */
export type PlannerData = {
  firstInvestUsersMonth?: string | number
  stockAmountAddMonth?: string | number
  visitorNumsYest?: string | number
  visitorCountYest?: string | number
}

export function requestPlannerDataList(): Promise<PlannerData | null> {
  return requestData('/wd/MyPlanner/queryPlannerDataList')
}

let cached: User | null = null

/** Keeps a copy, so that later changes to the caller's record have no effect here. */
export function setUser(user: User) {
  cached = structuredClone(user)
}

/** A copy of the advisor's record. It is loaded from the server if none is kept. */
export async function getUser(): Promise<User> {
  return cached ? structuredClone(cached) : refreshUser()
}

export async function refreshUser(): Promise<User> {
  const session = currentSession()
  const user = await requestMe()
  // After a sign-out meanwhile, the record must not be used for the next advisor.
  if (isCurrentSession(session)) setUser(user)
  return user
}

export function clearUser() {
  cached = null
}
