import { type Navigation, pushToScreen } from '@/core/navigation'
import type { StudioMonthFee } from '@/core/requests/studio'

export const WORK_ROOM_INCOME_LIST = 'WrokRoomIncomeList'
export const WORK_ROOM_INCOME_DETAIL = 'WrokRoomFapIncomeDetail'

export function pushToWrokRoomIncomeListScreen(navigation: Navigation) {
  pushToScreen(navigation, WORK_ROOM_INCOME_LIST)
}

/** A month of the list, and what the list calls it. */
export type WorkRoomIncomeDetailParams = { serviceCharge: StudioMonthFee; monthStr: string }

export function pushToWrokRoomFapIncomeDetailScreen(navigation: Navigation, params: WorkRoomIncomeDetailParams) {
  pushToScreen(navigation, WORK_ROOM_INCOME_DETAIL, params)
}
