import { pushTo } from '@/core/navigation'
import type { VQPlaneSchedule, VQSex } from '@/screens/planning/planningCodes'

export const VQ_PENSION_PLAN_MAIN_PAGE = 'VQPensionPlanMainPage'

/** The place where a pension plan was begun: in the friend's plans (`History`), or anywhere else. */
export const VQYLSchedule = { Home: '0', History: '1' } as const
export type VQYLSchedule = (typeof VQYLSchedule)[keyof typeof VQYLSchedule]

export type PensionRouteParams = {
  /** The customer of a new plan. */
  createProfile?: { customerId: string; customerName: string; gender?: VQSex }
  /** The plan to go on with. */
  history?: { customerId: string; memberType: string; planId: string }
  schedule: VQPlaneSchedule
  pageRoute: VQYLSchedule
}

export const pushToVQPensionMainScreen = pushTo<PensionRouteParams>(VQ_PENSION_PLAN_MAIN_PAGE)
