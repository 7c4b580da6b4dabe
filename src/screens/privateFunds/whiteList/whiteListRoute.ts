import { type Navigation, pushToScreen } from '@/core/navigation'
import type { WhiteListTestStatus } from '@/core/requests/whiteList'

export const PRIVATE_WHITE_LIST_ENTER = 'PrivateWhiteListEnter'
export const PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE = 'PrivateWhiteListUploadCertificate'
export const PRIVATE_WHITE_LIST_PRVIEW_RESULT = 'PrivateWhiteListPrviewResult'

export function pushToPrivateWhiteListEnterScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_ENTER)
}

export function pushToPrivateWhiteListUploadCertificateScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE)
}

export type PrivateWhiteListPrviewResultParams = WhiteListTestStatus & {
  /** Opened from the editor of the tools, to which its buttons then go back. */
  isFromApplication: boolean
}

export function pushToPrivateWhiteListPrviewResultScreen(
  navigation: Navigation,
  params: PrivateWhiteListPrviewResultParams,
) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_PRVIEW_RESULT, params)
}
