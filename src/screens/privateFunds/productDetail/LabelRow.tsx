/*
 * Lays out one row with a label on the left and, if given, a right-aligned value that takes the
 * remaining width.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions } from '@/res'

/** A labelled value. Without a value it is a heading. */
export function LabelRow({ label, value }: { label: string; value?: string }) {
  // Only undefined turns the row into a heading. An empty string still renders the value's Text.
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {value !== undefined && <Text style={styles.value}>{value}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: dimensions.h, paddingVertical: 10 },
  label: { minWidth: 96, fontSize: 14, lineHeight: 20, color: colors.content },
  value: { flex: 1, marginLeft: 16, fontSize: 14, lineHeight: 20, textAlign: 'right', color: colors.title },
})
