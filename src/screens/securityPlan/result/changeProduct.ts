import { toastError } from '@/core/http/toasts'
import { insurancePlanChangeProduct, requestInsurancePlanDetail } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { withAppLoading } from '@/platform/overlay'
import type { ProductChoice } from '../changeProduct/changeProductRoute'

/** Puts another product into the plan. Null when that failed, which has then been said. */
export async function changeProduct(
  { customerId, insurancePlanId }: InsurancePlanDetail,
  { product, memberId, planProgrammeId }: ProductChoice,
): Promise<InsurancePlanDetail | null> {
  const { productId, programmeId, guaranteeDeadline, paymentDeadline } = product
  try {
    return await withAppLoading('加载中..', async () => {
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
      return await requestInsurancePlanDetail({ customerId })
    })
  } catch (error) {
    toastError(error)
    return null
  }
}
