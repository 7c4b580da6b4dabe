import { type Area, type Call, ok, refuse } from '../area'
import { answer, latestAnswers, makePlan } from '../data/goalPlans'
import { investmentFault, readInvestment, reckon } from '../data/investing'
import { pensionGap, pensionPlans, showPensionPlan } from '../data/pensionPlans'
import { findPlanCustomer } from '../data/planCustomers'

function planOf({ params }: Call) {
  const plan = pensionPlans.find(params.planId)
  return plan && !plan.isDeleted ? plan : refuse('该方案已被删除')
}

/** Plans for retirement. Each step of the questions is stored in the plan. */
export const area: Area = {
  rest: {
    '/vq/pension/pensionGap': (call) => {
      const { planId, ...needs } = call.params
      const customer = findPlanCustomer(needs.customerId) ?? refuse('客户不存在')
      const plan = planId ? answer(planOf(call), needs) : pensionPlans.add(customer, needs, false)
      const { outPensionGap, ...months } = pensionGap(needs).shown
      const ids = { planId: Number(plan.id), memberId: Number(`${customer.id}${needs.memberType}`) }
      return ok({ ...ids, ...months, pensionGap: outPensionGap })
    },
    '/vq/pension/pensionYield': (call) => {
      const { planId: _, ...investment } = call.params
      const fault = investmentFault(investment)
      if (fault) refuse(fault)
      const answers = latestAnswers(answer(planOf(call), investment))
      return ok(reckon(readInvestment(investment), pensionGap(answers).goal))
    },
    '/vq/pension/generatePensionPlan': (call) => ok(showPensionPlan(makePlan(planOf(call)))),
    '/vq/pension/memberPensionInfo': (call) => ok(showPensionPlan(planOf(call))),
    '/vq/pension/deletePensionPlan': (call) => {
      planOf(call).isDeleted = true
      return ok({ result: 1 })
    },
  },
}
