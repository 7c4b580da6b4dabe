import { type Area, type Call, ok, refuse } from '../area'
import { drawingCost, freedomPlans, reckonFreedom, showFreedomPlan } from '../data/freedomPlans'
import { makePlan } from '../data/goalPlans'
import { investmentFault } from '../data/investing'
import { findPlanCustomer } from '../data/planCustomers'

function reckonGoal({ params }: Call) {
  const fault = investmentFault(params)
  return fault ? refuse(fault) : ok(reckonFreedom(params))
}

const planOf = ({ params }: Call) => freedomPlans.find(params.planId) ?? refuse('方案不存在')

/** Plans for a goal, which is either a sum or a monthly amount between two ages. */
export const area: Area = {
  rest: {
    '/vq/wealth/getInTargetAmount': ({ params }) => ok({ inTargetAmount: drawingCost(params) }),
    '/vq/wealth/getStageGoalRate': reckonGoal,
    '/vq/wealth/compute': reckonGoal,
    '/vq/wealth/generateProgramme': (call) => {
      const { planId, ...answers } = call.params
      const customer = findPlanCustomer(answers.customerId) ?? refuse('客户不存在')
      const plan = planId ? makePlan(planOf(call), answers) : freedomPlans.add(customer, answers)
      return ok(showFreedomPlan(plan))
    },
    '/vq/wealth/shareProgramme': (call) => ok(showFreedomPlan(planOf(call))),
    /** The plan has been stored when it was made, so there is nothing left to do. */
    '/vq/wealth/saveProgramme': (call) => ok({ planId: planOf(call).id }),
    '/vq/wealth/deleteProgramme': (call) => {
      planOf(call).isDeleted = true
      return ok(1)
    },
  },
}
