import { type Navigation, pushToScreen } from '@/core/navigation'

export const PRIVATE_FUND_HELPER = 'PrivateFundHelper'

export const PRIVATE_FUND_TRADE_REMIND = 'PrivateFundTradeRemind'

export function pushToPrivateFundHelperScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_FUND_HELPER)
}

export function pushToPrivateFundTradeRemindScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_FUND_TRADE_REMIND)
}
