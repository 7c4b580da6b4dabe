import { pushTo } from '@/core/navigation'

export const PRIVATE_FUND_HELPER = 'PrivateFundHelper'
export const PRIVATE_FUND_TRADE_REMIND = 'PrivateFundTradeRemind'
export const PRIVATE_REMIND_ASSISTANT_DETAIL = 'PrivateRemindAssistantDetail'
export const pushToPrivateFundHelperScreen = pushTo(PRIVATE_FUND_HELPER)
export const pushToPrivateFundTradeRemindScreen = pushTo(PRIVATE_FUND_TRADE_REMIND)

/** `code` names the kind of reminder, as a rule one of `BusCodeType`. */
export type PrivateRemindParams = { code: string; remindId: string }

export const pushToPrivateRemindScreen = pushTo<PrivateRemindParams>(PRIVATE_REMIND_ASSISTANT_DETAIL)
