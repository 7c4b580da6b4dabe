import { pushTo } from '@/core/navigation'
import type { Figure } from '@/platform/money'

export const VQ_CASH_FLOWS = 'VQCashFlows'

/** Amounts are yuan, the profit is a fraction. */
export type CashFlowsParams = {
  profit?: Figure
  /** "1" and "3": the plan is reckoned with a fixed profit; otherwise it needs this one. */
  rateFlag?: string
  investTotal?: Figure
  aipYears?: Figure
  /** Of the four columns. */
  titleList?: string[]
  dataList?: { first: Figure; second: Figure; third: Figure; fourth: Figure }[]
}

export type VQCashFlowsRouteParams = { data?: CashFlowsParams }

export const pushToVQCashFlowsScreen = pushTo<VQCashFlowsRouteParams>(VQ_CASH_FLOWS)
