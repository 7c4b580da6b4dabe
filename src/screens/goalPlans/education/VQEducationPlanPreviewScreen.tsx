import { StyleSheet, View } from 'react-native'
import { Cell } from '@/components/Cell'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import type { EducationPlanDetail } from '@/core/requests/educationPlans'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { VQResultFeeCard } from '@/screens/planning/widgets/VQResultFeeCard'
import { VQSvgLineChart } from '@/screens/planning/widgets/VQSvgLineChart'
import { FieldCard } from '../inputs/FieldCard'
import { RateCard } from '../RateCard'
import { BalanceCard } from '../result/BalanceCard'
import { Ground } from '../result/Ground'
import { InvestmentSummary } from '../result/InvestmentSummary'
import { ProductSection } from '../result/ProductSection'
import { ResultFrame } from '../result/ResultFrame'
import { ContrastCard } from './ContrastCard'
import { type EducationPreviewRouteParams, PrevPage, VQ_EDUCATION_PLAN_PREVIEW } from './educationPreviewRoute'
import { pushToVQEducationAnimScreen } from './educationRoute'

/** The result of a plan for a child's education. */
function VQEducationPlanPreviewScreen({ navigation, route }: ScreenProps<EducationPreviewRouteParams>) {
  const { params: plan, prevPage, isHome } = route.params
  const { customerId, planId, memberName } = plan
  const planAgain = () => {
    // The questions of a new plan are still open below this screen.
    if (prevPage === PrevPage.EduEdit) return closeScreen(navigation)
    const schedule = VQPlaneSchedule.Reassess
    pushToVQEducationAnimScreen(navigation, {
      params: { customerId, customerName: memberName, schedule, planId, prevPage: PrevPage.HistoryPlan },
    })
  }
  const hasYears = plan.curve.length > 0 && plan.cashFlows.length > 0
  return (
    <ResultFrame
      kind="education"
      navigation={navigation}
      plan={{ customerId, planId }}
      isHome={isHome}
      onAgainPress={planAgain}
    >
      <Ground source={images.icVqBgEdu1} ratio={1656 / 1125}>
        <View style={styles.head} />
        <VQResultFeeCard title="预估所需教育费用" value={plan.outEduCost} />
        {plan.childrenEdu.length > 0 && <Stages stages={plan.childrenEdu} />}
      </Ground>
      <Ground source={images.icVqBgEdu2} ratio={1260 / 1125}>
        <InvestmentSummary plan={plan} term={plan.outEduYears} />
        <RateCard isResult isGapHidden rate={plan} />
      </Ground>
      <Ground source={images.icVqBgEdu3} ratio={1260 / 1125}>
        <ProductSection navigation={navigation} {...plan.programme} labels={['您期望的年收益率', '组合风险等级']} />
      </Ground>
      <Ground source={images.icVqBgEdu4} ratio={1260 / 1125}>
        <ContrastCard {...plan} />
        {hasYears && (
          <BalanceCard
            navigation={navigation}
            plan={plan}
            term={plan.outEduYears}
            titleList={['孩子年龄', '教育投资', '教育花销', '账户余额']}
            dataList={plan.cashFlows.map(({ childAge, eduInvest, investUsed, balance }) => ({
              first: childAge,
              second: eduInvest,
              third: investUsed,
              fourth: balance,
            }))}
          >
            <VQSvgLineChart
              chartData={plan.curve.map(({ childAge, balance }) => ({ xValue: childAge, yValue: balance }))}
            />
          </BalanceCard>
        )}
      </Ground>
    </ResultFrame>
  )
}

const Stages = ({ stages }: { stages: EducationPlanDetail['childrenEdu'] }) => (
  <FieldCard style={styles.stages}>
    {stages.map(({ inEduLevelType, inEduLevelName, inEduLocationName, preAmount }) => (
      <View key={inEduLevelType} style={styles.stage}>
        <Cell title={inEduLevelName} valueText={inEduLocationName} valueTextStyle={styles.school} style={styles.row} />
        <Cell
          title="预估费用"
          valueText={`${formatMoney(preAmount)}元/年`}
          valueTextStyle={styles.cost}
          style={styles.row}
        />
      </View>
    ))}
  </FieldCard>
)

const styles = StyleSheet.create({
  head: { height: (dimensions.sw * 258) / 375 },
  stages: { marginTop: 12 },
  stage: { paddingVertical: 10 },
  row: { height: 36 },
  school: { fontWeight: fontWeights.Semibold },
  cost: { fontWeight: fontWeights.Semibold, color: colors.primary },
})

export const STACK_CONFIG = { name: VQ_EDUCATION_PLAN_PREVIEW, component: VQEducationPlanPreviewScreen }
