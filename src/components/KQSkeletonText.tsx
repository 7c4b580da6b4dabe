import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions, stylez } from '@/res'

type KQSkeletonTextProps = {
  /** The bar's share of the screen's width. */
  size?: number
  indent?: boolean
  /** As wide as the screen's content; `size` doesn't count then. */
  wing?: boolean
  /** Keeps a distance to what is above. */
  space?: boolean
  style?: StyleProp<ViewStyle>
}

/** Stands for a line of text that is still loading. */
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
