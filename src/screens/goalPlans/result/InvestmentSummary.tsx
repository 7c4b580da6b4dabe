/*
 * Shows the amounts, frequency and term of a plan's investment, and on request the rules by which
 * the regular investment grows. The growth part is tied to `isIncrease`: without '1' there,
 * neither the button nor the rows are rendered. Whether the rows are open is state of this
 * component alone and isn't stored with the plan.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { fadeNextChange } from '@/components/fadeNextChange'
import { KQCard } from '@/components/KQCard'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { StoredInvestment } from '@/core/requests/planRecords'
import { formatDecimalAMount, formatMoney, formatShare } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { InsurancePlaneTitleView } from '@/screens/securityPlan/report/InsurancePlaneTitleView'
import { getInvestOptionName } from '../investment/investmentPlan'

type InvestmentSummaryProps = {
  plan: StoredInvestment
  /** In years. */
  term: number | null
  /** The label of the amount by which the regular investment grows. */
  stepTitle?: string
}

/** The investment of a plan. */
export function InvestmentSummary({ plan, term, stepTitle = '提升幅度' }: InvestmentSummaryProps) {
  // The growth rows start folded.
  const [isOpen, setIsOpen] = useState(false)
  const fold = () => {
    // This comes before the state change because it is meant for the render that the change brings
    // about.
    fadeNextChange()
    setIsOpen(!isOpen)
  }
  // A term of null or 0 leaves its text empty instead of showing "0年". The button's label names
  // what a press will do, so it reads "收起" while the rows are open.
  return (
    <View>
      <InsurancePlaneTitleView text="投资计划" style={styles.title} />
      <KQCard style={styles.card}>
        <View style={styles.row}>
          <Value label="首笔投资(元)" text={formatMoney(plan.inFirstInvestAmount)} />
          <Value label="定期投资(元)" text={formatMoney(plan.inDingTouAmount)} />
        </View>
        <View style={styles.row}>
          <Value label="定投频次" text={getInvestOptionName(plan.inDingTouTimes)} />
          <Value label="投资期限" text={term ? `${term}年` : ''} />
        </View>
        {plan.isIncrease === '1' && (
          <KQTouchableOpacity activeOpacity={0.6} wait={200} style={styles.fold} onPress={fold}>
            <Text style={styles.foldText}>{`${isOpen ? '收起' : '展开'}增额定投详情`}</Text>
          </KQTouchableOpacity>
        )}
        {plan.isIncrease === '1' && isOpen && <Growth plan={plan} stepTitle={stepTitle} />}
      </KQCard>
    </View>
  )
}

/**
 * One labelled figure, taking half of its row. A long amount shrinks to fit on one line, so the
 * two columns stay level.
 */
const Value = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.value}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
      {text}
    </Text>
  </View>
)

/**
 * `stepTitle` is required here because the caller has already filled in its default.
 */
function Growth({ plan, stepTitle }: Required<Pick<InvestmentSummaryProps, 'plan' | 'stepTitle'>>) {
  const { increaseType, intervalTime, increase, increaseTarget } = plan
  // Any type other than '1', null included, is treated as growth by a share.
  const isByAmount = increaseType === '1'
  // An amount is formatted directly and followed by "元"; a share goes through `formatShare` first
  // and gets no "元".
  const step = isByAmount ? `${formatDecimalAMount(increase)}元` : formatDecimalAMount(formatShare(increase))
  // The caller's `stepTitle` names an amount, so growth by a share keeps the general label.
  const rows = [
    ['增额模式', isByAmount ? '按金额' : '按比例'],
    ['增额间隔', `每${whole(intervalTime)}年`],
    [isByAmount ? stepTitle : '提升幅度', step],
    ['定投金额达到', `${whole(increaseTarget)}元不再增长`],
  ]
  // The titles serve as keys, so a `stepTitle` must differ from the other three.
  return rows.map(([title, text]) => (
    <View key={title} style={styles.growthRow}>
      <Text style={styles.growthTitle}>{title}</Text>
      <Text style={styles.growthText}>{text}</Text>
    </View>
  ))
}

/**
 * Rounds to a whole number, so 2.5 becomes 3. Null becomes dashes, while 0 remains a real figure
 * and is shown as 0.
 */
const whole = (figure: number | null) => (figure === null ? '- -' : Math.round(figure))

const styles = StyleSheet.create({
  title: { paddingTop: 32, paddingBottom: 20 },
  card: { paddingHorizontal: 16, paddingTop: 4 },
  row: { flexDirection: 'row', columnGap: 12, paddingVertical: 14 },
  value: { flex: 1 },
  label: { fontSize: 13, color: colors.contentLight },
  text: {
    marginTop: 6,
    fontSize: 18,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  fold: {
    height: 48,
    justifyContent: 'center',
    alignItems: 'center',
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  foldText: { fontSize: 14, color: colors.primaryBlue },
  growthRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 14,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  growthTitle: { fontSize: 15, color: colors.content },
  growthText: { fontSize: 15, color: colors.title, fontVariant: ['tabular-nums'] },
})
