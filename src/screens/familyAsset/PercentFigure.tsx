/*
 * Draws a percentage on one line, with a sign colour taken from the value and a smaller unit that
 * inherits weight and colour from the text around it.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Text } from '@/components/basics'
import { toFixedDecimals } from '@/platform/formatters'
import { getColorByValue, getValueWithSymbol } from '@/platform/fundValues'
import { fontWeights } from '@/res'

type PercentFigureProps = {
  /**
   * With null the unit is left out and the formatter's text stands alone.
   */
  value: number | null
  decimals?: number
  size: number
  unitSize: number
  /** Leaves out the "+" before a gain. */
  isPlain?: boolean
  /**
   * Applied last, so it can override the size and the colour.
   */
  style?: StyleProp<TextStyle>
}

/** A return or yield in the colour of its sign. */
export function PercentFigure({ value, decimals = 2, size, unitSize, isPlain = false, style }: PercentFigureProps) {
  return (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[styles.figure, { fontSize: size, color: getColorByValue(value) }, style]}
    >
      {isPlain ? toFixedDecimals(value, decimals) : getValueWithSymbol(value, decimals)}
      {value !== null && <Text style={{ fontSize: unitSize }}>%</Text>}
    </Text>
  )
}

const styles = StyleSheet.create({
  figure: { fontWeight: fontWeights.Medium, fontVariant: ['tabular-nums'] },
})
