import { pushTo } from '@/core/navigation'
import type { MyCertificate } from '@/core/requests/certificates'

export const CERTIFICATE_DETAILS = 'CertificateDetails'

export type CertificateDetailsParams = {
  /** To be corrected and handed in again. */
  isNeedEdit: boolean
  listItem: MyCertificate
}

export const pushToCertificateDetailsScreen = pushTo<CertificateDetailsParams>(CERTIFICATE_DETAILS)
