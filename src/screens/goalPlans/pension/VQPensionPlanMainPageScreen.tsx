import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { requestPensionPlanDetail } from '@/core/requests/pensionPlans'
import { useLoad } from '@/core/useLoad'
import { trackVqPensionIntroButton, trackVqPensionIntroView } from '@/platform/trackers'
import { colors } from '@/res'
import { readSex, VQPlaneSchedule, VQSex } from '@/screens/planning/planningCodes'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { GuidePage } from '@/screens/planning/widgets/GuidePage'
import { StepAnimContainer, type StepPage } from '@/screens/planning/widgets/StepAnimContainer'
import { useStepAnim } from '@/screens/planning/widgets/useStepAnim'
import { FAMILY_GUIDE } from '../familyGuide'
import { planWriter } from '../planWriter'
import { PensionInputPage } from './PensionInputPage'
import { PensionMemberPage } from './PensionMemberPage'
import { newMember, storedMember, storedRole } from './pensionMember'
import { pushToVQPensionPlanResultScreen } from './pensionResultRoute'
import { type PensionRouteParams, VQ_PENSION_PLAN_MAIN_PAGE } from './pensionRoute'

const INPUT_STEP = 2

/** The questions of a plan for old age. */
function VQPensionPlanMainPageScreen({ navigation, route }: ScreenProps<PensionRouteParams>) {
  const { createProfile, history, schedule, pageRoute } = route.params
  const planId = history?.planId ?? ''
  const stored = useLoad(() => requestPensionPlanDetail({ planId }), planId || null)
  const plan = stored.data
  const [write] = useState(() => planWriter({ planId }))
  const [chosenRole, setChosenRole] = useState<FamilyMemberRole | null>(null)

  const pages = [useRef<StepPage>(null), useRef<StepPage>(null), useRef<StepPage>(null)]
  const { step, manualStart, nextStep, prevStep } = useStepAnim(pages, { manual: Boolean(planId) })
  const isToComplete = schedule === VQPlaneSchedule.AwaitImprove
  const begin = useEffectEvent(() => manualStart({ currentNode: isToComplete ? '1' : '0', isReCheck: !isToComplete }))
  useEffect(() => {
    if (plan) begin()
  }, [plan])

  const back = () => (step === INPUT_STEP && !isToComplete ? prevStep() : navigation.goBack())
  const role = chosenRole ?? (plan ? storedRole(plan) : FamilyMemberRole.Self)
  return (
    <Scaffold titleBar={{ title: '养老计划', onBackPress: back, style: styles.ground }} safeAreaStyle={styles.ground}>
      <StatefulContainer type={planId ? stored.type : 'content'} onErrorPress={stored.load}>
        <StepAnimContainer ref={pages[0]}>
          <GuidePage guide={GUIDE} onStartPress={nextStep} />
        </StepAnimContainer>
        <StepAnimContainer ref={pages[1]}>
          <PensionMemberPage
            sex={plan ? readSex(plan.customerSex) : (createProfile?.gender ?? VQSex.man)}
            firstRole={role}
            onNextPress={(next) => {
              setChosenRole(next)
              nextStep()
            }}
          />
        </StepAnimContainer>
        <StepAnimContainer ref={pages[2]}>
          <PensionInputPage
            member={plan ? storedMember(plan, role) : newMember(createProfile ?? NOBODY, role)}
            plan={plan}
            write={write}
            onPlanMade={(data) => pushToVQPensionPlanResultScreen(navigation, { data, schedule, pageRoute })}
          />
        </StepAnimContainer>
      </StatefulContainer>
    </Scaffold>
  )
}

const NOBODY = { customerId: '', customerName: '' }
const GUIDE = {
  ...FAMILY_GUIDE,
  subtitle: '鸿运当头，养老无忧',
  note: '正在制定的养老计划，需要录入好友的基础信息、日常开销、社保情况、投资计划等内容。预计需要3-5分钟。',
  trackView: trackVqPensionIntroView,
  trackStart: trackVqPensionIntroButton,
}

const styles = StyleSheet.create({ ground: { backgroundColor: colors.background } })

export const STACK_CONFIG = { name: VQ_PENSION_PLAN_MAIN_PAGE, component: VQPensionPlanMainPageScreen }
