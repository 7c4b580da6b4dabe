type PlanIds = { planId: string; memberId: string }

/**
 * What changes a plan goes out one after the other: the first request gives a new plan its id, and another one sent
 * without it would begin a second plan.
 */
export function planWriter(planId: string) {
  let ids: PlanIds = { planId, memberId: '' }
  let last: Promise<unknown> = Promise.resolve()

  return function write<Reply extends Partial<PlanIds>>(request: (ids: PlanIds) => Promise<Reply>): Promise<Reply> {
    const reply = last.then(() => request(ids))
    last = reply.then(
      (known) => {
        ids = { planId: known.planId || ids.planId, memberId: known.memberId || ids.memberId }
      },
      () => {}, // whoever asked is told
    )
    return reply
  }
}
export type PlanWriter = ReturnType<typeof planWriter>
