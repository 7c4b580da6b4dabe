/*
 * Moves a column of rows behind a window one row high, resting between rolls. tickerRoll decides
 * the rows, offset holds the position, and shownRow remembers the last row fully reached. Each
 * finished roll starts the next, until the screen loses focus.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { IndexQuote } from '@/core/requests/marketQuotes'
import { canUseNativeDriver } from '@/res/device'
import { StockItemView } from './StockItemView'
import { firstRow, type RollDirection, tickerRoll } from './tickerRoll'

/**
 * The window, each item and each step of the offset use this height; if they differed, rows would
 * come to rest cut off.
 */
const ROW_HEIGHT = 18
const REST = 3000
const ROLL = 600

type VerticalStockMarketProps = {
  dataList?: IndexQuote[]
  direction?: RollDirection
  style?: StyleProp<ViewStyle>
}

/** Rolls through the quotes, one at a time. New quotes don't interrupt it. */
export function VerticalStockMarket({ dataList = [], direction = 'down', style }: VerticalStockMarketProps) {
  const count = dataList.length
  const shownRow = useRef(firstRow(direction, count))
  const [offset] = useState(() => new Animated.Value(-ROW_HEIGHT * firstRow(direction, count)))

  // An effect event sees the current count and direction without being a dependency, so they
  // needn't restart the focus effect.
  const rollOn = useEffectEvent(() => {
    const { from, to } = tickerRoll(direction, shownRow.current, count)
    // Set before the animation to make the unseen jump between copies. With three quotes rolling
    // up, row 4 becomes row 1: the offset goes from -72 to -54 + 36 = -18, then rolls to -36.
    offset.setValue(-ROW_HEIGHT * from)
    Animated.timing(offset, {
      toValue: -ROW_HEIGHT * to,
      delay: REST,
      duration: ROLL,
      easing: Easing.linear,
      useNativeDriver: canUseNativeDriver,
    }).start(({ finished }) => {
      // A stopped animation ends here with finished false. shownRow then keeps the old row, and
      // the next focus starts again from it.
      if (!finished) return
      shownRow.current = to
      rollOn()
    })
  })
  // Stands still under another screen.
  useFocusEffect(
    useCallback(() => {
      if (count > 0) rollOn()
      return () => offset.stopAnimation()
    }, [count, offset]),
  )

  // Copies of the last and first item frame the list, which is why the keys include the row: A, B,
  // C becomes C, A, B, C, A, with names repeated.
  const column = count > 0 ? [dataList.at(-1), ...dataList, dataList[0]] : []
  return (
    <View style={[styles.window, style]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {column.map((item, row) => (
          <StockItemView key={`${row} ${item?.name}`} contentHeight={ROW_HEIGHT} item={item} />
        ))}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({ window: { height: ROW_HEIGHT, overflow: 'hidden' } })
