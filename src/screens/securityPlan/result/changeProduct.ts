import { act } from '@/core/act'
import { inTurn } from '@/core/inTurn'
import { insurancePlanChangeProduct, requestInsurancePlanDetail } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import type { ProductChoice } from '../changeProduct/changeProductRoute'

/** Puts another product into the plan and hands over the plan that comes of it, also below another screen. */
export function changeProduct(
  { customerId, insurancePlanId }: InsurancePlanDetail,
  { product, memberId, planProgrammeId }: ProductChoice,
  show: (plan: InsurancePlanDetail) => void,
) {
  const { productId, programmeId, guaranteeDeadline, paymentDeadline } = product
  const change = async () => {
    await insurancePlanChangeProduct({
      customerId,
      insurancePlanId,
      memberId,
      productId,
      programmeId,
      planProgrammeId,
      insuranceAmount: String(product.insuranceAmount ?? ''),
      actualPremium: String(product.actualPremium ?? ''),
      guaranteeDeadline,
      paymentDeadline,
    })
    const plan = await requestInsurancePlanDetail({ customerId })
    if (plan) show(plan)
  }
  act('加载中..', { planProgrammeId, productId }, () => inTurn(`security plan of ${customerId}`, change))
}
