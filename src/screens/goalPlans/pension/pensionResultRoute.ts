/*
 * Opens the result of a pension plan, either from details the caller already holds or by
 * requesting them first with a plan's id. Both ways end in `pushToVQPensionPlanResultScreen`, so
 * they share the same handling of a result that is already open.
 */
import { act } from '@/core/act'
import { type Navigation, returnToScreen } from '@/core/navigation'
import { type PensionPlanDetail, requestPensionPlanDetail } from '@/core/requests/pensionPlans'
import type { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import type { VQYLSchedule } from './pensionRoute'

export const VQ_PENSION_PLAN_RESULT = 'VQPensionPlanResult'

export type PensionResultRouteParams = {
  data: PensionPlanDetail
  schedule: VQPlaneSchedule
  pageRoute: VQYLSchedule
  isHome?: boolean
}

/** If a result is open already, it shows the new plan. */
export function pushToVQPensionPlanResultScreen(navigation: Navigation, params: PensionResultRouteParams) {
  returnToScreen(navigation, VQ_PENSION_PLAN_RESULT, params)
}

/** Opens a plan that was made before. */
export function pushToPensionPlanResultScreenWithRequest(
  navigation: Navigation,
  plan: { planId: string },
  schedule: VQPlaneSchedule,
  pageRoute: VQYLSchedule,
) {
  // Navigation waits in the callback because the result's parameters need the whole plan, not just
  // its id. `isHome` is left unset on this path.
  act('加载中..', plan, requestPensionPlanDetail, (data) =>
    pushToVQPensionPlanResultScreen(navigation, { data, schedule, pageRoute }),
  )
}
