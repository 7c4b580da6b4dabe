/*
 * Names the list's route and types its params, of which only the ids productId and userId are
 * required.
 */
import { pushTo } from '@/core/navigation'

export const INVESTMENT_DETAILS = 'InvestmentDetails'

export type InvestmentDetailsParams = { fundName?: string; productId: string; userId: string; idCardNo?: string }

export const pushToInvestmentDetailsScreen = pushTo<InvestmentDetailsParams>(INVESTMENT_DETAILS)
