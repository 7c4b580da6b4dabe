import { act } from '@/core/act'
import type { Navigation } from '@/core/navigation'
import { toEducationPlan } from '@/core/requests/educationPlans'
import { toPensionPlan } from '@/core/requests/pensionPlans'
import { requestConfigAssetsProgramme } from '@/core/requests/readyPlans'
import { toSecurityPlan } from '@/core/requests/securityPlan'
import { toFreedomPlan } from '@/core/requests/wealth'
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

/** Lets the server make a plan from a name and a sex, and opens it. */
export function makePlan(navigation: Navigation, { type, userName, userSex }: NewProfile) {
  const person = { userName, sex: sexCode(userSex) }
  act(
    '加载中..',
    { type, person },
    () => planMakers[type](person),
    (open) => open(navigation),
  )
}

/** Resolves to a function that opens the plan. */
type PlanMaker = (person: { userName: string; sex: string }) => Promise<(navigation: Navigation) => void>

// The server numbers the kinds of plan in another way than the app.
const planMakers: Record<VQPlanType, PlanMaker> = {
  async [VQPlanType.ChildrensEducation](person) {
    const params = toEducationPlan(await requestConfigAssetsProgramme({ ...person, type: '0' }))
    return (navigation) =>
      pushToVQEducationPlanPreviewScreen(navigation, { isHome: true, params, prevPage: PrevPage.HistoryPlan })
  },
  async [VQPlanType.Security](person) {
    const planDetail = toSecurityPlan(await requestConfigAssetsProgramme({ ...person, type: '1' }))
    const detailSchedule = VQHistoryPlaneDetailSchedule.FormNewCreate
    return (navigation) => pushToSecurityPlanResultScreen(navigation, { isHome: true, planDetail, detailSchedule })
  },
  async [VQPlanType.PensionPlan](person) {
    const data = toPensionPlan(await requestConfigAssetsProgramme({ ...person, type: '2' }))
    const places = { schedule: VQPlaneSchedule.NewCreate, pageRoute: VQYLSchedule.Home }
    return (navigation) => pushToVQPensionPlanResultScreen(navigation, { isHome: true, data, ...places })
  },
  async [VQPlanType.FinancialFreedom](person) {
    const viewParams = toFreedomPlan(await requestConfigAssetsProgramme({ ...person, type: '3' }))
    return (navigation) =>
      pushToVQFreedomPlanPreviewScreen(navigation, {
        isHome: true,
        viewParams,
        customerId: Number(viewParams.customerId),
        planId: String(viewParams.planId),
        schedule: VQPlaneSchedule.NewCreate,
      })
  },
}
