/*
 * Draws a dashed line as a row of small views.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dimensions } from '@/res'

type DashLineProps = { lineWidth?: number; dashViewStyle?: StyleProp<ViewStyle>; style?: StyleProp<ViewStyle> }

export function DashLine({ lineWidth = 0, dashViewStyle, style }: DashLineProps) {
  // Zero or a negative width falls back to 3, which also keeps the division below from dividing by
  // zero. On a screen 390 wide, 585 / 3 gives 195 dashes.
  const width = lineWidth > 0 ? lineWidth : 3
  // Enough dashes for more than the screen's width; the view cuts off the rest.
  const count = Math.ceil((dimensions.sw * 1.5) / width)
  return (
    <View style={[styles.line, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dash, { width }, dashViewStyle]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  dash: { height: 1, marginRight: 3, backgroundColor: '#D9D9D9' },
})
