import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { CapacityRankData, WeekTrade } from '@/core/requests/weeklyReport'
import { formatWan } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { REPORT_RED } from '../reportColors'
import { withWan } from '../reportTexts'
import { rankRows } from './rankRows'

type PerformanceRankingViewProps = {
  rankData?: CapacityRankData | null
  weekTradeData?: WeekTrade
  /** "周", "月" or "年" */
  period: string
}

export function PerformanceRankingView({ rankData, weekTradeData, period }: PerformanceRankingViewProps) {
  return (
    <>
      {rankData && <RankBlock rank={rankData} period={period} />}
      {weekTradeData && <TradeBlock trade={weekTradeData} />}
    </>
  )
}

function RankBlock({ rank, period }: { rank: CapacityRankData; period: string }) {
  const { shopmngRank, previousAllAmountGap } = rank
  return (
    <View style={styles.ranks}>
      {rankRows(rank).map(({ name, amount, rank: place, isMe }) => (
        <View key={place + name} style={[styles.rankRow, isMe && styles.ownRow]}>
          {[name, amount, place].map((text, index) => (
            <Text key={index} numberOfLines={1} style={[styles.cell, isMe && styles.ownCell]}>
              {text}
            </Text>
          ))}
        </View>
      ))}
      <Text style={styles.tip}>
        本{period}产能所在机构排名<Text style={styles.strong}> {shopmngRank ?? '--'} </Text>
        {shopmngRank === 1 ? (
          '位，请继续加油~'
        ) : (
          <>
            位，距离上一位还差<Text style={styles.strong}> {withWan(formatWan(previousAllAmountGap))} </Text>
            ，请继续加油～
          </>
        )}
      </Text>
    </View>
  )
}

function TradeBlock({ trade }: { trade: WeekTrade }) {
  const rows = [
    {
      title: '交易额(周)：',
      all: trade.allInvestAmountWeek,
      money: trade.huoInvestAmountWeek,
      funds: trade.fhuoInvestAmountWeek,
      privately: trade.smInvestAmountWeek,
    },
    {
      title: '赎回额(周)：',
      all: trade.allRedeemAmountWeek,
      money: trade.huoRedeemAmountWeek,
      funds: trade.fhuoRedeemAmountWeek,
      privately: trade.smRedeemAmountWeek,
    },
  ]
  return (
    <View>
      {rows.map(({ title, all, money, funds, privately }) => (
        <View key={title} style={styles.trade}>
          <Text style={styles.tradeTitle}>
            {title}
            {withWan(formatWan(all))}
          </Text>
          <View style={styles.parts}>
            <Part label="公募货基：" amount={money} />
            <Part label="公募非货基：" amount={funds} />
            <Part label="私募基金：" amount={privately} />
          </View>
        </View>
      ))}
    </View>
  )
}

function Part({ label, amount }: { label: string; amount: number | null }) {
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.part}>
      {label}
      <Text style={styles.partAmount}>{withWan(formatWan(amount))}</Text>
    </Text>
  )
}

const WIDTH = dimensions.cw - 32

const styles = StyleSheet.create({
  ranks: {
    width: WIDTH,
    marginTop: 12,
    paddingVertical: 8,
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: '#F7F7F7',
  },
  rankRow: { flexDirection: 'row', alignItems: 'center', width: WIDTH, height: 32 },
  ownRow: { width: WIDTH + 10, height: 36, borderRadius: 6, backgroundColor: '#F1E9D7' },
  cell: { flex: 1, fontSize: 13, fontVariant: ['tabular-nums'], color: colors.contentLight, textAlign: 'center' },
  ownCell: { fontWeight: fontWeights.Medium, color: colors.title },
  tip: {
    marginTop: 8,
    paddingHorizontal: 12,
    fontSize: 13,
    lineHeight: 20,
    color: colors.content,
    textAlign: 'center',
  },
  strong: { fontWeight: fontWeights.Semibold, color: REPORT_RED },
  trade: { width: WIDTH, marginTop: 16 },
  tradeTitle: { fontSize: 15, lineHeight: 21, fontWeight: fontWeights.Semibold, color: colors.title },
  parts: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 2 },
  part: { width: '50%', marginTop: 4, fontSize: 13, lineHeight: 19, color: colors.subtitle },
  partAmount: { fontVariant: ['tabular-nums'], color: colors.title },
})
