import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { requestFreedomDetailProgramme } from '@/core/requests/wealth'
import { useLoad } from '@/core/useLoad'
import { trackVqFreedomIntroButton, trackVqFreedomIntroView } from '@/platform/trackers'
import { colors } from '@/res'
import { GuidePage } from '@/screens/planning/widgets/GuidePage'
import { StepAnimContainer, type StepPage } from '@/screens/planning/widgets/StepAnimContainer'
import { useStepAnim } from '@/screens/planning/widgets/useStepAnim'
import { FreedomInputPage } from './FreedomInputPage'
import { pushToVQFreedomPlanPreviewScreen } from './freedomPreviewRoute'
import { type FreedomRouteParams, VQ_FREEDOM_PLAN_EDIT } from './freedomRoute'

/** The questions of a plan for an income or a sum of one's own. */
function VQFreedomPlanEditScreen({ navigation, route }: ScreenProps<FreedomRouteParams>) {
  const { customerId, planId = '', schedule } = route.params
  const stored = useLoad(() => requestFreedomDetailProgramme({ planId }), planId || null)
  const pages = [useRef<StepPage>(null), useRef<StepPage>(null)]
  const { manualStart, nextStep } = useStepAnim(pages, { manual: Boolean(planId) })
  const begin = useEffectEvent(() => {
    if (planId) manualStart({ currentNode: '0' })
  })
  useEffect(() => begin(), [])
  return (
    <Scaffold titleBar={{ title: '财务自由', style: styles.ground }} safeAreaStyle={styles.ground}>
      <StepAnimContainer ref={pages[0]}>
        <GuidePage guide={GUIDE} onStartPress={nextStep} />
      </StepAnimContainer>
      <StepAnimContainer ref={pages[1]}>
        <StatefulContainer type={planId ? stored.type : 'content'} onErrorPress={stored.load}>
          <FreedomInputPage
            customerId={String(customerId)}
            plan={stored.data}
            onPlanMade={(plan) =>
              pushToVQFreedomPlanPreviewScreen(navigation, {
                viewParams: plan,
                customerId,
                planId: plan.planId,
                schedule,
              })
            }
          />
        </StatefulContainer>
      </StepAnimContainer>
    </Scaffold>
  )
}

const GUIDE = {
  title: '财务自由计划',
  subtitle: '投投是道，财务自由',
  text: '每个人心中对“自由”都有一杆秤，而活在当下、活得明白却是每个人在人生的各个阶段应有的追逐目标。放眼未来，慢慢变富，在满足了各类家庭责任的理财规划后，为自己的人生设置合理的目标，跟财富一起做时间的朋友，方为人生赢家。',
  note: '您正在制定财务自由计划，需要录入好友的计划名称、目标金额、投资计划等内容。预计需要3-5分钟。',
  trackView: trackVqFreedomIntroView,
  trackStart: trackVqFreedomIntroButton,
}

const styles = StyleSheet.create({ ground: { backgroundColor: colors.background } })

export const STACK_CONFIG = { name: VQ_FREEDOM_PLAN_EDIT, component: VQFreedomPlanEditScreen }
