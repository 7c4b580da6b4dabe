/*
 * Asks the server for the advisor's star grade, its privileges, the explanation of a single
 * privilege and whether gifts wait, and wraps each request in a query hook. Replies pass through
 * readers that fix their shape, except the gift check, which hands its data on as sent. Queries
 * about the advisor are keyed by user ID and wait for the login, so one user's cached result isn't
 * shown to another; explanations are keyed by privilege code alone.
 */
import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { figure, optional, record, requestData, requestRecord, text } from './requestData'

/** The advisor's grade and the way to the next one. Scales are in 万; progress is a ratio, which may exceed 1. */
const readDetail = record({
  /** "1" (without a star) to "6". */
  currentStar: text,
  nextStar: text,
  fundQualificationCertificate: text,
  nextRatingDate: text,
  upgradeProgress: figure,
  stockScale: figure,
  stockScaleTarget: figure,
  stockScaleProgress: figure,
  stockCustomerNum: figure,
  stockCustomerNumTarget: figure,
  stockCustomerNumProgress: figure,
  fundQualificationCertificateProgress: figure,
  groupSubscribeAwardTarget: figure,
})
export type StarDetail = ReturnType<typeof readDetail>

/**
 * Without data this throws and the query ends as an error. `readDetail` alone would turn a missing
 * reply into a record of empty texts and nulls, which looks like a real grade.
 */
export const requestStarWealthDetail = async () => readDetail(await requestRecord('/star/detail'))

export function useQueryStarWealthDetail() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthDetail, userId],
    queryFn: requestStarWealthDetail,
    enabled: isLogin,
  })
}

/**
 * The codes that `requestStarPrivilegeConfig` sends to the server, so the values must match what
 * it knows. `as const` keeps them literal; without it the type of the same name below would widen
 * to `string`.
 */
export const PrivilegeCode = {
  GroupAward: 'group_subscribe_award',
  HealthGifts: 'tervale_health_gifts_num',
  CollegeGold: 'bizcollege_gold_num',
  TouguServeGroup: 'exclusive_tougu_serve_group',
  CustomerService: 'exclusive_customer_service',
  KaoZhengServe: 'fund_qualification_kao_zheng_serve',
  GuaKaoServe: 'fund_qualification_gua_kao_serve',
  IpForgeResource: 'ip_forge_resource',
  BriselClub: 'brisel_club',
} as const
export type PrivilegeCode = (typeof PrivilegeCode)[keyof typeof PrivilegeCode]

/** The privileges of the advisor's grade. Services are held where "1". */
const readPrivileges = record({
  /** In percent. */
  groupSubscribeAward: figure,
  tervaleHealthGiftsNum: figure,
  bizcollegeGoldNum: figure,
  exclusiveTouguServeGroup: text,
  exclusiveCustomerService: text,
  fundQualificationKaoZhengServe: text,
  fundQualificationGuaKaoServe: text,
  briselClub: text,
})
export type StarPrivilegeCriteria = ReturnType<typeof readPrivileges>

export const requestStarWealthPrivilege = async () =>
  optional(readPrivileges)(await requestData('/star/criterionPower'))

export function useQueryStarWealthPrivilege() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthPrivilege, userId],
    queryFn: requestStarWealthPrivilege,
    enabled: isLogin,
  })
}

/** The explanation of a privilege. */
const readConfig = record({
  quanyiName: text,
  qrCodeUrl: text,
  /** "0": the QR code isn't set up yet. */
  qrCodeState: text,
})
export type PrivilegeConfig = ReturnType<typeof readConfig>

export const requestStarPrivilegeConfig = async (params: { quanyiCode: PrivilegeCode }) =>
  optional(readConfig)(await requestData('/star/findQuanyiByCode', params))

/**
 * Pass null while no privilege is chosen: the query then stays idle, and starts once a code
 * arrives.
 */
export function useQueryStarPrivilegeConfig(quanyiCode: PrivilegeCode | null) {
  return useQuery({
    queryKey: [QueryKeys.StarPrivilegeConfig, quanyiCode],
    // The assertion relies on `enabled` below. A manual `refetch` ignores `enabled`, so it must
    // not be called while the code is null.
    queryFn: () => requestStarPrivilegeConfig({ quanyiCode: quanyiCode! }),
    enabled: quanyiCode !== null,
  })
}

/** `isActivate` 1: health gifts wait to be activated. */
export const requestPrivilegeGiftActivate = () =>
  requestData<{ isActivate?: unknown }>('/star/checkUserGiftNotActivate')

export function useQueryPrivilegeGiftActivate() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.PrivilegeGiftActivate, userId],
    queryFn: requestPrivilegeGiftActivate,
    enabled: isLogin,
  })
}
