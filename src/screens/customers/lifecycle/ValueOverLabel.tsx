/*
 * Draws a figure centred over a smaller label. Children are nested in the figure's own text, so
 * they continue on its line and take over its style except where they set their own.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'

type ValueOverLabelProps = {
  /**
   * Only null or undefined turns into "--". A count of 0 is shown as 0, because the fallback uses
   * ?? and not ||.
   */
  value: string | number | null
  label: string
  /** Stands behind the value. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  valueStyle?: StyleProp<TextStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** A figure and under it what it counts; an unknown one is "--". */
export function ValueOverLabel({ value, label, children, style, valueStyle, labelStyle }: ValueOverLabelProps) {
  return (
    <View style={[styles.column, style]}>
      <Text style={[styles.value, valueStyle]}>
        {value ?? '--'}
        {children}
      </Text>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  value: {
    fontSize: 24,
    lineHeight: 33,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  label: { fontSize: 13, lineHeight: 18, color: colors.content },
})
