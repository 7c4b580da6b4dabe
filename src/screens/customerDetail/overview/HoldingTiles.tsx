import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { HoldDetailSummary } from '@/core/requests/customerDetail'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { TradeType } from '@/screens/holdings/holdDetail/customerHoldDetailRoute'

const tiles: { title: string; kind: keyof HoldDetailSummary; type: TradeType }[] = [
  { title: '基金组合', kind: 'groupFund', type: TradeType.GROUP },
  { title: '单只基金', kind: 'singleFund', type: TradeType.FUND },
  { title: '现金管理', kind: 'cashMng', type: TradeType.CASH },
  { title: '私募基金', kind: 'simu', type: TradeType.PRIVATE },
]

type HoldingTilesProps = { summary: HoldDetailSummary | undefined; onPress: (type: TradeType) => void }

export function HoldingTiles({ summary, onPress }: HoldingTilesProps) {
  return (
    <View style={styles.tiles}>
      {tiles.map(({ title, kind, type }, index) => (
        <KQTouchableOpacity
          key={kind}
          activeOpacity={0.6}
          style={[styles.tile, index % 2 === 0 && styles.left]}
          onPress={() => onPress(type)}
        >
          <View style={styles.titleRow}>
            <Text style={styles.title}>{title}</Text>
            {kind === 'groupFund' && summary?.groupFund.allPageCanAdjust && <Text style={styles.tag}>需跟调</Text>}
          </View>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            {formatMoney(summary?.[kind].allPageMarketValue)}
          </Text>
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
