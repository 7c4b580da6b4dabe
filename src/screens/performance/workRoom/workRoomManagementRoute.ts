/*
 * Names the studio management and method screens and builds the functions that open them.
 */
import { pushTo } from '@/core/navigation'
import type { WorkRoomData } from '@/core/requests/studio'

export const WORK_ROOM_MANAGEMENT = 'WorkRoomManagement'
export const WORK_ROOM_METHOD = 'WorkRoomMethod'

/**
 * Optional: without it, members are requested without a leader's id.
 */
export type WorkRoomManagementParams = { workRoomData?: WorkRoomData }

export const pushToWorkRoomManagementScreen = pushTo<WorkRoomManagementParams>(WORK_ROOM_MANAGEMENT)
export const pushToWorkRoomMethodScreen = pushTo(WORK_ROOM_METHOD)
