import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated'
import { Text } from '@/components/basics'
import { LinearGradientText } from '@/components/LinearGradientText'
import { shareFigure } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, images } from '@/res'
import { isIOS } from '@/res/device'

type VQProfitAnimatedViewProps = { profit: Figure; title?: string; style?: StyleProp<ViewStyle> }

const TURN = { duration: 5000, easing: Easing.linear }

/** The yearly return that a plan needs, in a turning ring. */
export function VQProfitAnimatedView({
  profit,
  title = '根据测算，实现目标所需的投资年化收益率为',
  style,
}: VQProfitAnimatedViewProps) {
  const figure = shareFigure(profit)
  const turn = useSharedValue(0)
  useEffect(() => {
    turn.set(withRepeat(withTiming(360, TURN), -1))
  }, [turn])
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }))

  return (
    <View style={[styles.view, style]}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.ring}>
        <Animated.Image source={images.icVqPsSyBg} style={[styles.halo, turning]} />
        <LinearGradientText
          width={300}
          colors={GOLD}
          positionX={150}
          textAnchor="middle"
          text={figure}
          // "12.34" has to stay within the ring as well.
          textFontSize={figure.length > 4 ? 30 : 37}
          rightText="%"
          rightColor={BROWN}
          rightFontSize={20}
        />
      </View>
    </View>
  )
}

const BROWN = '#745A35'
const GOLD = [
  { offset: 0, color: '#CFB98C', opacity: 1 },
  { offset: 100, color: BROWN, opacity: 1 },
]
const SIZE = isIOS ? 150 : 135

const styles = StyleSheet.create({
  view: { alignItems: 'center' },
  title: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.content },
  ring: { width: SIZE, height: SIZE, marginTop: 12, justifyContent: 'center', alignItems: 'center' },
  halo: { position: 'absolute', width: SIZE, height: SIZE },
})
