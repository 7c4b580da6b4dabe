import { Children, type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dimensions } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import {
  ARRANGE_ANIM_DELAY,
  ARRANGE_ANIM_DURATION,
  ARRANGE_ANIM_TRANSLATE_Y,
  ROBOT_BAR_ANIM_TOTAL_DURATION,
} from './stepAnimation'

type ArrangeAnimContainerProps = { style?: StyleProp<ViewStyle>; children?: ReactNode }

/** A column whose parts appear one after the other. The first, the robot, has an animation of its own. */
export function ArrangeAnimContainer({ style, children }: ArrangeAnimContainerProps) {
  return (
    <View style={[styles.column, style]}>
      {/* Parts that aren't shown are counted, too, so that the timing of the others stays the same. */}
      {Children.map(children, (part, index) =>
        index === 0 || !part ? part : <ArrangeAnimWrapper index={index - 1}>{part}</ArrangeAnimWrapper>,
      )}
    </View>
  )
}

type ArrangeAnimWrapperProps = { index: number; style?: StyleProp<ViewStyle>; children?: ReactNode }

export function ArrangeAnimWrapper({ index, style, children }: ArrangeAnimWrapperProps) {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: 1,
      delay: ROBOT_BAR_ANIM_TOTAL_DURATION + ARRANGE_ANIM_DELAY * index,
      duration: ARRANGE_ANIM_DURATION,
      easing: Easing.bezier(0.42, 0, 1, 1),
      useNativeDriver: canUseNativeDriver,
    })
    move.start()
    return () => move.stop()
  }, [index, progress])

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [ARRANGE_ANIM_TRANSLATE_Y, 0] })
  return <Animated.View style={[{ opacity: progress, transform: [{ translateY }] }, style]}>{children}</Animated.View>
}

const styles = StyleSheet.create({ column: { width: dimensions.sw } })
