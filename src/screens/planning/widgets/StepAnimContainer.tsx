import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { Animated, Easing, type EasingFunction, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dimensions } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { STEP_ANIM_DURATION } from './stepAnimation'

export type StepPage = {
  visible(): void
  /** Hides the page and keeps everything entered on it. */
  invisible(): void
  /** Removes the page with everything entered on it. */
  gone(): void
}

type StepAnimContainerProps = { ref?: Ref<StepPage>; style?: StyleProp<ViewStyle>; children?: ReactNode }

/** One of the pages that `useStepAnim` shows in turn in the same place. */
export function StepAnimContainer({ ref, style, children }: StepAnimContainerProps) {
  const [display, setDisplay] = useState<keyof StepPage>('gone')
  const [opacity] = useState(() => new Animated.Value(0))
  useImperativeHandle(ref, () => ({
    visible() {
      setDisplay('visible')
      fade(opacity, 1, Easing.bezier(0.42, 0, 1, 1))
    },
    invisible() {
      // The questions may begin on a later page; this one then was never shown.
      if (display === 'gone') return
      fade(opacity, 0, Easing.bezier(0, 0, 0.58, 1), () => setDisplay('invisible'))
    },
    gone() {
      opacity.stopAnimation()
      setDisplay('gone')
    },
  }))

  if (display === 'gone') return null
  return (
    <Animated.View style={[styles.page, { opacity }, display === 'invisible' && styles.hidden]}>
      <View style={[styles.content, style]}>{children}</View>
    </Animated.View>
  )
}

function fade(opacity: Animated.Value, toValue: number, easing: EasingFunction, onEnd?: () => void) {
  Animated.timing(opacity, {
    toValue,
    duration: STEP_ANIM_DURATION,
    easing,
    useNativeDriver: canUseNativeDriver,
  }).start(({ finished }) => finished && onEnd?.())
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  hidden: { display: 'none' },
  content: { flex: 1, width: dimensions.sw },
})
