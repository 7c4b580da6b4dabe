/*
 * Lays out the two or three main figures of a holding's row in the order given, each value in its
 * own colour if it has one.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'
import type { HoldingFigure } from './holdingRules'

/** Figures side by side, each above its label. */
export function HoldingFigures({ figures }: { figures: HoldingFigure[] }) {
  // The third column is narrower and right-aligned, while a pair of figures shares the row
  // equally. Labels are the keys, so they must differ.
  return (
    <View style={styles.row}>
      {figures.map(({ label, value, color }, index) => (
        <View key={label} style={[styles.figure, index === 2 && styles.third]}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, color !== undefined && { color }]}>
            {value}
          </Text>
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 8, marginTop: 14 },
  figure: { flex: 1 },
  third: { flex: 0.8, alignItems: 'flex-end' },
  value: { fontSize: 16, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: colors.title },
  label: { marginTop: 4, fontSize: 12, color: colors.contentLight },
})
