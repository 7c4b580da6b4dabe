import { pushTo } from '@/core/navigation'
import type { Figure } from '@/platform/money'

export const VQ_CASH_FLOWS = 'VQCashFlows'

/** Amounts are yuan, the profit is a fraction. */
export type CashFlowsParams = {
  profit?: Figure
  /** With "1" and "3" `profit` is a fixed return, otherwise the return that the goal needs. */
  rateFlag?: string
  investTotal?: Figure
  aipYears?: Figure
  /** The headings of the four columns. */
  titleList?: string[]
  dataList?: { first: Figure; second: Figure; third: Figure; fourth: Figure }[]
}

export type VQCashFlowsRouteParams = { data?: CashFlowsParams }

export const pushToVQCashFlowsScreen = pushTo<VQCashFlowsRouteParams>(VQ_CASH_FLOWS)
