import { type Navigation, pushToScreen } from '@/core/navigation'
import type { MyCertificate } from '@/core/requests/certificates'

export const CERTIFICATE_DETAILS = 'CertificateDetails'

export type CertificateDetailsParams = {
  /** To be corrected and handed in again. */
  isNeedEdit: boolean
  listItem: MyCertificate
}

export function pushToCertificateDetailsScreen(navigation: Navigation, params: CertificateDetailsParams) {
  pushToScreen(navigation, CERTIFICATE_DETAILS, params)
}
