import { type Navigation, pushToScreen } from '@/core/navigation'

export const CUSTOMER_EDIT_GROUP = 'CustomerEditGroup'

/** `callback` runs each time the editor is left, for one of its own screens or for good. */
export type EditGroupParams = { callback?: () => void }

export function pushToEditGroupScreen(navigation: Navigation, params: EditGroupParams) {
  pushToScreen(navigation, CUSTOMER_EDIT_GROUP, params)
}
