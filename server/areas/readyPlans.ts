/*
 * Creates a customer and a finished plan in one request, with the usual answers in place of a
 * questionnaire. The type selects a maker, which stores the plan and returns it in the form that
 * the app shows.
 */
import { type Area, ok, refuse } from '../area'
import { educationPlans, showEducationPlan, usualEducationAnswers } from '../data/educationPlans'
import { freedomPlans, showFreedomPlan, usualFreedomAnswers } from '../data/freedomPlans'
import { pensionPlans, showPensionPlan, usualPensionAnswers } from '../data/pensionPlans'
import { addPlanCustomer, type PlanCustomer } from '../data/planCustomers'
import { keep, usualPlan } from '../data/securityPlans'
import { showSecurityPlan } from '../data/securityResult'

/**
 * The inner call adds the plan to its store and the outer one shapes the result for display.
 */
const makers: Record<string, (customer: PlanCustomer) => unknown> = {
  '0': (customer) => showEducationPlan(educationPlans.add(customer, usualEducationAnswers(customer))),
  '1': (customer) => showSecurityPlan(keep(usualPlan(customer))),
  '2': (customer) => showPensionPlan(pensionPlans.add(customer, usualPensionAnswers(customer))),
  '3': (customer) => showFreedomPlan(freedomPlans.add(customer, usualFreedomAnswers(customer))),
}

export const area: Area = {
  rest: {
    /** Makes a complete plan at once: "0" education, "1" security, "2" pension, "3" freedom. */
    '/vq/autoGenerateProgramme': ({ advisor, params: { userName = '', sex, type = '' } }) => {
      const make = makers[type] ?? refuse('方案类型有误')
      // Both checks come before addPlanCustomer, so a refused request leaves no customer behind.
      if (!userName) refuse('请输入客户姓名')
      return ok(make(addPlanCustomer(advisor, { name: userName, phone: '', isMale: sex === '1' })))
    },
  },
}
