import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { Image, Text } from '@/components/basics'
import { colors, dimensions, images } from '@/res'

type CommonBottomViewProps = { tipStr?: string; style?: StyleProp<ViewStyle> }

/** A moving arrow with the name of the next page. */
export function CommonBottomView({ tipStr = '', style }: CommonBottomViewProps) {
  const lift = useSharedValue(0)
  useEffect(() => {
    lift.set(withRepeat(withTiming(1, { duration: 1000, easing: Easing.inOut(Easing.ease) }), -1, true))
  }, [lift])
  const arrowStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(lift.get(), [0, 1], [-5, 4], Extrapolation.CLAMP) }],
  }))
  return (
    <View style={[styles.hint, style]}>
      <Animated.View style={arrowStyle}>
        <Image source={images.icDoubUpArrow} style={styles.arrow} />
      </Animated.View>
      {tipStr !== '' && <Text style={styles.tip}>{tipStr}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  hint: { alignItems: 'center', paddingTop: 12, paddingBottom: 12 + dimensions.insetsBottom },
  arrow: { width: 20, height: 20 },
  tip: { marginTop: 4, fontSize: 12, lineHeight: 17, color: colors.subtitle },
})
