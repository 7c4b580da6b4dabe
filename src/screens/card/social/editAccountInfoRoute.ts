import { type Navigation, pushToScreen } from '@/core/navigation'

export const EDIT_ACCOUNT_INFO = 'EditAccountInfo'

export function pushToEditAccountInfoScreen(navigation: Navigation) {
  pushToScreen(navigation, EDIT_ACCOUNT_INFO)
}
