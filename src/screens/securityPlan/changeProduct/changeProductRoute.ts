import { pushTo } from '@/core/navigation'
import type { InsuranceProductOffer, MemberInsuranceProgramme } from '@/core/requests/securityPlan'

export const INSURANCE_CHANGE_PRODUCT = 'InsuranceChangeProduct'

export type ProductChoice = {
  product: InsuranceProductOffer
  memberId: string
  /** The entry of the plan in which the product is replaced. */
  planProgrammeId: string
}

export type InsuranceChangeProductParams = {
  customerId: string
  insurancePlanId: string
  /** The member whose product is replaced. */
  programme: MemberInsuranceProgramme
  /** The product to replace. */
  product: InsuranceProductOffer
  /** The member's needed cover of this kind, in yuan. */
  assureAmount: number
  onSelectProduct: (choice: ProductChoice) => void
}

export const pushToInsuranceChangeProductScreen = pushTo<InsuranceChangeProductParams>(INSURANCE_CHANGE_PRODUCT)
