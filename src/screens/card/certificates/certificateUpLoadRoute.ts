import { type Navigation, pushToScreen } from '@/core/navigation'
import type { CertificateType } from '@/core/requests/certificates'

export const CERTIFICATE_UP_LOAD = 'CertificateUpLoad'

export type CertificateUpLoadParams = { level2List: CertificateType }

export function pushToCertificateUpLoadScreen(navigation: Navigation, params: CertificateUpLoadParams) {
  pushToScreen(navigation, CERTIFICATE_UP_LOAD, params)
}
