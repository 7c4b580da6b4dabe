import { pushTo } from '@/core/navigation'

export const PORTFOLIO_INVEST_AMOUNT = 'PortfolioInvestAmount'

/** This year's investments in each series, in yuan, and the tab to open, counted from 1. */
export type PortfolioInvestParams = {
  tabIndex: number
  cvTotalAmount: number
  ozTotalAmount: number
  dkTotalAmount: number
  hqwTotalAmount: number
  pqTotalAmount: number
  qzTotalAmount: number
}

export const pushToPortfolioInvestAmountScreen = pushTo<PortfolioInvestParams>(PORTFOLIO_INVEST_AMOUNT)
