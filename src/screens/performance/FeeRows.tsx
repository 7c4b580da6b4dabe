/*
 * Draws rows with a label on the left and a value on the right. Values arrive as finished text,
 * and tabular digits keep them aligned from row to row.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'

type FeeRowsProps = { rows: { label: string; value: string }[]; isBold?: boolean }

/**
 * The key joins label and index, so two rows with the same label still have different keys.
 */
export function FeeRows({ rows, isBold = false }: FeeRowsProps) {
  return (
    <View style={styles.rows}>
      {rows.map(({ label, value }, index) => (
        <View key={`${label}${index}`} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={[styles.value, isBold && styles.bold]}>{value}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { gap: 14 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1, fontSize: 14, color: colors.contentLight },
  value: { fontSize: 14, color: colors.title, textAlign: 'right', fontVariant: ['tabular-nums'] },
  bold: { fontWeight: fontWeights.Semibold },
})
