/*
 * Wraps the rolling ticker in a touchable bar that leads to the screen with all indices. Quotes
 * flow from useMarketQuotes into VerticalStockMarket, which does the rolling on its own clock. The
 * bar adds the tracking and the navigation.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { trackHomeIndexRotation } from '@/platform/trackers'
import { colors, dimensions } from '@/res'
import { pushToIndexValueScreen } from './indexValueRoute'
import { useMarketQuotes } from './useMarketQuotes'
import { VerticalStockMarket } from './VerticalStockMarket'

/**
 * The bar's own height takes this value too, so a layout that reckons with it stays in step.
 */
export const STOCK_MARKET_PANEL_HEIGHT = 40

/** One index at a time; a touch opens all of them. */
export function StockMarketPanel({ style, disabledPress }: { style?: StyleProp<ViewStyle>; disabledPress?: boolean }) {
  const navigation = useNavigation<Navigation>()
  const { quotes } = useMarketQuotes()
  // Not called while disabledPress is set, so a disabled bar neither tracks nor navigates.
  const open = () => {
    trackHomeIndexRotation()
    pushToIndexValueScreen(navigation)
  }
  return (
    <KQTouchableOpacity aria-label="大盘指数" disabled={disabledPress} style={[styles.bar, style]} onPress={open}>
      <VerticalStockMarket dataList={quotes} direction="up" style={styles.ticker} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: STOCK_MARKET_PANEL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.white,
  },
  ticker: { width: dimensions.cw },
})
