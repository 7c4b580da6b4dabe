import { inTurn } from '@/core/inTurn'
import { plansOf } from '@/screens/planning/plansOf'

type PlanIds = { planId: string; memberId: string }

/**
 * Sends the requests about a plan one after the other. The first reply gives a new plan its id; another request sent
 * without it would begin a second plan. Each reply names the plan with which the next request goes on.
 */
export function planWriter(customerId: number | string, planId: string, memberId = '') {
  let ids: PlanIds = { planId, memberId }
  return <Reply extends Partial<PlanIds>>(request: (ids: PlanIds) => Promise<Reply>): Promise<Reply> =>
    inTurn(plansOf(customerId), async () => {
      const reply = await request(ids)
      ids = { planId: reply.planId || ids.planId, memberId: reply.memberId || ids.memberId }
      return reply
    })
}
export type PlanWriter = ReturnType<typeof planWriter>
