import type { Ref } from 'react'
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  type Role,
  TouchableOpacity,
  type TouchableOpacityProps,
  type View,
} from 'react-native'
import { useThrottled } from './useThrottled'

export type KQTouchableOpacityProps = Omit<TouchableOpacityProps, 'onPress' | 'onLongPress' | 'role'> & {
  role?: Role & AccessibilityRole
  /**
   * The time after a press during which further presses are ignored, in milliseconds. Long presses are counted
   * separately.
   */
  wait?: number
  onPress?: (event: GestureResponderEvent) => void
  onLongPress?: (event: GestureResponderEvent) => void
  ref?: Ref<View>
}

const doNothing = () => {}

/** The app's usual button: a second tap that follows too quickly is ignored, so nothing opens twice. */
export function KQTouchableOpacity({
  wait = 600,
  role = 'button',
  activeOpacity = 1,
  onPress = doNothing,
  onLongPress = doNothing,
  ...props
}: KQTouchableOpacityProps) {
  // A view that only catches touches must not hide the buttons in it from screen readers.
  const isButton = onPress !== doNothing
  return (
    <TouchableOpacity
      // On phones the framework's component ignores `role`.
      {...(isButton ? { accessibilityRole: role } : { accessible: false, focusable: false })}
      activeOpacity={isButton ? activeOpacity : 1}
      onPress={useThrottled(onPress, wait)}
      onLongPress={useThrottled(onLongPress, wait)}
      {...props}
    />
  )
}
