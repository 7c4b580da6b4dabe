import { type Navigation, pushToScreen } from '@/core/navigation'

export const PRIVATE_FUND_HELPER = 'PrivateFundHelper'
export const PRIVATE_FUND_TRADE_REMIND = 'PrivateFundTradeRemind'
export const PRIVATE_REMIND_ASSISTANT_DETAIL = 'PrivateRemindAssistantDetail'

export function pushToPrivateFundHelperScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_FUND_HELPER)
}

export function pushToPrivateFundTradeRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_FUND_TRADE_REMIND)
}

/** `code` names the kind of reminder, as a rule one of `BusCodeType`. */
export type PrivateRemindParams = { code: string; remindId: string }

export function pushToPrivateRemindScreen(navigation: Navigation, params: PrivateRemindParams) {
  pushToScreen(navigation, PRIVATE_REMIND_ASSISTANT_DETAIL, params)
}
