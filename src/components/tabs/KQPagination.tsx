/*
 * Draws a row of equal dots with a wider, coloured one at `activeDotIndex`. It has no state or
 * animation, so the mark jumps when the index changes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '@/res'

/**
 * An `activeDotIndex` outside the row marks no dot.
 */
type KQPaginationProps = {
  dotsLength: number
  activeDotIndex: number
  style?: StyleProp<ViewStyle>
  dotStyle?: StyleProp<ViewStyle>
  activeDotStyle?: StyleProp<ViewStyle>
}

/** The dots of a carousel that keeps its own page number. */
export function KQPagination({ dotsLength, activeDotIndex, style, dotStyle, activeDotStyle }: KQPaginationProps) {
  // Later styles win: the active dot's own width and colour override `dotStyle`, and
  // `activeDotStyle` overrides both.
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: Math.max(0, dotsLength) }, (_dot, index) => (
        <View
          key={index}
          style={[styles.dot, dotStyle, index === activeDotIndex && [styles.activeDot, activeDotStyle]]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderRadius: 2, backgroundColor: '#E5E5E5' },
  activeDot: { width: 10, backgroundColor: colors.primary },
})
