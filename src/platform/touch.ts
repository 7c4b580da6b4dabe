import type { AccessibilityProps } from 'react-native'

type ButtonRole = Pick<AccessibilityProps, 'accessibilityRole' | 'role'>

/** Tells screen readers that a view can be pressed. */
export const buttonRole: ButtonRole = { accessibilityRole: 'button' }

/** For a button beside a text field: pressing it must not take the focus away, and the keyboard with it. */
export const keepsFocus: object = {}
