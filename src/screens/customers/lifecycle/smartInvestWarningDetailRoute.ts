/*
 * Defines the warning detail screen's route name, its parameters and a typed push function.
 */
import { pushTo } from '@/core/navigation'
import type { LostWarningOverview } from '@/core/requests/lifecycle'

export const SMART_INVEST_WARNING_DETAIL = 'SmartInvestWarningDetail'

/**
 * The warning may be null, so the screen has to cope without one.
 */
export type SmartInvestWarningDetailParams = { warning: LostWarningOverview | null }

export const pushToSmartInvestWarningDetailScreen = pushTo<SmartInvestWarningDetailParams>(SMART_INVEST_WARNING_DETAIL)
