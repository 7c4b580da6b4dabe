import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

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

export async function requestStarWealthDetail(): Promise<StarDetail | null> {
  const detail = await requestData<Reply<keyof StarDetail>>('/star/detail')
  return detail && { ...readTexts(detail, texts), ...readFigures(detail, figures) }
}

export function useQueryStarWealthDetail() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthDetail, userId],
    queryFn: requestStarWealthDetail,
    enabled: isLogin,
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
