import { pushTo } from '@/core/navigation'
import type { InsuranceProductOffer, MemberInsuranceProgramme } from '@/core/requests/securityPlan'

export const INSURANCE_CHANGE_PRODUCT = 'InsuranceChangeProduct'

export type ProductChoice = {
  product: InsuranceProductOffer
  memberId: string
  /** The entry of the plan that gets the product. */
  planProgrammeId: string
}

export type InsuranceChangeProductParams = {
  customerId: string
  insurancePlanId: string
  /** Whose product it is. */
  programme: MemberInsuranceProgramme
  /** What is to be replaced. */
  product: InsuranceProductOffer
  /** How much cover the member needs of this kind, in yuan. */
  assureAmount: number
  onSelectProduct: (choice: ProductChoice) => void
}

export const pushToInsuranceChangeProductScreen = pushTo<InsuranceChangeProductParams>(INSURANCE_CHANGE_PRODUCT)
