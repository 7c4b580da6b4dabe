import { inTurn } from '@/core/inTurn'
import { requestCoutomerReMark } from '@/core/requests/customers'
import { createSharedState } from '@/core/sharedState'

export const REMARK_LENGTH = 20

const latest = createSharedState<{ userId: string; remark: string } | null>(null)

/** The remark saved last on any screen, so that open lists show it too. */
export const useLatestRemark = latest.useValue

export async function saveRemark(userId: string, remark: string): Promise<void> {
  await inTurn(`remark on ${userId}`, () => requestCoutomerReMark({ customerId: userId, remark }))
  latest.set({ userId, remark })
}
