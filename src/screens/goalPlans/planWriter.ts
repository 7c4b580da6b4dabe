import { inTurn } from '@/core/inTurn'

type PlanIds = { planId: string; memberId: string }

let writers = 0

/**
 * What changes a plan goes out one after the other: the first request gives a new plan its id, and another one sent
 * without it would begin a second plan.
 */
export function planWriter(known: Partial<PlanIds>) {
  let ids: PlanIds = { planId: '', memberId: '', ...known }
  const subject = `plan ${++writers}`
  return <Reply extends Partial<PlanIds>>(request: (ids: PlanIds) => Promise<Reply>): Promise<Reply> =>
    inTurn(subject, async () => {
      const reply = await request(ids)
      ids = { planId: reply.planId || ids.planId, memberId: reply.memberId || ids.memberId }
      return reply
    })
}
export type PlanWriter = ReturnType<typeof planWriter>
