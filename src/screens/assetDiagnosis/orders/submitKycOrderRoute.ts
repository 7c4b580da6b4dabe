import { pushTo } from '@/core/navigation'

export const ASSETS_DIAGNOSE_SUBMIT_KYC_ORDER = 'AssetsDiagnoseSubmitKycOrder'

export type SubmitKycOrderParams = {
  orderId: string
  /** The status with which the questions were opened. */
  status: string
  /** The screen from which they were opened. */
  backModule?: string
}

export const pushToAssetsDiagnoseSubmitKycOrderScreen = pushTo<SubmitKycOrderParams>(ASSETS_DIAGNOSE_SUBMIT_KYC_ORDER)
