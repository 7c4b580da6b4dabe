import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { SimpleInput, type SimpleInputProps } from '@/components/SimpleInput'
import { colors, dimensions } from '@/res'

type FieldRowProps = Pick<SimpleInputProps, 'value' | 'onChangeText' | 'maxLength' | 'keyboardType' | 'placeholder'> & {
  label: string
  /** Shown right after the label. */
  hint?: ReactNode
}

/** A line of a form with its label and field. */
export const FieldRow = ({ label, hint, ...field }: FieldRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {hint}
    <SimpleInput
      {...field}
      hideClear
      accessibilityLabel={label}
      returnKeyType="done"
      style={styles.field}
      inputStyle={styles.value}
    />
  </View>
)

export const fieldRowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    marginLeft: dimensions.h2,
    paddingRight: dimensions.h2,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  label: { fontSize: 16, color: colors.title },
})

const styles = StyleSheet.create({
  row: fieldRowStyles.row,
  label: fieldRowStyles.label,
  field: { flex: 1, marginLeft: 16 },
  value: { textAlign: 'right' },
})
