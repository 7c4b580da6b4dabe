import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { AipPlanItem } from '@/core/requests/aipPlans'
import { formatMoney } from '@/platform/formatters'
import { colors, fontWeights, images } from '@/res'
import { pushToWebScreen } from '@/web/webRoute'
import { channelText } from './aipPlanRules'

type PlanHeaderProps = {
  plan: AipPlanItem
  /** The address of the portfolio's web page. */
  page?: string
}

/** The terms and totals of an automatic investment. */
export function PlanHeader({ plan, page = '' }: PlanHeaderProps) {
  const navigation = useNavigation<Navigation>()
  const { fundName, total, paidTimes, payDay, amount, nextPayDay } = plan
  const facts = [
    ['扣款日期：', payDay],
    ['每期定投：', amount === null ? '--' : `￥${formatMoney(amount)}`],
    ['下次扣款：', nextPayDay || '--'],
    ['扣款渠道：', channelText(plan)],
  ] as const
  return (
    <View>
      <KQTouchableOpacity
        activeOpacity={0.6}
        disabled={!page}
        style={styles.title}
        onPress={() => pushToWebScreen(navigation, { title: fundName, uri: page })}
      >
        <Text style={styles.name}>{fundName}</Text>
        {page !== '' && <Image source={images.icArrowRight} style={styles.arrow} />}
      </KQTouchableOpacity>
      <View style={styles.totals}>
        <View style={styles.total}>
          <Text style={styles.label}>累计定投(元)</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
            {formatMoney(total)}
          </Text>
        </View>
        <View style={styles.total}>
          <Text style={styles.label}>已投期数</Text>
          <Text style={styles.figure}>{paidTimes ?? '--'}</Text>
        </View>
      </View>
      <View style={styles.facts}>
        {facts.map(([label, value], index) => (
          <Text key={label} style={[styles.fact, index < 2 && styles.half]}>
            {label}
            <Text style={styles.value}>{value}</Text>
          </Text>
        ))}
      </View>
      <Text style={styles.note}>* 扣款日如遇非交易日，则顺延至下一个交易日</Text>
      <Divider size="large" />
      <Text style={styles.heading}>定投记录</Text>
      <Divider />
    </View>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingTop: 18 },
  name: { flexShrink: 1, fontSize: 18, lineHeight: 25, fontWeight: fontWeights.Bold, color: colors.title },
  arrow: { width: 16, height: 16, marginLeft: 4, tintColor: colors.title },
  totals: { flexDirection: 'row', columnGap: 12, paddingHorizontal: 16, paddingVertical: 18 },
  total: { flex: 1 },
  label: { fontSize: 12, color: colors.content },
  figure: {
    marginTop: 4,
    fontSize: 24,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 10,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
  fact: { width: '100%', fontSize: 13, lineHeight: 18, color: colors.content },
  half: { width: '50%' },
  value: { fontVariant: ['tabular-nums'], color: colors.title },
  note: { marginHorizontal: 16, marginTop: 12, marginBottom: 18, fontSize: 12, color: colors.red },
  heading: { padding: 16, fontSize: 17, fontWeight: fontWeights.Bold, color: colors.title },
})
