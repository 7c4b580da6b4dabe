import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestPensionPlanDetail } from '@/core/requests/pensionPlans'
import { useLoad } from '@/core/useLoad'
import { colors } from '@/res'
import { readSex, VQPlaneSchedule, VQSex } from '@/screens/planning/planningCodes'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { StepAnimContainer, type StepPage } from '@/screens/planning/widgets/StepAnimContainer'
import { useStepAnim } from '@/screens/planning/widgets/useStepAnim'
import { planWriter } from '../planWriter'
import { PensionEditInfoFragment } from './PensionEditInfoFragment'
import { PensionMemberSelectFragment } from './PensionMemberSelectFragment'
import { PensionSplashFragment } from './PensionSplashFragment'
import { getBaseInfo, storedRole } from './pensionMember'
import { pushToVQPensionPlanResultScreen } from './pensionResultRoute'
import { type PensionRouteParams, VQ_PENSION_PLAN_MAIN_PAGE } from './pensionRoute'

const INPUT_STEP = 2

/** The questions of a plan for old age. */
function VQPensionPlanMainPageScreen({ navigation, route }: ScreenProps<PensionRouteParams>) {
  const { createProfile, history, schedule, pageRoute } = route.params
  const planId = history?.planId ?? ''
  const customerId = history?.customerId ?? createProfile?.customerId ?? ''
  const [write] = useState(() => planWriter(customerId, planId))
  const stored = useLoad(() => write(() => requestPensionPlanDetail({ planId })), planId || null)
  const plan = stored.data
  const [chosenRole, setChosenRole] = useState<FamilyMemberRole | null>(null)

  const pages = [useRef<StepPage>(null), useRef<StepPage>(null), useRef<StepPage>(null)]
  const { step, manualStart, nextStep, prevStep } = useStepAnim(pages, { manual: Boolean(planId) })
  const isToComplete = schedule === VQPlaneSchedule.AwaitImprove
  const begin = useEffectEvent(() => manualStart({ currentNode: isToComplete ? '1' : '0', isReCheck: !isToComplete }))
  useEffect(() => {
    if (plan) begin()
  }, [plan])

  const back = () => (step === INPUT_STEP && !isToComplete ? prevStep() : closeScreen(navigation))
  const role = chosenRole ?? (plan ? storedRole(plan) : FamilyMemberRole.Self)
  return (
    <Scaffold titleBar={{ title: '养老计划', onBackPress: back, style: styles.ground }} safeAreaStyle={styles.ground}>
      <StatefulContainer type={planId ? stored.type : 'content'} onErrorPress={stored.load}>
        <StepAnimContainer ref={pages[0]}>
          <PensionSplashFragment onStartPress={nextStep} />
        </StepAnimContainer>
        <StepAnimContainer ref={pages[1]}>
          <PensionMemberSelectFragment
            gender={plan ? readSex(plan.customerSex) : (createProfile?.gender ?? VQSex.man)}
            firstRole={role}
            onNextPress={(next) => {
              setChosenRole(next)
              nextStep()
            }}
          />
        </StepAnimContainer>
        <StepAnimContainer ref={pages[2]}>
          <PensionEditInfoFragment
            member={getBaseInfo({ plan, createProfile, role })}
            plan={plan}
            write={write}
            onPlanMade={(data) => pushToVQPensionPlanResultScreen(navigation, { data, schedule, pageRoute })}
          />
        </StepAnimContainer>
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({ ground: { backgroundColor: colors.background } })

export const STACK_CONFIG = { name: VQ_PENSION_PLAN_MAIN_PAGE, component: VQPensionPlanMainPageScreen }
