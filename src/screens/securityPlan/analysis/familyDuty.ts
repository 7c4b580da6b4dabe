import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { formatRealHighAMount } from '@/platform/formatters'

const NO_NEED = '暂无寿险需求'

type DutyFigures = Pick<
  InsurancePlanDetail,
  | 'inTotalLivingCost'
  | 'inTotalParentSupport'
  | 'inEduCost'
  | 'inDebt'
  | 'inPettyMoney'
  | 'realizableAssets'
  | 'realizableAssetsIncludeAssure'
>

/** The steps from the family's duties to the needed life cover. */
export function familyDuty(plan: DutyFigures) {
  const parts = [plan.inTotalLivingCost, plan.inTotalParentSupport, plan.inEduCost, plan.inDebt, plan.inPettyMoney].map(
    (yuan) => yuan ?? 0,
  )
  const duty = parts.reduce((sum, yuan) => sum + yuan, 0)
  // The friend has chosen whether assets that can be sold count.
  const assets = plan.realizableAssetsIncludeAssure === '0' ? 0 : (plan.realizableAssets ?? 0)
  const cover = duty - assets
  const show = formatRealHighAMount
  return {
    duty: duty > 0 ? `${show(duty)}=${parts.map(show).join('+')}` : NO_NEED,
    cover: cover > 0 ? `${show(cover)}=${show(duty)}-${show(assets)}` : NO_NEED,
  }
}
