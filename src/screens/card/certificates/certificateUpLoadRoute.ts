import { pushTo } from '@/core/navigation'
import type { CertificateType } from '@/core/requests/certificates'

export const CERTIFICATE_UP_LOAD = 'CertificateUpLoad'

export type CertificateUpLoadParams = { level2List: CertificateType }

export const pushToCertificateUpLoadScreen = pushTo<CertificateUpLoadParams>(CERTIFICATE_UP_LOAD)
