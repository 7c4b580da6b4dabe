import { pushTo } from '@/core/navigation'

export const CERTIFICATE_LIST = 'CertificateList'
export const pushToCertificateListScreen = pushTo(CERTIFICATE_LIST)
