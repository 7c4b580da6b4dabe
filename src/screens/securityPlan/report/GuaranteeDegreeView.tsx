import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import type { GuaranteeOverview } from '@/core/requests/securityPlan'
import { formatDecimalAMount, formatMoney } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { coverKinds } from '../coverKinds'
import { shareText, wholeWanText } from './figures'
import { reportStyles } from './reportStyles'

type GuaranteeDegreeViewProps = { guaranteeOverview: GuaranteeOverview; style?: StyleProp<ViewStyle> }

/** The cover that the family needs, has and should buy: the upper part of a card that ends with the dial. */
export function GuaranteeDegreeView({ guaranteeOverview: overview, style }: GuaranteeDegreeViewProps) {
  const { outInsuranceCostYear, changedOutInsuranceCostYear } = overview
  return (
    <View style={[reportStyles.card, reportStyles.top, style]}>
      <View style={styles.sums}>
        <Sum name="家庭应有需求：" value={wholeWanText(overview.outInsuranceAmount)} />
        <Sum name="保障缺口：" value={wholeWanText(overview.outInsuranceGap)} />
        <Sum name="年缴保费预算：" value={isAbove0(outInsuranceCostYear) ? yuanText(outInsuranceCostYear) : '0元'} />
        {isAbove0(changedOutInsuranceCostYear) && (
          <Sum name="调整后年缴保费：" value={`${formatDecimalAMount(formatMoney(changedOutInsuranceCostYear))}元`} />
        )}
      </View>
      {!isAbove0(changedOutInsuranceCostYear) && (
        <View style={styles.premiums}>
          <Premium name="已缴保费" yuan={overview.existsPremium} />
          <Premium name="剩余保费" yuan={overview.surplusPremium} />
        </View>
      )}
      <View style={styles.band} />
      <View style={styles.kinds}>
        {coverKinds.map(({ kind, title }, index) => (
          <View key={kind} style={[styles.kind, index > 1 && styles.lower, index % 2 > 0 && styles.right]}>
            <Text style={styles.title}>{title}</Text>
            <Detail name="保障缺口：" value={wholeWanText(overview[`${kind}OutInsuranceGap`])} />
            <Detail name="预计买入：" value={wholeWanText(overview[`${kind}AssurePur`])} />
            <Detail name="保障充足度：" value={shareText(overview[`${kind}AssureRate`])} />
          </View>
        ))}
      </View>
    </View>
  )
}

const isAbove0 = (yuan: number | null): yuan is number => (yuan ?? 0) > 0
const yuanText = (yuan: Figure) => `${formatMoney(yuan)}元`

const Sum = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.sum}>
    <Text style={styles.sumName}>{name}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.sumValue}>
      {value}
    </Text>
  </View>
)

const Premium = ({ name, yuan }: { name: string; yuan: Figure }) => (
  <View style={styles.premium}>
    <Text style={styles.premiumName}>{name}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.premiumValue}>
      {yuanText(yuan)}
    </Text>
  </View>
)

const Detail = ({ name, value }: { name: string; value: string }) => (
  <Text numberOfLines={1} adjustsFontSizeToFit style={styles.detail}>
    {name}
    <Text style={reportStyles.figure}>{value}</Text>
  </Text>
)

const LINE = { borderColor: colors.line }

const styles = StyleSheet.create({
  sums: { gap: 12, paddingTop: 22, paddingBottom: 18, paddingHorizontal: 16 },
  sum: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  sumName: { fontSize: 15, color: colors.content },
  sumValue: {
    flexShrink: 1,
    fontSize: 18,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  premiums: {
    flexDirection: 'row',
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 8,
    backgroundColor: '#F4F7FE',
  },
  premium: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 12, paddingHorizontal: 8 },
  premiumName: { fontSize: 13, color: colors.contentLight },
  premiumValue: {
    fontSize: 16,
    fontWeight: fontWeights.Semibold,
    color: colors.primaryBlue,
    fontVariant: ['tabular-nums'],
  },
  band: { height: 8, backgroundColor: colors.background },
  kinds: {
    ...LINE,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderBottomWidth: dimensions.hair,
  },
  kind: { ...LINE, width: '50%', gap: 6, paddingVertical: 16, paddingHorizontal: 16 },
  lower: { borderTopWidth: dimensions.hair },
  right: { borderLeftWidth: dimensions.hair },
  title: { marginBottom: 2, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  detail: { fontSize: 13, lineHeight: 18, color: colors.contentLight },
})
