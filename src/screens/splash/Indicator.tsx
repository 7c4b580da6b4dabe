import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { colors } from '@/res'

type Props = {
  style?: StyleProp<ViewStyle>
  items: readonly unknown[]
  scrollX: Animated.Value
  /** The width of one page. */
  sliderWidth: number
  color?: string
  indicatorColor?: string
}

/** Page dots that grow and colour with the finger; they are gone on the second page, where the button stands. */
export function Indicator({
  style,
  items,
  scrollX,
  sliderWidth,
  color = '#E5E5E5',
  indicatorColor = colors.primary,
}: Props) {
  const opacity = scrollX.interpolate({ inputRange: [0, sliderWidth], outputRange: [1, 0], extrapolate: 'clamp' })
  return (
    <Animated.View style={[styles.row, { opacity }, style]} pointerEvents="none">
      {items.map((_item, index) => {
        const inputRange = [index - 1, index, index + 1].map((page) => page * sliderWidth)
        const follow = <Value extends string | number>(other: Value, current: Value) =>
          scrollX.interpolate({ inputRange, outputRange: [other, current, other] as string[], extrapolate: 'clamp' })
        return (
          <Animated.View
            key={index}
            style={[styles.dot, { width: follow(6, 12), backgroundColor: follow(color, indicatorColor) }]}
          />
        )
      })}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', bottom: 95, width: '100%', flexDirection: 'row', justifyContent: 'center' },
  dot: { height: 6, marginHorizontal: 3, borderRadius: 3 },
})
