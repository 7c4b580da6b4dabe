import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { SECURITY_PLAN_COMPLETE, VQPlaneSchedule } from '@/screens/planning/planningCodes'
import type { SecurityAnimRouteParams } from './securityAnimRoute'

const FAMILY = '0'
const COVER = '2'

/** The last page that counts as answered when the questions open. Empty shows the introduction. */
export function firstNode(
  plan: InsurancePlanDetail | null,
  { schedule, isCompletePlan }: Pick<SecurityAnimRouteParams, 'schedule' | 'isCompletePlan'>,
): string {
  if (!plan) return ''
  const wanted = isCompletePlan ? COVER : schedule === VQPlaneSchedule.Reassess ? FAMILY : plan.currentNode
  if (!wanted || wanted === SECURITY_PLAN_COMPLETE) return ''
  // The later pages need members to ask about.
  return plan.memberList.length > 0 ? wanted : FAMILY
}
