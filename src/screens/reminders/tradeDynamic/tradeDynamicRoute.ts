import { type Navigation, pushToScreen } from '@/core/navigation'

export const TRADE_DYNAMIC = 'TradeDynamic'

export function pushToTradeDynamicScreen(navigation: Navigation) {
  pushToScreen(navigation, TRADE_DYNAMIC)
}
