import { requestCoutomerReMark } from '@/core/requests/customers'
import { AppEvents, EventBus } from './appEvents'
import { inTurn } from './inTurn'

export const REMARK_LENGTH = 20

/** Saves an advisor's remark on a friend, and tells all screens that show it. */
export async function saveRemark(userId: string, remark: string): Promise<void> {
  await inTurn(`remark on ${userId}`, () => requestCoutomerReMark({ customerId: userId, remark }))
  EventBus.emit(AppEvents.OnRemarkSaved, { userId, remark })
}
