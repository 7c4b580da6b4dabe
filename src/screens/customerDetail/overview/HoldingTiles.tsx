import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { HoldDetailSummary } from '@/core/requests/customerDetail'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'

/** In the order of the tabs that they open. */
const tiles: { title: string; kind: keyof HoldDetailSummary }[] = [
  { title: '基金组合', kind: 'groupFund' },
  { title: '单只基金', kind: 'singleFund' },
  { title: '现金管理', kind: 'cashMng' },
  { title: '私募基金', kind: 'simu' },
]

type HoldingTilesProps = { summary: HoldDetailSummary | undefined; onPress: (tabIndex: number) => void }

export function HoldingTiles({ summary, onPress }: HoldingTilesProps) {
  return (
    <View style={styles.tiles}>
      {tiles.map(({ title, kind }, index) => (
        <KQTouchableOpacity
          key={kind}
          activeOpacity={0.6}
          style={[styles.tile, index % 2 === 0 && styles.left]}
          onPress={() => onPress(index)}
        >
          <View style={styles.titleRow}>
            <Text style={styles.title}>{title}</Text>
            {kind === 'groupFund' && summary?.groupFund.allPageCanAdjust && <Text style={styles.tag}>需跟调</Text>}
          </View>
          <Text style={styles.amount}>{formatMoney(summary?.[kind].allPageMarketValue)}</Text>
        </KQTouchableOpacity>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    width: dimensions.sw / 2,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderTopWidth: dimensions.hair,
    borderColor: colors.line,
  },
  left: { borderRightWidth: dimensions.hair },
  titleRow: { flexDirection: 'row', alignItems: 'center', height: 20 },
  title: { fontSize: 14, color: colors.content },
  tag: {
    marginLeft: 6,
    paddingHorizontal: 4,
    borderWidth: dimensions.hair,
    borderColor: colors.grey300,
    borderRadius: 2,
    fontSize: 12,
    lineHeight: 16,
    color: colors.red,
  },
  amount: {
    marginTop: 8,
    fontSize: 18,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
})
