import { useEffect } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { keepsDrag } from '@/platform/touch'
import { colors } from '@/res'

const ANIM_CONFIG = { duration: 200, easing: Easing.ease }
const ROCKER_SIZE = 27
const MAX_ROCKER_STRETCH_WIDTH = 6
const MAX_TRANSLATE_X = 20

type KQSwitchProps = {
  value: boolean
  /** The name of the switch for screen readers. */
  label?: string
  disabled?: boolean
  activeColor?: ColorValue
  inactiveColor?: ColorValue
  disabledActiveColor?: ColorValue
  disabledInactiveColor?: ColorValue
  /**
   * Called at once, as a form may be sent while the knob still moves. The switch shows the user's choice until `value`
   * changes.
   */
  onChangeValue: (value: boolean) => void
  onHapticTrigger?: () => void
  style?: StyleProp<ViewStyle>
}

export function KQSwitch({
  value,
  label,
  disabled = false,
  activeColor = colors.primary,
  inactiveColor = '#E0E0E1',
  disabledActiveColor = colors.primaryDisable,
  disabledInactiveColor = '#F0F0F1',
  onChangeValue,
  onHapticTrigger,
  style,
}: KQSwitchProps) {
  const isOn = useSharedValue(value)
  const progress = useSharedValue(value ? 1 : 0)
  const stretch = useSharedValue(0)
  const direction = useSharedValue<'none' | 'left' | 'right'>('none')

  useEffect(() => {
    if (isOn.get() === value) return
    isOn.set(value)
    progress.set(value ? 1 : 0)
  }, [value, isOn, progress])

  const report = (next: boolean) => onChangeValue(next)
  const tick = () => onHapticTrigger?.()

  const turn = (next: boolean) => {
    'worklet'
    isOn.set(next)
    progress.set(withTiming(next ? 1 : 0, ANIM_CONFIG))
    scheduleOnRN(report, next)
    scheduleOnRN(tick)
  }

  // A finger that moves up or down is scrolling the page.
  const tap = Gesture.Tap()
    .enabled(!disabled)
    .maxDistance(10)
    .onEnd((_event, isRecognised) => {
      if (isRecognised) turn(!isOn.get())
    })
  const longPress = Gesture.LongPress()
    .enabled(!disabled)
    .onEnd((_event, isRecognised) => {
      if (isRecognised) turn(!isOn.get())
    })
  const pan = Gesture.Pan()
    .enabled(!disabled)
    .maxPointers(1)
    .activeOffsetX([-8, 8]) // a pager around the switch takes over after 10
    .failOffsetY([-10, 10])
    .shouldCancelWhenOutside(false)
    .onBegin(() => {
      direction.set('none')
    })
    .onStart(() => {
      stretch.set(withTiming(1, ANIM_CONFIG))
    })
    .onUpdate(({ translationX, velocityX }) => {
      if ((translationX < -10 || velocityX < -100) && direction.get() !== 'left') {
        direction.set('left')
        progress.set(withTiming(0, ANIM_CONFIG))
      } else if ((translationX > 10 || velocityX > 100) && direction.get() !== 'right') {
        direction.set('right')
        progress.set(withTiming(1, ANIM_CONFIG))
      }
    })
    .onEnd(() => {
      stretch.set(withTiming(0, ANIM_CONFIG))
      turn(direction.get() === 'none' ? !isOn.get() : direction.get() === 'right')
    })

  const fillStyle = useAnimatedStyle(() => ({ opacity: disabled ? 1 : progress.get() }))
  const knobStyle = useAnimatedStyle(() => {
    const extra = Math.min(Math.max(stretch.get(), 0), 1) * MAX_ROCKER_STRETCH_WIDTH
    const shift = Math.min(Math.max(progress.get(), 0), 1) * (MAX_TRANSLATE_X - extra)
    return { width: ROCKER_SIZE + extra, transform: [{ translateX: shift }] }
  })
  const fillColor = disabled ? (value ? disabledActiveColor : disabledInactiveColor) : activeColor

  return (
    <GestureDetector gesture={Gesture.Race(tap, longPress, pan)} touchAction="pan-y">
      <Animated.View
        {...keepsDrag}
        accessible
        accessibilityRole="switch"
        aria-label={label}
        aria-checked={value}
        aria-disabled={disabled}
        style={[styles.track, { backgroundColor: inactiveColor }, style]}
      >
        <Animated.View style={[styles.fill, { backgroundColor: fillColor }, fillStyle]} />
        <Animated.View style={[styles.knob, knobStyle]} />
      </Animated.View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  track: { width: 50, height: 30, borderRadius: 15, justifyContent: 'center' },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 15 },
  knob: { height: ROCKER_SIZE, marginLeft: 1.5, borderRadius: ROCKER_SIZE / 2, backgroundColor: colors.white },
})
