import { type Navigation, pushToScreen } from '@/core/navigation'

export const MANAGER_DETAIL = 'ManagerDetail'

/** The fund through which the manager was found, and the manager's own code. */
export type ManagerDetailRouteParams = { fundCode: string; personalCode: string }

export function pushToManagerDetailScreen(navigation: Navigation, params: ManagerDetailRouteParams) {
  pushToScreen(navigation, MANAGER_DETAIL, params)
}
