import { useEffect, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, dimensions, fontWeights, images } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { ROBOT_BAR_ANIM_DELAY, ROBOT_BAR_ANIM_DURATION, ROBOT_BAR_ANIM_TEXT_DELAY } from './stepAnimation'

type VQRobotBarProps = { title: string; anim?: boolean; style?: StyleProp<ViewStyle> }

/** The robot says what the page is about. */
export function VQRobotBar({ title, anim = false, style }: VQRobotBarProps) {
  const robotOpacity = useFadeIn(anim, ROBOT_BAR_ANIM_DELAY)
  const bubbleOpacity = useFadeIn(anim, ROBOT_BAR_ANIM_DELAY + ROBOT_BAR_ANIM_TEXT_DELAY)
  return (
    <View style={[styles.bar, style]}>
      <Animated.View style={{ opacity: robotOpacity }}>
        <Image source={images.icVqRobotNew} style={styles.robot} />
      </Animated.View>
      <Animated.View style={[styles.bubble, { opacity: bubbleOpacity }]}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Animated.View>
    </View>
  )
}

function useFadeIn(isMoving: boolean, delay: number) {
  const [{ opacity, fadeIn }] = useState(() => {
    const value = new Animated.Value(isMoving ? 0 : 1)
    const move = { toValue: 1, delay, duration: ROBOT_BAR_ANIM_DURATION, useNativeDriver: canUseNativeDriver }
    return { opacity: value, fadeIn: isMoving ? Animated.timing(value, move) : null }
  })
  useEffect(() => {
    fadeIn?.start()
    return () => fadeIn?.stop()
  }, [fadeIn])
  return opacity
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', marginTop: 28, marginBottom: 27, marginHorizontal: dimensions.h },
  robot: { width: 52, height: 52 },
  bubble: {
    flexShrink: 1,
    height: 44,
    marginLeft: 15,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  title: { fontSize: 16, fontWeight: fontWeights.Bold, color: '#4A5E79' },
})
