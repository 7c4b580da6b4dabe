import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { ShareType } from '@/core/requests/planShares'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { trackVqAccountProjectView, trackVqInsuranceProjectView, trackVqShareProjectSuccess } from '@/platform/trackers'
import { colors, images } from '@/res'
import { pushToVQMainPlanDetailScreen } from '@/screens/planning/hub/planDetailRoute'
import { VQPlaneSchedule, VQSex } from '@/screens/planning/planningCodes'
import { shareProposal } from '@/screens/planning/shareProposal'
import { VQResultBottomView } from '@/screens/planning/widgets/VQResultBottomView'
import { pushToAdjustInsuranceAmountScreen } from '../adjustPremium/adjustPremiumRoute'
import type { ProductChoice } from '../changeProduct/changeProductRoute'
import { pushToVQSecurityAnimScreen } from '../questions/securityAnimRoute'
import { DialCard } from '../report/DialCard'
import { GuaranteeDegreeView } from '../report/GuaranteeDegreeView'
import { InsurancePlaneTitleView } from '../report/InsurancePlaneTitleView'
import { Backdrop, ReportPage, useTop } from '../report/ReportPage'
import { GOLD, reportStyles, wide } from '../report/reportStyles'
import { showPlan } from '../showPlan'
import { changeProduct } from './changeProduct'
import { FamilyConfigView } from './FamilyConfigView'
import { InsuranceLifeStageCard } from './InsuranceLifeStageCard'
import { PremiumCard } from './PremiumCard'
import { SwitchCustomerRole } from './SwitchCustomerRole'
import { SECURITY_PLAN_RESULT, type SecurityPlanResultParams } from './securityPlanResultRoute'

/** The result of a security plan: the family's gaps and the products that would close them. */
function SecurityPlanResultScreen({ navigation, route }: ScreenProps<SecurityPlanResultParams>) {
  const { planDetail, isHome = false } = route.params
  /** `plan` is the plan from the route, or a newer one: with another product, or made anew on a screen above. */
  const [{ from, plan, round }, setShown] = useState({ from: planDetail, plan: planDetail, round: 0 })
  if (from !== planDetail) setShown({ from: planDetail, plan: planDetail, round: round + 1 })
  const { customerId, guaranteeOverview, insuranceConfigList, insuranceProgrammeList } = plan
  useAppEvent(AppEvents.OnSecurityPlanLoaded, (newest) => {
    if (newest.customerId === customerId) setShown((now) => ({ ...now, plan: newest }))
  })
  const shareSheet = useRef<ShareModalHandle>(null)
  const [family, premiums, programme] = [useTop(), useTop(), useTop()]
  useEffect(() => {
    trackVqInsuranceProjectView()
    trackVqAccountProjectView({ vq_type: PLAN_KIND })
  }, [])

  const friend = friendOf(plan)
  const reassess = () =>
    pushToVQSecurityAnimScreen(navigation, { ...friend, isRecheck: true, schedule: VQPlaneSchedule.Reassess })
  const completeCover = () => {
    const schedule = VQPlaneSchedule.CompleteGuarantee
    pushToVQSecurityAnimScreen(navigation, { ...friend, isCompletePlan: true, schedule })
  }
  // The plan's answers are sent with the new premium, so they must be the newest ones.
  const adjustPremium = () =>
    showPlan({ customerId }, (newest) => pushToAdjustInsuranceAmountScreen(navigation, { planDetail: newest }))
  const save = () => {
    closeScreen(navigation)
    pushToVQMainPlanDetailScreen(navigation, { customerId })
  }
  const selectProduct = (choice: ProductChoice) =>
    changeProduct(plan, choice, (newPlan) => setShown((now) => (now.from === from ? { ...now, plan: newPlan } : now)))
  const share = () =>
    shareProposal(shareSheet.current, {
      type: ShareType.INSURANCE,
      customerId,
      path: '/wechat/#/miravo/safetyplan',
      title: '安全保障配置建议书',
      onShare: (target) => trackVqShareProjectSuccess({ vq_type: PLAN_KIND, share_type: target }),
    })
  return (
    <ReportPage
      // The key makes another plan begin at the top and draw its charts anew.
      key={round}
      title="安全保障计划"
      banner={images.icVqSecurityBanner}
      solidAt={wide(523)}
      actions={[
        {
          icon: images.icVqShare,
          iconSize: 18,
          iconColor: colors.white,
          accessibilityLabel: '分享',
          onPress: () => void share(),
        },
      ]}
      backdrops={
        <>
          <Backdrop source={images.icVqSecurityBgOne} height={wide(784)} place={family} rise={wide(370)} />
          <Backdrop source={images.icVqSecurityBgTwo} height={wide(557)} place={premiums} rise={wide(140)} />
          <Backdrop source={images.icVqSecurityBgThree} height={wide(436)} place={programme} rise={wide(295)} />
        </>
      }
      footer={
        <VQResultBottomView
          isHome={isHome}
          deletText="调整保费"
          onDelectPress={adjustPremium}
          onAgainPress={reassess}
          onSavePress={save}
        />
      }
      modals={<ShareModal ref={shareSheet} />}
    >
      <InsuranceLifeStageCard outLifeStage={plan.outLifeStageNew} />
      {insuranceConfigList.length > 0 && (
        <FamilyConfigView insuranceConfigList={insuranceConfigList} onLayout={family.onLayout} />
      )}
      <InsurancePlaneTitleView text="保障方案分析" />
      {guaranteeOverview && <GuaranteeDegreeView guaranteeOverview={guaranteeOverview} />}
      <DialCard overview={guaranteeOverview} margin={DIAL_HEIGHT} />
      <InsurancePlaneTitleView text="保障分配" onLayout={premiums.onLayout} />
      <PremiumCard familyYearPremium={plan.familyPremiumBudget} insuranceAssignList={plan.insuranceAssignList} />
      {insuranceConfigList.length > 0 && insuranceProgrammeList.length > 0 && (
        <>
          <InsurancePlaneTitleView text="保障方案" onLayout={programme.onLayout} />
          <SwitchCustomerRole plan={plan} onSelectProduct={selectProduct} />
        </>
      )}
      <KQTouchableOpacity
        activeOpacity={0.8}
        style={[reportStyles.card, reportStyles.top, reportStyles.bottom, styles.completion]}
        onPress={completeCover}
      >
        <InsurancePlaneTitleView
          text="为好友完善已有保障"
          dotBackgroundColor={GOLD}
          style={styles.completionTitle}
          textStyle={styles.completionTitleText}
        />
        <Text style={styles.completionText}>录入好友已有保障额度，得出更准确的方案</Text>
      </KQTouchableOpacity>
    </ReportPage>
  )
}

/** The customer as the questions need them. */
function friendOf({ customerId, memberList }: InsurancePlanDetail) {
  const friend = memberList.find(({ memberType }) => memberType === '0')
  const sex = friend?.memberSex === '0' ? VQSex.lady : VQSex.man
  return { customerId, customerName: friend?.memberName ?? '', sex }
}

const PLAN_KIND = '安全保障'
/** The height from the card's top to the hint below the dial. */
const DIAL_HEIGHT = 270

const styles = StyleSheet.create({
  completion: { alignItems: 'center', gap: 10, marginTop: 30, paddingVertical: 24 },
  completionTitle: { paddingTop: 0, paddingBottom: 0 },
  completionTitleText: { fontSize: 22, color: GOLD },
  completionText: { fontSize: 14, color: colors.contentLight },
})

export const STACK_CONFIG = { name: SECURITY_PLAN_RESULT, component: SecurityPlanResultScreen }
