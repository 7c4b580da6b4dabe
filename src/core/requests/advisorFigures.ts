import type { AdvancePlanDetail } from '../store/slices/advancePlanDetailById'
import { figure, optional, record, requestData, requestRecord, text } from './requestData'

/** An advisor's achievements, for a poster; amounts in yuan. */
const readAssetInfo = record({
  TOTAL_CUSTOMER_NUM: figure,
  TOTAL_INCOME: figure,
  TOTAL_ASSET: figure,
  SATISFACTION: figure,
  HOT_VALUE: figure,
  /** The page behind the poster's QR code. */
  SHOW_URL: text,
})
export type UserAssetInfo = ReturnType<typeof readAssetInfo>

export const requestUserAssetInfo = async () =>
  readAssetInfo(await requestRecord('/fund/lcj/activity/queryUserAssetInfo'))

const readAdvancePlan = record({ CUR_MONTH: text, CUSTOMER_NUM: text, PLAN_MONTH: text })

export const requestAdvancePlanDetail = async (): Promise<AdvancePlanDetail | null> =>
  optional(readAdvancePlan)(await requestData('/wd/partner/advancePlanDetail'))
