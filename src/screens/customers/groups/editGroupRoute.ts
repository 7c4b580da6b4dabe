import { type Navigation, pushToScreen } from '@/core/navigation'

/** `callback` runs each time the editor is left, for one of its own screens or for good. */
export type EditGroupParams = { callback?: () => void }

export function pushToEditGroupScreen(navigation: Navigation, params: EditGroupParams) {
  pushToScreen(navigation, 'CustomerEditGroup', params)
}
