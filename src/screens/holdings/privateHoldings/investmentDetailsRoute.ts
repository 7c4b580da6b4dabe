import { type Navigation, pushToScreen } from '@/core/navigation'

export const INVESTMENT_DETAILS = 'InvestmentDetails'

export type InvestmentDetailsParams = { fundName?: string; productId: string; userId: string; idCardNo?: string }

export function pushToInvestmentDetailsScreen(navigation: Navigation, params: InvestmentDetailsParams) {
  pushToScreen(navigation, INVESTMENT_DETAILS, params)
}
