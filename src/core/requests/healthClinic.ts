import { useQuery } from '@tanstack/react-query'
import { useRefetchAtVisit } from '../query/queryHooks'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { requestData } from './requestData'

// Partners diagnose what an advisor's friends hold, single funds, and insurance policies. The server knows who may use
// their pages, and where these are.

type ClinicRights = { hasNeritaAuth?: unknown; hasNeritaQuota?: unknown; hasUQAuth?: unknown }

export const queryVqHealthClinicAuth = () => requestData<ClinicRights>('/vq/healthClinic/getServerAuth')

export function queryVqHealthClinicDiagnosisUrl(promoCode: string) {
  return requestData<{ positionDiagnosisUrl?: string }>('/vq/healthClinic/getNeritaPositionDiagnosisUrl', { promoCode })
}

export const queryVqHealthClinicFundSearchUrl = () =>
  requestData<{ fundSearchUrl?: string }>('/vq/healthClinic/getNeritaFundSearchUrl')

export const queryVqHealthClinicUQJumpUrl = (promoCode: string) =>
  requestData<{ pageUrl?: string }>('/vq/healthClinic/getUQJumpUrl', { promoCode })

type Advisor = { promoCode: string }
type Fresh = { staleTime: number }

export const useQueryVqHealthClinicAuth = ({ promoCode, staleTime }: Advisor & Fresh) =>
  useQuery({
    queryKey: [QueryKeys.VqHealthClinicAuth, promoCode],
    queryFn: queryVqHealthClinicAuth,
    enabled: promoCode !== '',
    staleTime,
  })

export const useQueryVqHealthClinicDiagnosisUrl = ({
  promoCode,
  hasNeritaAuth,
}: Advisor & { hasNeritaAuth: boolean }) =>
  useQuery({
    queryKey: [QueryKeys.VqHealthClinicDiagnosisUrl, promoCode],
    queryFn: () => queryVqHealthClinicDiagnosisUrl(promoCode),
    enabled: promoCode !== '' && hasNeritaAuth,
  })

export const useQueryVqHealthClinicFundSearchUrl = ({ hasNeritaAuth, staleTime }: Fresh & { hasNeritaAuth: boolean }) =>
  useQuery({
    queryKey: [QueryKeys.VqHealthClinicFundSearchUrl, hasNeritaAuth],
    queryFn: queryVqHealthClinicFundSearchUrl,
    staleTime,
  })

export const useQueryVqHealthClinicUQJumpUrl = ({
  promoCode,
  hasUQAuth,
  staleTime,
}: Advisor & Fresh & { hasUQAuth: boolean }) =>
  useQuery({
    queryKey: [QueryKeys.VqHealthClinicYDJumpUrl, promoCode],
    queryFn: () => queryVqHealthClinicUQJumpUrl(promoCode),
    enabled: promoCode !== '' && hasUQAuth,
    staleTime,
  })

/**
 * The partners' pages for the signed-in advisor; an address is absent until it is known. All are asked for again at each
 * `visit` (see `useVisit`), where one is given.
 */
export function useHealthClinic(visit = 0) {
  const promoCode = useLogin().userInfo?.promoCode ?? ''
  const rights = useQueryVqHealthClinicAuth({ promoCode, staleTime: 0 })
  const hasNeritaAuth = Boolean(rights.data?.hasNeritaAuth)
  const hasUQAuth = Boolean(rights.data?.hasUQAuth)
  const holdings = useQueryVqHealthClinicDiagnosisUrl({ promoCode, hasNeritaAuth })
  const funds = useQueryVqHealthClinicFundSearchUrl({ hasNeritaAuth, staleTime: 0 })
  const policies = useQueryVqHealthClinicUQJumpUrl({ promoCode, hasUQAuth, staleTime: 30_000_000 })
  useRefetchAtVisit(visit, [rights, holdings, funds, policies])
  return {
    hasNeritaAuth,
    hasNeritaQuota: Boolean(rights.data?.hasNeritaQuota),
    hasUQAuth,
    holdAnalysisUrl: holdings.data?.positionDiagnosisUrl,
    fundDiagnosisUrl: funds.data?.fundSearchUrl,
    guaranteeDiagnosisUrl: policies.data?.pageUrl,
  }
}
