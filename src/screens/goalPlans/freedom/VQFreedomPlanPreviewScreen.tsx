import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { KQCard } from '@/components/KQCard'
import { LinearGradientText } from '@/components/LinearGradientText'
import type { ScreenProps } from '@/core/navigation'
import type { FreedomPlanDetail } from '@/core/requests/wealth'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { VQSvgLineChart } from '@/screens/planning/widgets/VQSvgLineChart'
import { InsurancePlaneTitleView } from '@/screens/securityPlan/report/InsurancePlaneTitleView'
import { FieldCard } from '../inputs/FieldCard'
import { RateCard } from '../RateCard'
import { BalanceCard } from '../result/BalanceCard'
import { Ground } from '../result/Ground'
import { InvestmentSummary } from '../result/InvestmentSummary'
import { ResultFrame } from '../result/ResultFrame'
import { FreedomPlanProductView } from './FreedomPlanProductView'
import { isFree } from './freedomGoal'
import { type FreedomPreviewRouteParams, VQ_FREEDOM_PLAN_PREVIEW } from './freedomPreviewRoute'
import { pushToVQFreedomPlanEditScreen } from './freedomRoute'

/** The result of a plan for financial freedom. */
function VQFreedomPlanPreviewScreen({ navigation, route }: ScreenProps<FreedomPreviewRouteParams>) {
  const { viewParams: plan, customerId, planId, isHome } = route.params
  const isDrawn = isFree(plan.financialType)
  const planAgain = () =>
    pushToVQFreedomPlanEditScreen(navigation, { customerId, planId, schedule: VQPlaneSchedule.Reassess })
  return (
    <ResultFrame
      kind="freedom"
      navigation={navigation}
      plan={{ customerId: String(customerId), planId }}
      isHome={isHome}
      onAgainPress={planAgain}
    >
      <Ground source={images.bgFreedom} ratio={2963 / 750}>
        <Goal plan={plan} />
        {isDrawn && <Drawing plan={plan} />}
        <InvestmentSummary plan={plan} term={plan.inDingTouPeriod} stepTitle="提升数值" />
        <RateCard isResult isGapHidden={isDrawn} rate={plan} />
        {plan.programme.length > 0 && (
          <>
            <InsurancePlaneTitleView text="产品方案" style={styles.title} />
            <FreedomPlanProductView navigation={navigation} programmes={plan.programme} />
          </>
        )}
        {plan.reList.length > 0 && (
          <BalanceCard
            navigation={navigation}
            plan={plan}
            term={plan.inDingTouPeriod}
            titleList={
              isDrawn ? ['年龄', '当年投资', '目标花销', '账户余额'] : ['投资年限', '每年投资', '累计投资', '账户余额']
            }
            dataList={plan.reList.map((year) => ({
              first: isDrawn ? year.age : year.xValue,
              second: isDrawn ? year.investment : year.annualInvest,
              third: isDrawn ? year.targetCost : year.cumulativeInvest,
              fourth: year.yValue,
            }))}
          >
            <VQSvgLineChart chartData={plan.reList} bottomTitle={isDrawn ? '年龄' : '年限'} />
          </BalanceCard>
        )}
      </Ground>
    </ResultFrame>
  )
}

function Goal({ plan }: { plan: FreedomPlanDetail }) {
  const amount = formatMoney(plan.inTargetAmount)
  return (
    <View style={styles.goal}>
      <Image source={images.icFreedom} style={styles.picture} />
      <Text style={styles.yourGoal}>您的目标</Text>
      <Text numberOfLines={3} style={[styles.name, plan.inTargetName.length > 8 && styles.longName]}>
        {plan.inTargetName}
      </Text>
      <KQCard borderRadius={10} style={styles.target}>
        <LinearGradient colors={SHEEN} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
        <Text style={styles.targetTitle}>目标所需金额</Text>
        <LinearGradientText
          width={dimensions.cw}
          colors={GOLD}
          positionX={dimensions.cw / 2}
          textAnchor="middle"
          text={amount}
          textFontSize={amount.length > LONG_AMOUNT ? 26 : 35}
          rightText="元"
          rightColor={BROWN}
          rightFontSize={20}
        />
      </KQCard>
    </View>
  )
}

const Drawing = ({ plan }: { plan: FreedomPlanDetail }) => (
  <FieldCard style={styles.drawing}>
    <Cell title="当前年龄" valueText={`${plan.currentAge ?? '- -'}岁`} />
    <Cell title="开始领取年龄" valueText={`${plan.startingAge ?? '- -'}岁`} />
    <Cell title="结束领取年龄" valueText={`${plan.endAge ?? '- -'}岁`} />
    <Cell title="每月领取金额" subTitle="(按当前物价)" valueText={`${formatMoney(plan.annualAmount)}元`} />
  </FieldCard>
)

/** Longer amounts get smaller letters, or narrow phones would cut them. */
const LONG_AMOUNT = '999,999,999.00'.length
const BROWN = '#745A35'
const GOLD = [
  { offset: 0, color: '#7D6F4F', opacity: 1 },
  { offset: 60, color: '#B6A87F', opacity: 1 },
  { offset: 100, color: '#7D6F4F', opacity: 1 },
]
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
const SHEEN = [
  'rgba(147, 193, 255, 0.3)',
  'rgba(255, 255, 255, 0.3)',
  'rgba(255, 255, 255, 0.3)',
  'rgba(142, 187, 255, 0.3)',
] as const
const PICTURE_HEIGHT = (dimensions.sw * 355) / 750

const styles = StyleSheet.create({
  goal: { paddingTop: dimensions.topBarsHeight + 40 },
  picture: {
    position: 'absolute',
    top: dimensions.topBarsHeight + 10,
    right: 20,
    width: (dimensions.sw * 401) / 750,
    height: PICTURE_HEIGHT,
  },
  yourGoal: { marginLeft: 24, fontSize: 18, color: colors.white },
  name: {
    width: 125,
    height: PICTURE_HEIGHT - 60,
    marginTop: 6,
    marginLeft: 24,
    fontSize: 30,
    lineHeight: 38,
    fontWeight: fontWeights.Bold,
    color: colors.white,
  },
  longName: { fontSize: 20, lineHeight: 26 },
  target: { overflow: 'hidden', alignItems: 'center', paddingTop: 20, paddingBottom: 12 },
  targetTitle: { fontSize: 14, color: colors.content },
  drawing: { marginTop: 20 },
  title: { paddingTop: 32, paddingBottom: 20 },
})

export const STACK_CONFIG = { name: VQ_FREEDOM_PLAN_PREVIEW, component: VQFreedomPlanPreviewScreen }
