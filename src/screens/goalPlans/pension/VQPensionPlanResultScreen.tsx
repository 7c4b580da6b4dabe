import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/core/navigation'
import { dimensions, images } from '@/res'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { CashDetailChart } from '@/screens/planning/widgets/CashDetailChart'
import { PensionGapView } from '@/screens/planning/widgets/PensionGapView'
import { VQResultFeeCard } from '@/screens/planning/widgets/VQResultFeeCard'
import { pushToWebScreen } from '@/web/webRoute'
import { RateCard } from '../RateCard'
import { BalanceCard } from '../result/BalanceCard'
import { Ground } from '../result/Ground'
import { InvestmentSummary } from '../result/InvestmentSummary'
import { ProductSection } from '../result/ProductSection'
import { ResultFrame } from '../result/ResultFrame'
import { getFixedRetireAge } from './pensionMember'
import { type PensionResultRouteParams, VQ_PENSION_PLAN_RESULT } from './pensionResultRoute'
import { pushToVQPensionMainScreen } from './pensionRoute'

/** The result of a plan for old age. */
function VQPensionPlanResultScreen({ navigation, route }: ScreenProps<PensionResultRouteParams>) {
  const { data: plan, pageRoute, isHome } = route.params
  const { customerId, planId, memberType } = plan
  const planAgain = () =>
    pushToVQPensionMainScreen(navigation, {
      history: { customerId, memberType, planId },
      schedule: VQPlaneSchedule.Reassess,
      pageRoute,
    })
  const hasYears = plan.pensionAccountAmountList.length > 0 && plan.cashStreamDataList.length > 0
  return (
    <ResultFrame
      kind="pension"
      navigation={navigation}
      plan={{ customerId, planId }}
      isHome={isHome}
      onAgainPress={planAgain}
    >
      <Ground source={images.icVqPensonBanner} ratio={1104 / 750}>
        <View style={styles.head} />
        <VQResultFeeCard title="预计您的养老金缺口" value={plan.outPensionGap} />
        <PensionGapView
          pensionGapData={{ ...plan, pensionGap: plan.outPensionGap }}
          retirementAge={plan.inRetireAge}
          fixedRetireAge={getFixedRetireAge(plan.memberSex)}
          haveSocialSecurity={plan.socialInsurance === '1'}
          amountUsePerMonth={plan.inMonthCost}
          style={styles.gap}
        />
        <InvestmentSummary plan={plan} term={plan.inDingTouPeriod} />
        <RateCard isResult rate={plan} />
      </Ground>
      <Ground source={images.icVqPensionBg2} ratio={1260 / 1125}>
        <ProductSection
          navigation={navigation}
          fundProgramme={plan.fundProgramme}
          combination={plan.combination}
          labels={['您期望的年收益', '本方案风险']}
          onCombinationPress={({ combineUrl }) =>
            combineUrl && pushToWebScreen(navigation, { uri: combineUrl, title: '' })
          }
        />
        {hasYears && (
          <BalanceCard
            navigation={navigation}
            plan={plan}
            term={plan.inDingTouPeriod}
            titleList={['年龄', '每年投资', '累计投资', '账户余额']}
            dataList={plan.cashStreamDataList.map(({ age, perYearInvest, investAmountSum, accountAmount }) => ({
              first: age,
              second: perYearInvest,
              third: investAmountSum,
              fourth: accountAmount,
            }))}
          >
            <CashDetailChart chartData={plan.pensionAccountAmountList} retireAge={plan.inRetireAge} />
          </BalanceCard>
        )}
      </Ground>
    </ResultFrame>
  )
}

const styles = StyleSheet.create({
  // Puts the first card on the lower end of the picture.
  head: { height: (dimensions.sw * 478) / 750 },
  gap: { marginTop: 12 },
})

export const STACK_CONFIG = { name: VQ_PENSION_PLAN_RESULT, component: VQPensionPlanResultScreen }
