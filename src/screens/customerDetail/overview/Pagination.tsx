import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { colors } from '@/res'

type PaginationProps = {
  index: number
  /** The scroll offset of the carousel. */
  scrollX: SharedValue<number>
  sliderWidth: number
  indicatorColor?: string
  style?: StyleProp<ViewStyle>
}

/** One dot under a carousel; it grows and takes colour as its page comes in. */
export function Pagination({ index, scrollX, sliderWidth, indicatorColor = colors.primary, style }: PaginationProps) {
  const dotStyle = useAnimatedStyle(() => {
    const places = [sliderWidth * (index - 1), sliderWidth * index, sliderWidth * (index + 1)]
    return {
      width: interpolate(scrollX.get(), places, [4, 12, 4], Extrapolation.CLAMP),
      backgroundColor: interpolateColor(scrollX.get(), places, ['#00000033', indicatorColor, '#00000033']),
    }
  })
  return <Animated.View style={[styles.dot, style, dotStyle]} />
}

const styles = StyleSheet.create({ dot: { height: 4, borderRadius: 2, marginHorizontal: 2 } })
