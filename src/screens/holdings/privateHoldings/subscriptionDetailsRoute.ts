import { type Navigation, pushToScreen } from '@/core/navigation'
import type { InvestmentDetailsParams } from './investmentDetailsRoute'

export const SUBSCRIPTION_DETAILS = 'SubscriptionDetails'

export type SubscriptionDetailsParams = InvestmentDetailsParams & { investmentId: string }

export function pushToSubscriptionScreen(navigation: Navigation, params: SubscriptionDetailsParams) {
  pushToScreen(navigation, SUBSCRIPTION_DETAILS, params)
}
