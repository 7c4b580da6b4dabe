import { type Navigation, pushToScreen } from '@/core/navigation'
import type { SocialInfo } from '@/core/requests/personalCard'

export const EDIT_ACCOUNT_INFO = 'EditAccountInfo'

export type EditAccountInfoParams = {
  socialInfo?: SocialInfo
  /** Given what was saved. */
  onCallBack?: (saved: SocialInfo) => void
}

export function pushToEditAccountInfoScreen(navigation: Navigation, params: EditAccountInfoParams) {
  pushToScreen(navigation, EDIT_ACCOUNT_INFO, params)
}
