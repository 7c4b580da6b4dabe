/*
 * A pressable row that shows a value with its unit; it keeps no state and leaves the choosing to
 * onPress.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { colors } from '@/res'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'

type ChoiceCellProps = { title: string; value: string; unit: string; onPress: () => void }

/** A row with a figure that is chosen or typed elsewhere. */
export function ChoiceCell({ title, value, unit, onPress }: ChoiceCellProps) {
  // An empty value shows 请选择 in the placeholder colour, with the unit still beside it. The text
  // '0' isn't empty and appears as a figure.
  return (
    <Cell
      style={rowStyle}
      title={title}
      valueText={value || '请选择'}
      valueTextStyle={[styles.value, !value && styles.open]}
      valueElement={<Text style={styles.unit}>{unit}</Text>}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  value: { fontVariant: ['tabular-nums'] },
  open: { color: colors.placeholderGrey },
  unit: { marginLeft: 5, fontSize: 16, color: colors.title },
})
