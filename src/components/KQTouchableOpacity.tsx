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
  /** How long after a press further presses are dropped, in milliseconds; long presses count apart. */
  wait?: number
  onPress?: (event: GestureResponderEvent) => void
  onLongPress?: (event: GestureResponderEvent) => void
  ref?: Ref<View>
}

const doNothing = () => {}

/** The app's ordinary touch area: a hasty second tap does not open the same thing twice. */
export function KQTouchableOpacity({
  wait = 600,
  role = 'button',
  activeOpacity = 1,
  onPress = doNothing,
  onLongPress = doNothing,
  ...props
}: KQTouchableOpacityProps) {
  // An area that only catches touches must not hide the buttons in it from screen readers.
  const isButton = onPress !== doNothing
  return (
    <TouchableOpacity
      // The framework's own touch area drops `role` on phones.
      {...(isButton ? { accessibilityRole: role } : { accessible: false, focusable: false })}
      activeOpacity={isButton ? activeOpacity : 1}
      onPress={useThrottled(onPress, wait)}
      onLongPress={useThrottled(onLongPress, wait)}
      {...props}
    />
  )
}
