import { type Navigation, pushToScreen } from '@/core/navigation'
import type { WhiteListTestStatus } from '@/core/requests/whiteList'

export const EDIT_APPLICATION = 'EditApplication'

export type EditApplicationParams = { testStatus: WhiteListTestStatus | null }

export function pushToEditApplicationScreen(navigation: Navigation, params: EditApplicationParams) {
  pushToScreen(navigation, EDIT_APPLICATION, params)
}
