import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { InsurancePlanSummary } from '@/core/requests/plans'
import { formatShare } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { SECURITY_PLAN_COMPLETE } from '../planningCodes'
import { PlanCard, SectionTitle, UnfinishedPlan } from './PlanCard'
import { wan } from './planCards'

type PlansInsuranceViewProps = {
  data: InsurancePlanSummary
  onCarPress: (plan: InsurancePlanSummary) => void
  onDeletePres: (planId: string) => void
}

/** The security plan, member by member. */
export function PlansInsuranceView({ data, onCarPress, onDeletePres }: PlansInsuranceViewProps) {
  return (
    <View>
      <SectionTitle source={images.icVqInsuranceTitle} />
      <PlanCard onPress={() => onCarPress(data)} onDelete={() => onDeletePres(data.planId)}>
        {data.currentNode === SECURITY_PLAN_COMPLETE ? <Cover plan={data} /> : <UnfinishedPlan />}
      </PlanCard>
    </View>
  )
}

function Cover({ plan: { outInsuranceAmount, insuranceRate, plans } }: { plan: InsurancePlanSummary }) {
  return (
    <>
      <Text style={styles.amount}>{`预计买入保额 ${wan(outInsuranceAmount)} 万/年`}</Text>
      <Text style={styles.rate}>
        保障充足率 <Text style={styles.rateFigure}>{formatShare(insuranceRate && Math.min(1, insuranceRate), 0)}</Text>
      </Text>
      <View style={styles.line} />
      <View style={styles.row}>
        <View style={styles.name} />
        {['意外', '医疗', '重疾', '寿险'].map((kind) => (
          <Text key={kind} style={[styles.cell, styles.head]}>
            {kind}
          </Text>
        ))}
      </View>
      {plans.map(({ memberName, accidentAssure, medicalAssure, criticalAssure, lifeAssure }, index) => (
        <View key={index} style={styles.row}>
          <Text numberOfLines={1} style={[styles.name, styles.bold]}>
            {memberName}
          </Text>
          {[accidentAssure, medicalAssure, criticalAssure, lifeAssure].map((amount, place) => (
            <Text key={place} numberOfLines={1} adjustsFontSizeToFit style={styles.cell}>
              {`${wan(amount ?? 0)}万`}
            </Text>
          ))}
        </View>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  amount: { fontSize: 17, fontWeight: fontWeights.Bold, color: colors.title },
  rate: { marginTop: 6, fontSize: 13, color: colors.content },
  rateFigure: { fontWeight: fontWeights.Semibold, color: colors.primary },
  line: { height: dimensions.hair, marginTop: 14, marginBottom: 4, backgroundColor: colors.line },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 4, marginTop: 10 },
  name: { flex: 1.1, fontSize: 12 },
  bold: { fontWeight: fontWeights.Semibold, color: colors.title },
  cell: { flex: 1, fontSize: 12, textAlign: 'right', color: colors.title, fontVariant: ['tabular-nums'] },
  head: { color: colors.primary },
})
