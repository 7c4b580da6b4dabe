import { type Area, ok, refuse } from '../area'
import { addFreedomPlan, showFreedomPlan, usualFreedomAnswers } from '../data/freedomPlans'
import { addPlanCustomer, type PlanCustomer } from '../data/planCustomers'
import { readyEducationPlan, readyPensionPlan } from '../data/readyPlans'
import { keep, usualPlan } from '../data/securityPlans'
import { showSecurityPlan } from '../data/securityResult'

const makers: Record<string, (customer: PlanCustomer) => unknown> = {
  '0': readyEducationPlan,
  '1': (customer) => showSecurityPlan(keep(usualPlan(customer))),
  '2': readyPensionPlan,
  '3': (customer) => showFreedomPlan(addFreedomPlan(customer, usualFreedomAnswers(customer))),
}

export const area: Area = {
  rest: {
    /** A whole plan at once: "0" education, "1" security, "2" pension, "3" freedom. */
    '/vq/autoGenerateProgramme': ({ advisor, params: { userName = '', sex, type = '' } }) => {
      const make = makers[type] ?? refuse('方案类型有误')
      if (!userName) refuse('请输入客户姓名')
      return ok(make(addPlanCustomer(advisor, { name: userName, phone: '', isMale: sex === '1' })))
    },
  },
}
