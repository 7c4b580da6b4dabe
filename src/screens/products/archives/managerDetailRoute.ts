import { pushTo } from '@/core/navigation'

export const MANAGER_DETAIL = 'ManagerDetail'

/** The fund through which the manager was found, and the manager's own code. */
export type ManagerDetailRouteParams = { fundCode: string; personalCode: string }

export const pushToManagerDetailScreen = pushTo<ManagerDetailRouteParams>(MANAGER_DETAIL)
