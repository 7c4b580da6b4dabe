/*
 * Opens the content behind a clue, by its type. Plans go to openPlan, which picks a screen from
 * the plan's state, and everything else goes to openMaterial. Both need the loaded details, so a
 * caller has to fetch them first.
 */
import type { Navigation } from '@/core/navigation'
import type { ClueDetail } from '@/core/requests/clues'
import { NewspaperType } from '@/core/requests/materials'
import { nativeToast } from '@/platform/host'
import { pushToEduPlanDetail } from '@/screens/goalPlans/education/educationPreviewRoute'
import { pushToFreedomPlanDetailScreenWithResult } from '@/screens/goalPlans/freedom/freedomPreviewRoute'
import { pushToPensionPlanResultScreenWithRequest } from '@/screens/goalPlans/pension/pensionResultRoute'
import { VQYLSchedule } from '@/screens/goalPlans/pension/pensionRoute'
import {
  PlanDetailBackRouteFlag,
  PlanDetailBackRouteFlagValue,
  pushToVQMainPlanDetailScreen,
} from '@/screens/planning/hub/planDetailRoute'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { pushToInsuranceAnalysisScreen } from '@/screens/securityPlan/analysis/analysisRoute'
import { openMaterial } from '../sharing/openMaterial'

const { FamilyPlan, FreedomPlan, Video, Article } = NewspaperType

type Clue = { type: number; id: string; detail: ClueDetail }

/** Opens the shared content. */
export function openClue(navigation: Navigation, { type, id, detail }: Clue) {
  // Shared, changeable state, set before any push so that the screen that opens can already read
  // where the user came from.
  PlanDetailBackRouteFlag.value = PlanDetailBackRouteFlagValue.FromMarketingCluesDetail
  // A range test, so it depends on the plan types being numbered in one run from FamilyPlan to
  // FreedomPlan. A new type numbered between them is treated as a plan.
  if (type >= FamilyPlan && type <= FreedomPlan) return openPlan(navigation, type, detail)
  // The details of the app's own videos and articles have another id than their entry in the list.
  const shownId = type === Video || type === Article ? detail.id : id
  openMaterial(navigation, { type, id: shownId, articleUrl: detail.wechatUrl })
}

/** Opens the plan or, if it isn't finished, its questions. */
function openPlan(navigation: Navigation, type: number, { planId, customerId, isPlanMade, isDeleted }: ClueDetail) {
  // Tested first, so a deleted plan shows a toast and opens nothing, finished or not.
  if (isDeleted) return nativeToast('该方案已被删除')
  // Each case returns. A finished plan of a type without a case, such as FamilyPlan, leaves the
  // switch and goes on to the last line.
  if (isPlanMade) {
    switch (type) {
      case NewspaperType.SecurityPlan:
        return pushToInsuranceAnalysisScreen(navigation, { customerId })
      case NewspaperType.EducationPlan:
        return pushToEduPlanDetail(navigation, { planId })
      case NewspaperType.PensionPlan:
        return pushToPensionPlanResultScreenWithRequest(
          navigation,
          { planId },
          VQPlaneSchedule.NewCreate,
          VQYLSchedule.Home,
        )
      case NewspaperType.FreedomPlan:
        return pushToFreedomPlanDetailScreenWithResult(navigation, { planId, customerId: Number(customerId) })
    }
  }
  // Reached by unfinished plans and by finished ones without a case. This route takes customerId
  // as a number.
  pushToVQMainPlanDetailScreen(navigation, { customerId: Number(customerId) })
}
