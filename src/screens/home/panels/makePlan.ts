import { toastError } from '@/core/http/toasts'
import type { Navigation } from '@/core/navigation'
import { type EducationPlanReply, toEducationPlan } from '@/core/requests/educationPlans'
import { type PensionPlanReply, toPensionPlan } from '@/core/requests/pensionPlans'
import { requestConfigAssetsProgramme } from '@/core/requests/readyPlans'
import { type SecurityPlanReply, toSecurityPlan } from '@/core/requests/securityPlan'
import { type FreedomPlanReply, toFreedomPlan } from '@/core/requests/wealth'
import { withAppLoading } from '@/platform/overlay'
import { PrevPage, pushToVQEducationPlanPreviewScreen } from '@/screens/goalPlans/education/educationPreviewRoute'
import { pushToVQFreedomPlanPreviewScreen } from '@/screens/goalPlans/freedom/freedomPreviewRoute'
import { pushToVQPensionPlanResultScreen } from '@/screens/goalPlans/pension/pensionResultRoute'
import { VQYLSchedule } from '@/screens/goalPlans/pension/pensionRoute'
import {
  sexCode,
  VQHistoryPlaneDetailSchedule,
  VQPlaneSchedule,
  VQPlanType,
  type VQSex,
} from '@/screens/planning/planningCodes'
import { pushToSecurityPlanResultScreen } from '@/screens/securityPlan/result/securityPlanResultRoute'

type NewProfile = { type: VQPlanType; userName: string; userSex: VQSex }

/** Has a plan made of which only the name and the sex are known, and opens it. After a failure the advisor may try again. */
export async function makePlan(navigation: Navigation, { type, userName, userSex }: NewProfile) {
  try {
    await withAppLoading('加载中..', () => planMakers[type](navigation, { userName, sex: sexCode(userSex) }))
  } catch (error) {
    toastError(error)
  }
}

type PlanMaker = (navigation: Navigation, person: { userName: string; sex: string }) => Promise<void>

// The server numbers the kinds of plan in another way than the app.
const planMakers: Record<VQPlanType, PlanMaker> = {
  async [VQPlanType.ChildrensEducation](navigation, person) {
    const reply = await requestConfigAssetsProgramme<EducationPlanReply>({ ...person, type: '0' })
    const params = toEducationPlan(reply)
    pushToVQEducationPlanPreviewScreen(navigation, { isHome: true, params, prevPage: PrevPage.HistoryPlan })
  },
  async [VQPlanType.Security](navigation, person) {
    const reply = await requestConfigAssetsProgramme<SecurityPlanReply>({ ...person, type: '1' })
    const detailSchedule = VQHistoryPlaneDetailSchedule.FormNewCreate
    pushToSecurityPlanResultScreen(navigation, { isHome: true, planDetail: toSecurityPlan(reply), detailSchedule })
  },
  async [VQPlanType.PensionPlan](navigation, person) {
    const reply = await requestConfigAssetsProgramme<PensionPlanReply>({ ...person, type: '2' })
    const places = { schedule: VQPlaneSchedule.NewCreate, pageRoute: VQYLSchedule.Home }
    pushToVQPensionPlanResultScreen(navigation, { isHome: true, data: toPensionPlan(reply), ...places })
  },
  async [VQPlanType.FinancialFreedom](navigation, person) {
    const reply = await requestConfigAssetsProgramme<FreedomPlanReply>({ ...person, type: '3' })
    const viewParams = toFreedomPlan(reply)
    pushToVQFreedomPlanPreviewScreen(navigation, {
      isHome: true,
      viewParams,
      customerId: Number(viewParams.customerId),
      planId: String(viewParams.planId),
      schedule: VQPlaneSchedule.NewCreate,
    })
  },
}
