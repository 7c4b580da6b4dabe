import { pushTo } from '@/core/navigation'

export const QUALIFICATION_CERTIFICATE = 'QualificationCertificate'
export const pushToQualificationCertificateScreen = pushTo(QUALIFICATION_CERTIFICATE)
