/*
 * An input row for an amount, in which the unit chooses both the keyboard and the filter for the
 * typed text. The caller receives only filtered text and keeps the value.
 */
import type { KeyboardTypeOptions, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { formatLargeAmountInput, formatSmallAmountInput } from '@/platform/formatters'
import { InputCell } from '@/screens/planning/widgets/InputCell'
import { rowStyle } from '@/screens/planning/widgets/rowStyle'

type AmountCellProps = {
  title: string
  /** The name for screen readers where the title alone isn't clear. */
  label?: string
  value: string
  unit: '元' | '万' | '万元'
  keyboardType?: KeyboardTypeOptions
  onChangeText: (text: string) => void
  titleTextStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

export function AmountCell({ unit, onChangeText, style, ...cell }: AmountCellProps) {
  const filter = (text: string) =>
    unit === '元' ? formatSmallAmountInput(text) : formatLargeAmountInput({ value: text })
  // The order of the props matters: a keyboardType from the caller replaces the default above it,
  // while the length limit, the unit and the filtering handler come later and can't be overridden.
  return (
    <InputCell
      keyboardType={unit === '元' ? 'number-pad' : 'decimal-pad'}
      {...cell}
      maxLength={7}
      unit={unit}
      onChangeText={(text) => onChangeText(filter(text))}
      style={[rowStyle, style]}
    />
  )
}
