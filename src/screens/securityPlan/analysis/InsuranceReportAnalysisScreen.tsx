/*
 * Shows the analysis of a plan on one page: the degree of cover, the dial and the needs for each
 * risk. The complete plan arrives in the route params, so nothing is loaded here. Two background
 * pictures take their places from sections that report their layout while the page is drawn. The
 * footer button leaves the analysis and opens the plan itself with the same params.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { trackVqInsuranceReportView } from '@/platform/trackers'
import { fontWeights, images, isIPhoneX } from '@/res'
import { DialCard } from '../report/DialCard'
import { GuaranteeDegreeView } from '../report/GuaranteeDegreeView'
import { InsurancePlaneTitleView } from '../report/InsurancePlaneTitleView'
import { Backdrop, ReportPage, useTop } from '../report/ReportPage'
import { wide } from '../report/reportStyles'
import { pushToSecurityPlanResultScreen } from '../result/securityPlanResultRoute'
import { INSURANCE_REPORT_ANALYSIS, type InsuranceReportAnalysisRouteParams } from './analysisRoute'
import { RiskSwitchView } from './RiskSwitchView'

/** The analysis of a security plan: the family's cover and its needs. */
function InsuranceReportAnalysisScreen({
  navigation,
  route: { params },
}: ScreenProps<InsuranceReportAnalysisRouteParams>) {
  const { guaranteeOverview } = params.planDetail
  // The empty View before the dial card and the risk section report their layout to these two, and
  // each backdrop is placed by one of them. Fixed numbers wouldn't do, because the degree of cover
  // above both is left out when the plan has no overview.
  const dial = useTop()
  const risks = useTop()
  // The empty dependency list counts one view when the screen mounts, not one for each render.
  useEffect(() => trackVqInsuranceReportView(), [])

  // The order matters: the analysis is closed while it is still the current screen, and the result
  // then opens in its place.
  const openPlan = () => {
    closeScreen(navigation)
    pushToSecurityPlanResultScreen(navigation, params)
  }
  return (
    <ReportPage
      title="安全保障报告分析"
      banner={images.icVqAnalysisBanner}
      solidAt={BANNER_HEIGHT}
      backdrops={
        <>
          <Backdrop source={images.icVqSecurityBgOne} height={wide(784)} place={dial} rise={wide(370)} />
          <Backdrop source={images.icVqSecurityBgTwo} height={wide(557)} place={risks} rise={wide(140)} />
        </>
      }
      footer={
        <KQTouchableOpacity activeOpacity={0.8} style={styles.open} onPress={openPlan}>
          <LinearGradient colors={LIGHT_GOLD} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
          <Text style={styles.openText}>查看保障方案</Text>
        </KQTouchableOpacity>
      }
    >
      <InsurancePlaneTitleView text="保障方案分析" style={styles.title} />
      {guaranteeOverview && <GuaranteeDegreeView guaranteeOverview={guaranteeOverview} />}
      <View onLayout={dial.onLayout} />
      <DialCard overview={guaranteeOverview} margin={30} />
      <RiskSwitchView planDetail={params.planDetail} onLayout={risks.onLayout} />
    </ReportPage>
  )
}

/**
 * More than the title's top margin of wide(555), so the title begins within this height.
 */
const BANNER_HEIGHT = wide(705)
const LIGHT_GOLD = ['#F1DB9F', '#E5B956'] as const
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
/**
 * Added to the button's height and to its bottom padding alike, so the text stays centred in the
 * upper 53.5 while the gradient also fills the strip below: 68.5 high with 15 of padding, or 53.5
 * with none.
 */
const HOME_BAR = isIPhoneX() ? 15 : 0

const styles = StyleSheet.create({
  title: { marginTop: wide(555), paddingTop: 0 },
  open: { height: 53.5 + HOME_BAR, paddingBottom: HOME_BAR, justifyContent: 'center', alignItems: 'center' },
  openText: { fontSize: 17, fontWeight: fontWeights.Semibold, color: '#4A3B22' },
})

export const STACK_CONFIG = { name: INSURANCE_REPORT_ANALYSIS, component: InsuranceReportAnalysisScreen }
