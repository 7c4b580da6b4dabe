import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'

export type DividerProps = {
  /** A thin line or a grey band. */
  size?: keyof typeof sizes
  /** The distance between the line and the sides of the screen. */
  wingLeft?: number
  wingRight?: number
  wingHorizontal?: number
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

export function Divider({
  size = 'hair',
  wingHorizontal = 0,
  wingLeft = wingHorizontal,
  wingRight = wingHorizontal,
  style,
  contentStyle,
}: DividerProps) {
  return (
    <View style={[styles.row, { paddingLeft: wingLeft, paddingRight: wingRight }, style]}>
      <View style={[{ width: dimensions.sw - wingLeft - wingRight }, sizes[size], contentStyle]} />
    </View>
  )
}

const sizes = StyleSheet.create({
  // A border, because a browser may not draw a view that is thinner than a pixel.
  hair: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  small: { height: 5, backgroundColor: colors.background },
  middle: { height: 8, backgroundColor: colors.background },
  large: { height: 12, backgroundColor: colors.background },
})

const styles = StyleSheet.create({ row: { flexDirection: 'row', width: dimensions.sw } })
