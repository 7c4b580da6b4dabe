/*
 * Fades its children in over 300 ms while they slide up by 20. One animated value drives both: at
 * 0.5 the content is half transparent and 10 below its place.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { canUseNativeDriver } from '@/res/device'

type AnimWrapperProps = { disable: boolean; children: ReactNode }

/** Lets a message rise into its place when it first appears. */
export function AnimWrapper({ disable, children }: AnimWrapperProps) {
  // With `disable` the value starts at 1, so the animation runs from 1 to 1 and nothing moves.
  const [opacity] = useState(() => new Animated.Value(disable ? 1 : 0))
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: canUseNativeDriver,
    }).start()
  }, [opacity])
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [20, 0] })
  return <Animated.View style={{ opacity, transform: [{ translateY }] }}>{children}</Animated.View>
}
