import { inTurn } from '@/core/inTurn'
import { plansOf } from '@/screens/planning/plansOf'

type PlanIds = { planId: string; memberId: string }

/**
 * Sends the changes of a plan one after the other. The first reply gives a new plan its id; another request sent
 * without it would begin a second plan.
 */
export function planWriter(customerId: number | string, known: Partial<PlanIds>) {
  let ids: PlanIds = { planId: '', memberId: '', ...known }
  return <Reply extends Partial<PlanIds>>(request: (ids: PlanIds) => Promise<Reply>): Promise<Reply> =>
    inTurn(plansOf(customerId), async () => {
      const reply = await request(ids)
      ids = { planId: ids.planId || reply.planId || '', memberId: reply.memberId || ids.memberId }
      return reply
    })
}
export type PlanWriter = ReturnType<typeof planWriter>
