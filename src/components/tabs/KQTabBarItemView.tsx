/*
 * Draws one cell of a tab bar, with an optional text and an element after it, and hands `extra`
 * back when it is pressed. It keeps no state; the caller decides what is selected.
 */
import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors } from '@/res'

/**
 * `isSelected` only informs accessibility services. The look of a selected tab has to come in
 * through `textStyle`.
 */
export type KQTabBarItemViewProps<Extra = unknown> = {
  text?: string
  textStyle?: StyleProp<TextStyle>
  /** Drawn after the text. */
  element?: ReactElement
  /** Returned with a press. */
  extra?: Extra
  onPress?: (extra?: Extra) => void
  isSelected?: boolean
  style?: StyleProp<ViewStyle>
}

export function KQTabBarItemView<Extra>({
  text,
  textStyle,
  element,
  extra,
  onPress,
  isSelected,
  style,
}: KQTabBarItemViewProps<Extra>) {
  // An empty text yields null, because React Native accepts strings only inside a `Text`. The
  // opacity of 1 turns off the dimming at a press.
  return (
    <TouchableOpacity
      role="tab"
      aria-selected={isSelected}
      activeOpacity={1}
      style={[styles.cell, style]}
      onPress={() => onPress?.(extra)}
    >
      {text ? (
        <Text numberOfLines={1} style={[styles.text, textStyle]}>
          {text}
        </Text>
      ) : null}
      {element}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 15, color: colors.title },
})
