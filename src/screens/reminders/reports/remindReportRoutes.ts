import { type Navigation, pushToScreen } from '@/core/navigation'

export const TRADE_FOLLOW_REMIND = 'TradeFollowRemind'
export const RISK_EXPIRE_REMIND = 'RiskExpireRemind'
export const REGISTER_CONVERT_REMIND = 'RegisterConvertRemind'
export const TIMING_DEDUCATION_REMIND = 'TimingDeducationRemind'
export const REMIND_ASSISTANT_DETAIL = 'RemindAssistantDetail'

export const pushToTradeFollowRemindScreen = (navigation: Navigation) => pushToScreen(navigation, TRADE_FOLLOW_REMIND)
export const pushToRiskExpireRemindScreen = (navigation: Navigation) => pushToScreen(navigation, RISK_EXPIRE_REMIND)
export const pushToRegisterConvertRemindScreen = (navigation: Navigation) =>
  pushToScreen(navigation, REGISTER_CONVERT_REMIND)
export const pushToTimingDeducationRemindScreen = (navigation: Navigation) =>
  pushToScreen(navigation, TIMING_DEDUCATION_REMIND)

/** The day on which the investments are paid, as "YYYY-MM-DD", and the reminder's title. */
export type AssistantDetailParams = { payDate: string; title: string }

export function pushToAssistantDetailScreen(navigation: Navigation, params: AssistantDetailParams) {
  pushToScreen(navigation, REMIND_ASSISTANT_DETAIL, params)
}
