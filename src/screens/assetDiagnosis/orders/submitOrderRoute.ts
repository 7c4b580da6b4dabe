import { pushTo } from '@/core/navigation'
import type { OrderParams } from './viewOrderRoute'

export const ASSETS_DIAGNOSE_SUBMIT_ORDER = 'AssetsDiagnoseSubmitOrder'

/** `time`: the end of the time in which the expert may take the order. */
export type SubmitOrderParams = OrderParams & { time: string }

export const pushAssetsDiagnoseSubmitOrderScreen = pushTo<SubmitOrderParams>(ASSETS_DIAGNOSE_SUBMIT_ORDER)
