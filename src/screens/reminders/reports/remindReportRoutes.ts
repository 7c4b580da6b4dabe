/*
 * Keeps the route names of the reports beside the functions that open them. The screens register
 * under the same constants in their STACK_CONFIG, so name and push function cannot drift apart.
 */
import { pushTo } from '@/core/navigation'

export const TRADE_FOLLOW_REMIND = 'TradeFollowRemind'
export const RISK_EXPIRE_REMIND = 'RiskExpireRemind'
export const REGISTER_CONVERT_REMIND = 'RegisterConvertRemind'
export const TIMING_DEDUCATION_REMIND = 'TimingDeducationRemind'
export const REMIND_ASSISTANT_DETAIL = 'RemindAssistantDetail'
export const pushToTradeFollowRemindScreen = pushTo(TRADE_FOLLOW_REMIND)
export const pushToRiskExpireRemindScreen = pushTo(RISK_EXPIRE_REMIND)
export const pushToRegisterConvertRemindScreen = pushTo(REGISTER_CONVERT_REMIND)
export const pushToTimingDeducationRemindScreen = pushTo(TIMING_DEDUCATION_REMIND)

/** The day on which the investments are paid, as "YYYY-MM-DD", and the reminder's title. */
export type AssistantDetailParams = { payDate: string; title: string }

/**
 * The type argument ties callers to the params that RemindAssistantDetailScreen reads.
 */
export const pushToAssistantDetailScreen = pushTo<AssistantDetailParams>(REMIND_ASSISTANT_DETAIL)
