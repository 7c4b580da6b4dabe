import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions, stylez } from '@/res'

type KQSkeletonTextProps = {
  /** The width of the bar as a part of the screen's. */
  size?: number
  indent?: boolean
  /** Makes the bar as wide as the screen's content, whatever `size` says. */
  wing?: boolean
  /** Keeps a distance from the line above. */
  space?: boolean
  style?: StyleProp<ViewStyle>
}

/** A grey bar in place of a line of text that is still loading. */
export function KQSkeletonText({ size = 1, indent, wing, space, style }: KQSkeletonTextProps) {
  return (
    <View
      style={[
        styles.bar,
        { width: dimensions.sw * size },
        indent && stylez.mLH,
        wing && styles.wing,
        space && styles.space,
        style,
      ]}
    />
  )
}

const styles = StyleSheet.create({
  bar: { height: 10, borderRadius: 2, backgroundColor: colors.background },
  wing: { width: dimensions.cw, marginHorizontal: dimensions.h },
  space: { marginTop: 10 },
})
