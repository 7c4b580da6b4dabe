/*
 * Draws a pattern as a grid of nine small dots and lights those whose digit occurs in `value`. The
 * order of the digits doesn't show: '1236' and '6321' look the same. `status` chooses the colour
 * of the lit dots; the others keep `normalColor`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '@/res'
import { type GestureStatus, type StatusColors, statusColor } from './gestureStatus'

type Props = Partial<StatusColors> & {
  style?: StyleProp<ViewStyle>
  /** The pattern whose points are lit. */
  value: string
  pointSize?: number
  containerSize?: number
  status?: GestureStatus
  normalColor?: string
}

/**
 * The same ids that `pointsAlong` gives: counted from 1, row by row.
 */
const ROWS = ['123', '456', '789']

/** A small picture of a pattern. */
export function GesturePreviewer({
  style,
  value,
  pointSize = 8,
  containerSize = 72,
  status = 'normal',
  normalColor = colors.line,
  rightColor = colors.primary,
  wrongColor = colors.warning,
}: Props) {
  const litColor = statusColor(status, { wrongColor, rightColor })
  // Half the width as radius turns the square into a circle: 8 wide gives a radius of 4.
  const dot = { width: pointSize, height: pointSize, borderRadius: pointSize / 2 }
  return (
    <View style={[styles.column, { width: containerSize, height: containerSize }, style]}>
      {ROWS.map((row) => (
        <View key={row} style={[styles.row, { width: containerSize }]}>
          {[...row].map((id) => (
            <View key={id} style={[dot, { backgroundColor: value.includes(id) ? litColor : normalColor }]} />
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
})
