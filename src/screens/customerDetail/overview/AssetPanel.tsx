import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { formatMoney } from '@/platform/formatters'
import { colors } from '@/res'

export type AssetEntry = { label: string; value: number | null; color: string }

type AssetPanelProps = {
  chart: ReactNode
  /** In yuan. */
  entries: AssetEntry[]
  onEntriesPress?: () => void
}

/** A chart with its figures beside it. */
export function AssetPanel({ chart, entries, onEntriesPress }: AssetPanelProps) {
  return (
    <View style={styles.row}>
      {chart}
      <View style={styles.legend}>
        <View style={styles.head}>
          <Text style={styles.headText}>类别</Text>
          <Text style={styles.headText}>金额(元)</Text>
        </View>
        <KQTouchableOpacity style={styles.entries} onPress={onEntriesPress}>
          {entries.map(({ label, value, color }) => (
            <View key={label} style={styles.entry}>
              <View style={[styles.square, { backgroundColor: color }]} />
              <Text style={styles.label}>{label}</Text>
              <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
                {formatMoney(value)}
              </Text>
            </View>
          ))}
        </KQTouchableOpacity>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 18, paddingBottom: 20 },
  legend: { flex: 1, marginLeft: 20 },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10 },
  headText: { fontSize: 12, color: colors.contentLight },
  entries: { rowGap: 8 },
  entry: { flexDirection: 'row', alignItems: 'center' },
  square: { width: 8, height: 8, marginRight: 6, borderRadius: 1 },
  label: { minWidth: 65, fontSize: 13, color: colors.title },
  amount: { flex: 1, fontSize: 13, fontVariant: ['tabular-nums'], color: colors.title, textAlign: 'right' },
})
