import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

const texts = ['currentStar', 'nextStar', 'fundQualificationCertificate', 'nextRatingDate'] as const
const figures = [
  'upgradeProgress',
  'stockScale',
  'stockScaleTarget',
  'stockScaleProgress',
  'stockCustomerNum',
  'stockCustomerNumTarget',
  'stockCustomerNumProgress',
  'fundQualificationCertificateProgress',
  'groupSubscribeAwardTarget',
] as const

/**
 * The advisor's grade, "1" (without a star) to "6", and how near the next one is. Scales are in 万; progress is a ratio,
 * which may exceed 1.
 */
export type StarDetail = Texts<(typeof texts)[number]> & Figures<(typeof figures)[number]>

export async function requestStarWealthDetail(): Promise<StarDetail> {
  const detail = await requestRecord<Reply<keyof StarDetail>>('/star/detail')
  return { ...readTexts(detail, texts), ...readFigures(detail, figures) }
}

export function useQueryStarWealthDetail() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthDetail, userId],
    queryFn: requestStarWealthDetail,
    enabled: isLogin,
  })
}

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

const counts = ['groupSubscribeAward', 'tervaleHealthGiftsNum', 'bizcollegeGoldNum'] as const
const services = [
  'exclusiveTouguServeGroup',
  'exclusiveCustomerService',
  'fundQualificationKaoZhengServe',
  'fundQualificationGuaKaoServe',
  'briselClub',
] as const

/** What the advisor's grade brings: an award in percent, gifts and coins by number, and services, held where "1". */
export type StarPrivilegeCriteria = Figures<(typeof counts)[number]> & Texts<(typeof services)[number]>

export async function requestStarWealthPrivilege(): Promise<StarPrivilegeCriteria | null> {
  const criteria = await requestData<Reply<keyof StarPrivilegeCriteria>>('/star/criterionPower')
  return criteria && { ...readFigures(criteria, counts), ...readTexts(criteria, services) }
}

export function useQueryStarWealthPrivilege() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthPrivilege, userId],
    queryFn: requestStarWealthPrivilege,
    enabled: isLogin,
  })
}

const configTexts = ['quanyiName', 'qrCodeUrl', 'qrCodeState'] as const
/** Where a privilege is explained. State "0": its QR code isn't set up yet. */
export type PrivilegeConfig = Texts<(typeof configTexts)[number]>

export async function requestStarPrivilegeConfig(params: { quanyiCode: PrivilegeCode }) {
  const config = await requestData<Reply<keyof PrivilegeConfig>>('/star/findQuanyiByCode', params)
  return config && readTexts(config, configTexts)
}

export function useQueryStarPrivilegeConfig(quanyiCode: PrivilegeCode | null) {
  return useQuery({
    queryKey: [QueryKeys.StarPrivilegeConfig, quanyiCode],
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
