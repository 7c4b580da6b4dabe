/*
 * Lays out one summary record as a paper slip that hangs from a bar: what the period added, what
 * is held now, and the friends who invested most. The record arrives complete from the screen, so
 * nothing is loaded or kept here. Small local components draw the repeated parts, namely an amount
 * beside its change, a plain count, and the torn line between sections. The sizes of the notches,
 * the card's margins and its clipping depend on one another.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DashLine } from '@/components/DashLine'
import type { ManageSummaryRecord } from '@/core/requests/summaries'
import { formatMoney, formatMoneyWithPlus } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights, images } from '@/res'
import type { SummaryKind } from './summaryPeriods'

/**
 * `kind` only affects the wording of two titles; the figures come from `record` alone.
 */
type SummaryCardProps = { kind: SummaryKind; record: ManageSummaryRecord }

/** The figures of one week or month. */
export function SummaryCard({ kind, record: { summary, topThreeList } }: SummaryCardProps) {
  const period = kind === 'week' ? '上周' : '上月'
  // An empty `topThreeList` leaves the last title with no rows under it. The rows use their index
  // as key, which also picks the medal and shades the first and the third place.
  return (
    <View style={styles.slot}>
      <View style={styles.bar} />
      <View style={styles.card}>
        <Text style={styles.title}>{period}新增</Text>
        <Amounts label="新增投资额" amount={summary.investAmount} change={summary.investAmountAdd} />
        <View style={styles.line} />
        <View style={styles.row}>
          <Count label="新增注册好友" count={summary.registUsers} />
          <Count label="新增账户" count={summary.firstInvestUsersSpecific} />
          <Count label="新增交易好友" count={summary.firstInvestUsersAll} />
        </View>
        <TearLine />
        <Text style={styles.title}>当前存量规模</Text>
        <Amounts label="公募基金" amount={summary.stockAmountPublic} change={summary.stockAmountPublicAdd} />
        <Amounts label="私募基金" amount={summary.stockAmountSimu} change={summary.stockAmountSimuAdd} />
        <TearLine />
        <Text style={styles.title}>{period}投资最多的好友</Text>
        <View style={styles.ranking}>
          {topThreeList.map(({ userName, investAmount }, index) => (
            <View key={index} style={[styles.place, index % 2 === 0 && styles.shaded]}>
              <Image source={MEDALS[index]} resizeMode="contain" style={styles.medal} />
              <Text numberOfLines={1} style={styles.name}>
                {userName}
              </Text>
              <Text style={styles.invested}>￥{formatMoney(investAmount)}</Text>
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

/**
 * `change` is the difference from the period before, as its caption says, and is formatted with
 * its sign.
 */
type AmountsProps = { label: string; amount: Figure; change: Figure }

/**
 * The two columns share the width 3 to 2. A long figure shrinks to fit its single line, so that
 * large amounts stay readable in full instead of being cut off.
 */
function Amounts({ label, amount, change }: AmountsProps) {
  return (
    <View style={styles.row}>
      <View style={styles.amount}>
        <Text style={styles.label}>{label}</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
          {formatMoney(amount)}
        </Text>
      </View>
      <View style={styles.change}>
        <Text style={styles.label}>较上一周期</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.changeFigure}>
          {formatMoneyWithPlus(change)}
        </Text>
      </View>
    </View>
  )
}

/**
 * Only null and undefined turn into "--"; a count of 0 is a real result and is shown as 0.
 */
function Count({ label, count }: { label: string; count: Figure }) {
  return (
    <View style={styles.count}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.countFigure}>{count ?? '--'}</Text>
    </View>
  )
}

/** A dashed line with a notch at either end. */
function TearLine() {
  // The row is wider than the card by half a notch on either side, and the card's `overflow:
  // 'hidden'` cuts off the outer halves. What remains looks like two round bites out of the paper.
  return (
    <View style={styles.tear}>
      <View style={styles.notch} />
      <DashLine lineWidth={5} style={styles.dashes} />
      <View style={styles.notch} />
    </View>
  )
}

/**
 * In the order of the ranking: index 0 is the first place. There are three images, so a longer
 * list would need more of them.
 */
const MEDALS = [images.icMedal1, images.icMedal2, images.icMedal3]
/**
 * Sets the size, the radius and the overhang together: 16 gives a radius of 8 and a margin of -8.
 * It has to be declared before `styles`, which computes with it as the module loads.
 */
const NOTCH = 16

/**
 * Some values here belong together. The card's `marginTop` of -6 pulls it over the lower half of
 * the bar, which is 12 high, so the slip seems to come out of it. The notches have the same
 * '#F8F8F8' as the ground of the screen, and would show up as discs if only one of the two colours
 * changed.
 */
const styles = StyleSheet.create({
  slot: { paddingTop: 12 },
  bar: { height: 12, marginHorizontal: dimensions.h - 4, borderRadius: 6, backgroundColor: '#DEDEE6' },
  card: {
    marginTop: -6,
    marginHorizontal: 16,
    paddingTop: 20,
    paddingBottom: 16,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  title: { marginHorizontal: 16, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  row: { flexDirection: 'row', marginTop: 16, marginHorizontal: 16 },
  amount: { flex: 3, marginRight: 12 },
  change: { flex: 2 },
  label: { fontSize: 12, color: colors.subtitle },
  figure: {
    marginTop: 4,
    fontSize: 22,
    lineHeight: 28,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  changeFigure: { marginTop: 4, fontSize: 16, lineHeight: 28, fontVariant: ['tabular-nums'], color: colors.gold },
  line: { marginTop: 16, marginHorizontal: 16, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  count: { flex: 1 },
  countFigure: {
    marginTop: 4,
    fontSize: 18,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  tear: { flexDirection: 'row', alignItems: 'center', marginVertical: 16, marginHorizontal: -NOTCH / 2 },
  notch: { width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, backgroundColor: '#F8F8F8' },
  dashes: { flex: 1, marginHorizontal: 8 },
  ranking: { marginTop: 12, marginHorizontal: 16 },
  place: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 12, borderRadius: 6 },
  shaded: { backgroundColor: '#F8F8F8' },
  medal: { width: 24, height: 24 },
  name: { flex: 1, marginHorizontal: 12, fontSize: 15, color: colors.title },
  invested: { fontSize: 15, fontVariant: ['tabular-nums'], color: colors.title },
})
