/*
 * Defines the adviser screen's route name and its push function, which share one constant.
 */
import { pushTo } from '@/core/navigation'

export const SMART_INVEST_ADVISER = 'SmartInvestAdviser'
export const pushToSmartInvestAdviserScreen = pushTo(SMART_INVEST_ADVISER)
