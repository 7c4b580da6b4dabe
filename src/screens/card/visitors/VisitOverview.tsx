/*
 * Puts the ring of visits beside a table of the same figures. The shares are worked out once and
 * given to both, so a square in the table has the colour of its part in the ring. The total in the
 * middle is computed separately, from the raw counts.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { VisitTypeCount } from '@/core/requests/visitors'
import { colors, dimensions, fontWeights } from '@/res'
import { VisitRing } from './VisitRing'
import { visitShares, visitTotal } from './visitShares'

/** The number of visits for each kind of content. */
export function VisitOverview({ visitInfoCount }: { visitInfoCount: VisitTypeCount[] }) {
  // The order of this array matters: the ring and the rows both go by position. Rows are keyed by
  // index because labels can repeat, since different kinds without a name in `materials` share one
  // fallback label.
  const shares = visitShares(visitInfoCount)
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="header" style={styles.title}>
        访问概览
      </Text>
      <View style={styles.row}>
        <VisitRing shares={shares} total={visitTotal(visitInfoCount)} />
        <View style={styles.list}>
          <View style={styles.line}>
            <Text style={[styles.head, styles.label]}>类别</Text>
            <Text style={styles.head}>次数</Text>
          </View>
          {shares.map(({ label, value, color }, index) => (
            <View key={index} style={styles.line}>
              <View style={[styles.square, { backgroundColor: color }]} />
              <Text numberOfLines={1} style={[styles.text, styles.label]}>
                {label}
              </Text>
              <Text style={[styles.text, styles.value]}>{value}</Text>
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

/**
 * `label` takes the free width in the head line and in the rows, which pushes the counts to the
 * right edge.
 */
const styles = StyleSheet.create({
  panel: { paddingVertical: 16, paddingHorizontal: dimensions.h },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  row: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 8 },
  list: { flex: 1, marginLeft: 16, gap: 9 },
  line: { flexDirection: 'row', alignItems: 'center' },
  head: { fontSize: 12, color: colors.subtitle },
  label: { flex: 1 },
  square: { width: 8, height: 8, marginRight: 8, borderRadius: 2 },
  text: { fontSize: 13, color: colors.content },
  value: { fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: colors.title },
})
