import { type Navigation, pushToScreen } from '@/core/navigation'

export const CERTIFICATE_LIST = 'CertificateList'

export function pushToCertificateListScreen(navigation: Navigation) {
  pushToScreen(navigation, CERTIFICATE_LIST)
}
