type PlanIds = { planId: string; memberId: string }

/**
 * What changes a plan goes out one after the other: the first request gives a new plan its id, and another one sent
 * without it would begin a second plan.
 */
export function planWriter(known: Partial<PlanIds>) {
  let ids: PlanIds = { planId: '', memberId: '', ...known }
  let last: Promise<unknown> = Promise.resolve()

  return function write<Reply extends Partial<PlanIds>>(request: (ids: PlanIds) => Promise<Reply>): Promise<Reply> {
    const reply = last.then(() => request(ids))
    last = reply.then(
      ({ planId, memberId }) => {
        ids = { planId: planId || ids.planId, memberId: memberId || ids.memberId }
      },
      () => {}, // whoever asked is told
    )
    return reply
  }
}
export type PlanWriter = ReturnType<typeof planWriter>
