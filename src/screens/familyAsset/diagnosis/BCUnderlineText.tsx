import { useState } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { reportsLines, type TextLine } from '@/platform/textLines'
import { colors } from '@/res'
import { BCText, type BCTextProps } from './BCText'

type BCUnderlineTextProps = Omit<BCTextProps, 'style'> & {
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  underlineColor?: ColorValue
  underlineHeight?: number
  underlineBottom?: number
}

/** A text with a highlighter's mark under each line. */
export function BCUnderlineText({
  style,
  textStyle,
  underlineColor = colors.primaryBlueLight,
  underlineHeight = 6,
  underlineBottom = 0,
  ...text
}: BCUnderlineTextProps) {
  const [lines, setLines] = useState<TextLine[]>([])
  return (
    <View style={style}>
      {lines.map(({ x, y, width, height }) => {
        const top = y + height - underlineHeight - underlineBottom
        const stroke = { left: x, top, width, height: underlineHeight, backgroundColor: underlineColor }
        return <View key={y} style={[styles.stroke, stroke]} />
      })}
      <BCText {...text} {...reportsLines(setLines)} style={textStyle} />
    </View>
  )
}

const styles = StyleSheet.create({ stroke: { position: 'absolute' } })
