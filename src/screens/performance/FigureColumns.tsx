/*
 * Draws figures as columns of equal width, each a value with an optional smaller unit and a label
 * above or below it. The props set the look of the whole row; a figure can override only the
 * colour of its value. Long texts shrink to stay on one line.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'

/**
 * The label is also the column's key, so it must be unique within a row.
 */
export type FigureColumn = { label: string; value: string; unit?: string; color?: ColorValue }

type FigureColumnsProps = {
  figures: FigureColumn[]
  /** Puts the labels above the values instead of below them. */
  hasLabelsFirst?: boolean
  isCentred?: boolean
  /**
   * Sizes are upper limits, since a text that doesn't fit its column is scaled down.
   */
  valueSize?: number
  labelSize?: number
  valueColor?: ColorValue
  labelColor?: ColorValue
  isBold?: boolean
  style?: StyleProp<ViewStyle>
}

/** Figures side by side with their labels. */
export function FigureColumns({
  figures,
  hasLabelsFirst = false,
  isCentred = false,
  valueSize = 20,
  labelSize = 13,
  valueColor = colors.title,
  labelColor = colors.contentLight,
  isBold = true,
  style,
}: FigureColumnsProps) {
  const textAlign = isCentred ? 'center' : 'left'
  return (
    <View style={[styles.row, style]}>
      {figures.map(({ label, value, unit, color = valueColor }) => {
        // Built once per figure and placed either before or after the value, so both orders share
        // the same label.
        const name = (
          <Text numberOfLines={1} adjustsFontSizeToFit style={{ fontSize: labelSize, color: labelColor, textAlign }}>
            {label}
          </Text>
        )
        return (
          <View key={label} style={styles.column}>
            {hasLabelsFirst && name}
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.value, isBold && styles.bold, { color, fontSize: valueSize, textAlign }]}
            >
              {value}
              {unit && <Text style={{ fontSize: valueSize * UNIT_SIZE }}>{unit}</Text>}
            </Text>
            {!hasLabelsFirst && name}
          </View>
        )
      })}
    </View>
  )
}

/**
 * The unit's size as a share of the value's: a valueSize of 20 gives a unit of 14.
 */
const UNIT_SIZE = 0.7

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  // A figure that shrinks to fit its column must not move the labels out of line.
  column: { flex: 1, justifyContent: 'space-between', gap: 4 },
  value: { fontVariant: ['tabular-nums'] },
  bold: { fontWeight: fontWeights.Semibold },
})
