/*
 * Swaps the product on the server, then reads the whole plan back, so `show` gets the server's
 * figures and not a local patch. Both requests are one job for inTurn under the customer's plansOf
 * key, which showPlan uses as well.
 */
import { act } from '@/core/act'
import { inTurn } from '@/core/inTurn'
import { insurancePlanChangeProduct, requestInsurancePlanDetail } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { plansOf } from '@/screens/planning/plansOf'
import type { ProductChoice } from '../changeProduct/changeProductRoute'

/**
 * Puts another product into the plan and calls `show` with the new plan, even if another screen has been opened since.
 */
export function changeProduct(
  { customerId, insurancePlanId }: InsurancePlanDetail,
  { product, memberId, planProgrammeId }: ProductChoice,
  show: (plan: InsurancePlanDetail) => void,
) {
  const { productId, programmeId, guaranteeDeadline, paymentDeadline } = product
  // Amounts go out as text. A missing one becomes an empty string, while 0 stays "0" because ??
  // replaces only null and undefined.
  const choice = {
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
  }
  act('加载中..', choice, (sent) =>
    inTurn(plansOf(customerId), async () => {
      await insurancePlanChangeProduct(sent)
      const plan = await requestInsurancePlanDetail({ customerId })
      if (plan) show(plan)
    }),
  )
}
