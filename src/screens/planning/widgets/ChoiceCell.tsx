/*
 * Renders a Cell for a value that is picked elsewhere: an empty value gives way to a grey prompt,
 * and a unit, if passed, fades along with a disabled row.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Cell, type CellProps } from '@/components/Cell'
import { colors } from '@/res'
import { rowStyle } from './rowStyle'

/**
 * The arrow shows unless the row is disabled, but a showArrow that is passed wins, because these
 * props are spread after that default.
 */
export type ChoiceCellProps = Pick<CellProps, 'title' | 'showArrow' | 'disabled' | 'onPress'> & {
  /** Empty until something is chosen. */
  value: string
  unit?: string
}

/** A row whose value is chosen in a wheel or a dialog. */
export const ChoiceCell = ({ value, unit, ...cell }: ChoiceCellProps) => (
  <Cell
    showArrow={!cell.disabled}
    {...cell}
    style={rowStyle}
    valueText={value || '请选择'}
    valueTextStyle={[styles.value, !value && styles.open]}
    valueElement={unit ? <Text style={[styles.unit, cell.disabled && styles.faded]}>{unit}</Text> : undefined}
  />
)

const styles = StyleSheet.create({
  value: { fontVariant: ['tabular-nums'] },
  open: { color: colors.placeholderGrey },
  unit: { marginLeft: 5, fontSize: 16, color: colors.title },
  faded: { opacity: 0.6 },
})
