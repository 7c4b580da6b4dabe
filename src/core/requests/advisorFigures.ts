import type { AdvancePlanDetail } from '../store/slices/advancePlanDetailById'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

const assetFigures = ['TOTAL_CUSTOMER_NUM', 'TOTAL_INCOME', 'TOTAL_ASSET', 'SATISFACTION', 'HOT_VALUE'] as const
/** What an advisor may be proud of, amounts in yuan. `SHOW_URL` is what the poster's QR code leads to. */
export type UserAssetInfo = Figures<(typeof assetFigures)[number]> & Texts<'SHOW_URL'>

export async function requestUserAssetInfo(): Promise<UserAssetInfo> {
  const reply = await requestRecord<Reply<keyof UserAssetInfo>>('/fund/lcj/activity/queryUserAssetInfo')
  return { ...readFigures(reply, assetFigures), ...readTexts(reply, ['SHOW_URL']) }
}

export async function requestAdvancePlanDetail(): Promise<AdvancePlanDetail | null> {
  const reply = await requestData<Reply<keyof AdvancePlanDetail>>('/wd/partner/advancePlanDetail')
  return reply && readTexts(reply, ['CUR_MONTH', 'CUSTOMER_NUM', 'PLAN_MONTH'])
}
