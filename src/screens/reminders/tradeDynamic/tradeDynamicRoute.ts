/*
 * Shares one route name between TradeDynamicScreen and its push function.
 */
import { pushTo } from '@/core/navigation'

export const TRADE_DYNAMIC = 'TradeDynamic'
export const pushToTradeDynamicScreen = pushTo(TRADE_DYNAMIC)
