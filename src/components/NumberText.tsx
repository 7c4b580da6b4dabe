/*
 * Draws a formatted figure with optional prefix, suffix, percent sign and arrow. The props that
 * aren't about drawing go to numberTextParts, whose sign, digits and colour are then put together
 * here in one text.
 */
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { colors, stylez } from '@/res'
import { Text } from './basics'
import { type NumberFormat, numberTextParts } from './numberTextParts'

type NumberTextProps = NumberFormat & {
  customStyle?: StyleProp<TextStyle>
  /** Overrides all other colours. */
  forceTextColor?: ColorValue
  prefixSymble?: string
  subffixSymble?: string
  signSymbolSize?: number
  showPercentSymbol?: boolean
  percentSymbolSize?: number
  showArrowSymbol?: boolean
}

/** A figure in one line: yields, price changes, rates. */
export function NumberText({
  customStyle,
  forceTextColor,
  prefixSymble,
  subffixSymble,
  signSymbolSize,
  showPercentSymbol = false,
  percentSymbolSize,
  showArrowSymbol = false,
  ...format
}: NumberTextProps) {
  // A missing figure loses its percent sign and arrow but keeps prefix and suffix. In the style
  // below later entries win: customStyle, then the computed colour, then forceTextColor.
  const { isMissing, sign, digits, color } = numberTextParts(format)
  return (
    <Text
      numberOfLines={1}
      ellipsizeMode="clip"
      style={[styles.text, customStyle, color && { color }, forceTextColor !== undefined && { color: forceTextColor }]}
    >
      {prefixSymble}
      {sign && signSymbolSize ? <Text style={{ fontSize: signSymbolSize }}>{sign}</Text> : sign}
      {digits}
      {showPercentSymbol &&
        !isMissing &&
        (percentSymbolSize ? <Text style={{ fontSize: percentSymbolSize }}>%</Text> : '%')}
      {subffixSymble}
      {showArrowSymbol && !isMissing && <Text style={stylez.fontBold}>{sign === '-' ? '↓' : '↑'}</Text>}
    </Text>
  )
}

/**
 * Tabular digits are equally wide, so a changing figure doesn't shift sideways.
 */
const styles = StyleSheet.create({ text: { color: colors.zero, fontVariant: ['tabular-nums'] } })
