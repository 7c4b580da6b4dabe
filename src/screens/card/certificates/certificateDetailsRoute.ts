import { pushTo } from '@/core/navigation'
import type { MyCertificate } from '@/core/requests/certificates'

export const CERTIFICATE_DETAILS = 'CertificateDetails'

export type CertificateDetailsParams = {
  /** True for a refused certificate, which can be corrected. */
  isNeedEdit: boolean
  listItem: MyCertificate
}

export const pushToCertificateDetailsScreen = pushTo<CertificateDetailsParams>(CERTIFICATE_DETAILS)
