/*
 * Extends the list's params with the investmentId, so one set of values can serve both routes.
 */
import { pushTo } from '@/core/navigation'
import type { InvestmentDetailsParams } from './investmentDetailsRoute'

export const SUBSCRIPTION_DETAILS = 'SubscriptionDetails'

export type SubscriptionDetailsParams = InvestmentDetailsParams & { investmentId: string }

export const pushToSubscriptionScreen = pushTo<SubscriptionDetailsParams>(SUBSCRIPTION_DETAILS)
