import type { Navigation } from '@/core/navigation'
import { trimAllSpace } from '@/platform/formatters'
import { pushToVQEducationAnimScreen } from '@/screens/goalPlans/education/educationRoute'
import { pushToVQFreedomPlanEditScreen } from '@/screens/goalPlans/freedom/freedomRoute'
import { pushToVQPensionMainScreen, VQYLSchedule } from '@/screens/goalPlans/pension/pensionRoute'
import { pushToVQSecurityAnimScreen } from '@/screens/securityPlan/questions/securityAnimRoute'
import { VQPlaneSchedule, VQPlanType, type VQSex } from './planningCodes'

type NewPlan = {
  customerId: string
  customerName: string
  sex: VQSex
  pageRoute?: VQYLSchedule
  securitySchedule?: VQPlaneSchedule
}

/** Opens the questions of a new plan. */
export function startPlan(navigation: Navigation, type: VQPlanType, plan: NewPlan) {
  const { customerId, sex, pageRoute = VQYLSchedule.Home, securitySchedule = VQPlaneSchedule.NewCreate } = plan
  const customerName = trimAllSpace(plan.customerName)
  const schedule = VQPlaneSchedule.NewCreate
  if (type === VQPlanType.PensionPlan) {
    const createProfile = { customerId, customerName, gender: sex }
    return pushToVQPensionMainScreen(navigation, { createProfile, schedule, pageRoute })
  }
  if (type === VQPlanType.ChildrensEducation) {
    return pushToVQEducationAnimScreen(navigation, { params: { customerId, customerName, schedule, planId: '' } })
  }
  if (type === VQPlanType.FinancialFreedom) return pushToVQFreedomPlanEditScreen(navigation, { customerId, schedule })
  pushToVQSecurityAnimScreen(navigation, {
    customerId,
    customerName: plan.customerName,
    sex,
    schedule: securitySchedule,
  })
}
