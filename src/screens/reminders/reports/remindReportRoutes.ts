import { type Navigation, pushToScreen } from '@/core/navigation'

export const TRADE_FOLLOW_REMIND = 'TradeFollowRemind'

export const RISK_EXPIRE_REMIND = 'RiskExpireRemind'

export const REGISTER_CONVERT_REMIND = 'RegisterConvertRemind'

export const TIMING_DEDUCATION_REMIND = 'TimingDeducationRemind'

export function pushToTradeFollowRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, TRADE_FOLLOW_REMIND)
}

export function pushToRiskExpireRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, RISK_EXPIRE_REMIND)
}

export function pushToRegisterConvertRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, REGISTER_CONVERT_REMIND)
}

export function pushToTimingDeducationRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, TIMING_DEDUCATION_REMIND)
}
