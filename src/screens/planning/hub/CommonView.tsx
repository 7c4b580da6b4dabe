import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import type { PlanListItem } from '@/core/requests/plans'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { PlanStatus } from '../planningCodes'
import { PlanCard, SectionTitle, UnfinishedPlan } from './PlanCard'
import { describePlan, frequencyText, type GoalKind } from './planCards'

type CommonViewProps = {
  kind: GoalKind
  data: PlanListItem[]
  onCarPress: (plan: PlanListItem) => void
  onDeletePres: (planId: string) => void
}

const titles: Record<GoalKind, ImageSourcePropType> = {
  education: images.icVqChildrenTitle,
  pension: images.icVqPensionTitle,
  freedom: images.icVqWealthTitle,
}

/** The plans of one kind. */
export function CommonView({ kind, data, onCarPress, onDeletePres }: CommonViewProps) {
  if (data.length === 0) return null
  return (
    <View>
      <SectionTitle source={titles[kind]} />
      <View style={styles.cards}>
        {data.map((plan) => (
          <PlanCard key={plan.planId} onPress={() => onCarPress(plan)} onDelete={() => onDeletePres(plan.planId)}>
            {plan.planStatus === PlanStatus.Generated && <Goal plan={plan} description={describePlan[kind](plan)} />}
            {plan.planStatus === PlanStatus.Unfinished && <UnfinishedPlan />}
          </PlanCard>
        ))}
      </View>
    </View>
  )
}

function Goal({ plan, description: [desc1, desc2] }: { plan: PlanListItem; description: [string, string?] }) {
  return (
    <>
      <Text numberOfLines={2} style={styles.name}>
        {plan.planName}
      </Text>
      <Text style={styles.first}>{desc1}</Text>
      {desc2 && <Text style={styles.second}>{desc2}</Text>}
      <View style={styles.figures}>
        <Figure label="首笔投资" value={formatMoney(plan.firstInvestAmount)} unit="元" />
        <Figure label={frequencyText(plan.dingTouTimes)} value={formatMoney(plan.inDingTouAmount)} unit="元" />
        <Figure label="投资期限" value={String(plan.investmentPeriod ?? '- -')} unit="年" style={styles.term} />
      </View>
    </>
  )
}

type FigureProps = { label: string; value: string; unit: string; style?: ViewStyle }

function Figure({ label, value, unit, style }: FigureProps) {
  return (
    <View style={[styles.figure, style]}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value}
        <Text style={styles.unit}>{unit}</Text>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { gap: 10 },
  name: { fontSize: 20, fontWeight: fontWeights.Bold, color: colors.title },
  first: { marginTop: 6, fontSize: 13, color: colors.content },
  second: { marginTop: 4, fontSize: 13, color: colors.primary },
  figures: {
    flexDirection: 'row',
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  // The columns are as wide as their texts and shrink in proportion, so that long amounts keep the same size.
  figure: { flexGrow: 1, flexShrink: 1, minWidth: 0, marginRight: 12 },
  term: { flexGrow: 0, flexShrink: 0, minWidth: 50, marginRight: 0, alignItems: 'flex-end' },
  label: { fontSize: 12, color: colors.contentLight },
  value: {
    marginTop: 4,
    fontSize: 16,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  unit: { fontSize: 12, fontWeight: fontWeights.Regular },
})
