import { type Navigation, pushToScreen } from '@/core/navigation'

export const QUALIFICATION_CERTIFICATE = 'QualificationCertificate'

export function pushToQualificationCertificateScreen(navigation: Navigation) {
  pushToScreen(navigation, QUALIFICATION_CERTIFICATE)
}
