import { type Navigation, pushToScreen } from '@/core/navigation'
import type { WorkRoomData } from '@/core/requests/studio'

export const WORK_ROOM_MANAGEMENT = 'WorkRoomManagement'
export const WORK_ROOM_METHOD = 'WorkRoomMethod'

export type WorkRoomManagementParams = { workRoomData?: WorkRoomData }

export function pushToWorkRoomManagementScreen(navigation: Navigation, params: WorkRoomManagementParams) {
  pushToScreen(navigation, WORK_ROOM_MANAGEMENT, params)
}

export function pushToWorkRoomMethodScreen(navigation: Navigation) {
  pushToScreen(navigation, WORK_ROOM_METHOD)
}
