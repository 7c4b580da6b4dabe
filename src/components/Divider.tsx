import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'

export type DividerProps = {
  /** A hair line, or a band of the screen's ground between two panels. */
  size?: keyof typeof sizes
  /** How far the line keeps from the screen's sides. */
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
  // A border: a browser leaves out a view so thin where it falls between two rows of pixels.
  hair: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  small: { height: 5, backgroundColor: colors.background },
  middle: { height: 8, backgroundColor: colors.background },
  large: { height: 12, backgroundColor: colors.background },
})

const styles = StyleSheet.create({ row: { flexDirection: 'row', width: dimensions.sw } })
