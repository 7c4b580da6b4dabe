/*
 * Estimates the cost of a child's education, reckons an investment towards it and keeps the
 * resulting plans. The compute routes work from the request's parameters and look up no plan.
 * Saving and generating go through answered, which creates or updates a plan, while viewing,
 * sharing and deleting need an existing one.
 */
import { type Area, type Call, ok, refuse } from '../area'
import {
  educationGoal,
  educationPlans,
  showEducationAnswers,
  showEducationPlan,
  stagesAhead,
} from '../data/educationPlans'
import { answer, makePlan } from '../data/goalPlans'
import { investmentFault, readInvestment, reckon } from '../data/investing'
import { findPlanCustomer } from '../data/planCustomers'

const planOf = ({ params }: Call) => educationPlans.find(params.planId) ?? refuse('方案不存在')

/** Stores the answers in their plan, or in a new one if there is no id. */
function answered(call: Call) {
  // Takes planId out so that it isn't stored among the answers.
  const { planId, ...answers } = call.params
  // Checked for existing plans too, so an unknown customer is refused before any answer is stored.
  const customer = findPlanCustomer(answers.customerId) ?? refuse('客户不存在')
  return planId ? answer(planOf(call), answers) : educationPlans.add(customer, answers, false)
}

/** Plans for a child's education. */
export const area: Area = {
  rest: {
    '/vq/children/multiEduLocationList': ({ params }) => ok(stagesAhead(params)),
    '/vq/children/educationCostRequired/compute': ({ params }) =>
      ok({ estimatedEducationCosts: educationGoal(params).target }),
    '/vq/children/outIncomeRate/compute': ({ params }) => {
      const fault = investmentFault(params)
      return fault ? refuse(fault) : ok({ ...reckon(readInvestment(params), educationGoal(params)), generate: '1' })
    },
    '/vq/children/saveEduInfo': (call) => {
      // The member id is the customer's id with a 2 appended as text: customer 17 gives 172.
      const { id, customerId } = answered(call)
      return ok({ planId: Number(id), memberId: Number(`${customerId}2`) })
    },
    '/vq/children/generateProgramme': (call) => ok(showEducationPlan(makePlan(answered(call)))),
    '/vq/children/waitCompleteEduPlan': (call) => ok(showEducationAnswers(planOf(call))),
    '/vq/children/palnDetails': (call) => ok(showEducationAnswers(planOf(call))),
    '/vq/children/shareProgramme': (call) => ok(showEducationPlan(planOf(call))),
    '/vq/children/delPlan': (call) => {
      // Only marks the plan; its record isn't removed here.
      planOf(call).isDeleted = true
      return ok(1)
    },
  },
}
