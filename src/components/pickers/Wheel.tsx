/*
 * Lays out the columns of a picker side by side over one band that marks the chosen rows. It holds
 * no position itself: `selectedRow` comes from the caller, and a turn goes back through `onTurn`
 * with the column's index added. The band is rendered first, so the texts lie above it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { WheelColumn, type WheelColumnProps } from './WheelColumn'
import { ROW_HEIGHT, WHEEL_HEIGHT } from './wheelMotion'

type WheelProps = {
  /**
   * The index is the key and a column keeps its own offset, so columns shouldn't change places
   * while mounted.
   */
  columns: Pick<WheelColumnProps, 'rows' | 'selectedRow' | 'flex' | 'label'>[]
  onTurn: (column: number, row: number) => void
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** Columns that turn under a finger or mouse. The rows in the middle are chosen. */
export function Wheel({ columns, onTurn, textStyle, style }: WheelProps) {
  return (
    <View style={[styles.wheel, style]}>
      <View style={styles.band} />
      {columns.map((column, index) => (
        <WheelColumn key={index} {...column} textStyle={textStyle} onTurn={(row) => onTurn(index, row)} />
      ))}
    </View>
  )
}

/**
 * The band starts at (230 - 46) / 2 = 92, the same top as the rows in `WheelColumn`, so a row at
 * distance 0 lies exactly in it.
 */
const styles = StyleSheet.create({
  wheel: { flexDirection: 'row', width: dimensions.sw, height: WHEEL_HEIGHT, paddingHorizontal: dimensions.ht },
  band: {
    position: 'absolute',
    top: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
    left: dimensions.h,
    right: dimensions.h,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
})
