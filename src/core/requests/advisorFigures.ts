import type { Figure } from '@/platform/money'
import type { AdvancePlanDetail } from '../store/slices/advancePlanDetailById'
import { requestData } from './requestData'

/** What an advisor may be proud of; amounts in yuan. */
export type UserAssetInfo = {
  TOTAL_CUSTOMER_NUM?: Figure
  TOTAL_INCOME?: Figure
  TOTAL_ASSET?: Figure
  SATISFACTION?: Figure
  HOT_VALUE?: Figure
  /** What the poster's QR code leads to. */
  SHOW_URL?: string | null
}

export const requestUserAssetInfo = () => requestData<UserAssetInfo>('/fund/lcj/activity/queryUserAssetInfo')
export const requestAdvancePlanDetail = () => requestData<AdvancePlanDetail>('/wd/partner/advancePlanDetail')
