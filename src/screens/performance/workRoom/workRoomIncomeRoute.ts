/*
 * Names the two studio income screens and builds the functions that open them; the detail screen
 * needs a month and its label, the list nothing.
 */
import { pushTo } from '@/core/navigation'
import type { StudioMonthFee } from '@/core/requests/studio'

export const WORK_ROOM_INCOME_LIST = 'WrokRoomIncomeList'
export const WORK_ROOM_INCOME_DETAIL = 'WrokRoomFapIncomeDetail'
export const pushToWrokRoomIncomeListScreen = pushTo(WORK_ROOM_INCOME_LIST)

/** A month, with its name as the list shows it. */
export type WorkRoomIncomeDetailParams = { serviceCharge: StudioMonthFee; monthStr: string }

export const pushToWrokRoomFapIncomeDetailScreen = pushTo<WorkRoomIncomeDetailParams>(WORK_ROOM_INCOME_DETAIL)
