import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions, fontWeights } from '@/res'

export type FigureColumn = { label: string; value: string; unit?: string; color?: ColorValue }

type FigureColumnsProps = {
  figures: FigureColumn[]
  /** The labels stand below the values otherwise. */
  hasLabelsFirst?: boolean
  /** Of all columns together. */
  width?: number
  isCentred?: boolean
  valueSize?: number
  labelSize?: number
  valueColor?: ColorValue
  labelColor?: ColorValue
  isBold?: boolean
  style?: StyleProp<ViewStyle>
}

/** Figures side by side, each with its name. All are written smaller where one is too long for its column. */
export function FigureColumns({
  figures,
  hasLabelsFirst = false,
  width = dimensions.sw - 2 * 20,
  isCentred = false,
  valueSize = 20,
  labelSize = 13,
  valueColor = colors.title,
  labelColor = colors.contentLight,
  isBold = true,
  style,
}: FigureColumnsProps) {
  const room = (width + GAP) / figures.length - GAP
  const fitting = (texts: string[], largest: number) => Math.min(largest, ...texts.map((text) => room / widthOf(text)))
  const fontSize = fitting(
    figures.map(({ value, unit = '' }) => value + unit),
    valueSize,
  )
  const labelFont = fitting(
    figures.map(({ label }) => label),
    labelSize,
  )
  const textAlign = isCentred ? 'center' : 'left'
  return (
    <View style={[styles.row, style]}>
      {figures.map(({ label, value, unit, color = valueColor }) => {
        const name = (
          <Text numberOfLines={1} style={{ fontSize: labelFont, color: labelColor, textAlign }}>
            {label}
          </Text>
        )
        return (
          <View key={label} style={styles.column}>
            {hasLabelsFirst && name}
            <Text
              numberOfLines={1}
              style={[styles.value, isBold && styles.bold, { height: valueSize * 1.4, color, fontSize, textAlign }]}
            >
              {value}
              {unit && <Text style={{ fontSize: fontSize * UNIT_SIZE }}>{unit}</Text>}
            </Text>
            {!hasLabelsFirst && name}
          </View>
        )
      })}
    </View>
  )
}

/** In times the size of its letters: Chinese signs are square, digits a little more than half as wide. */
const widthOf = (text: string) => [...text].reduce((width, sign) => width + (sign >= '\u2e80' ? 1 : 0.57), 0)

const GAP = 8
const UNIT_SIZE = 0.7

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  column: { flex: 1, gap: 4 },
  value: { fontVariant: ['tabular-nums'] },
  bold: { fontWeight: fontWeights.Semibold },
})
