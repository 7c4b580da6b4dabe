import { useRef } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { TextInput } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { formatLargeAmountInput, formatSmallAmountInput } from '@/platform/formatters'
import { RequestInput } from '@/screens/planning/widgets/RequestInput'
import { rowStyle } from './rowStyle'

type AmountCellProps = {
  title: string
  /** What screen readers call the field where the title alone says too little. */
  label?: string
  value: string
  unit: '元' | '万' | '万元'
  onChangeText: (text: string) => void
  style?: StyleProp<ViewStyle>
}

/** A row with the field of an amount. Wherever it is touched, the field is meant. */
export function AmountCell({ title, label = title, value, unit, onChangeText, style }: AmountCellProps) {
  const field = useRef<TextInput>(null)
  const isYuan = unit === '元'
  return (
    <Cell
      style={[rowStyle, style]}
      title={title}
      onPress={() => field.current?.focus()}
      valueElement={
        <RequestInput
          ref={field}
          accessibilityLabel={label}
          placeholder="请输入"
          keyboardType="decimal-pad"
          maxLength={7}
          value={value}
          unit={unit}
          onChangeText={(text) =>
            onChangeText(isYuan ? formatSmallAmountInput(text) : formatLargeAmountInput({ value: text }))
          }
          style={styles.field}
          inputStyle={styles.input}
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  field: { flex: 1, justifyContent: 'flex-end', marginBottom: 0 },
  input: { flex: 1, fontVariant: ['tabular-nums'] },
})
