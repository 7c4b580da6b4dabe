import { StatefulContainer } from '@/components/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { requestFreedomDetailProgramme } from '@/core/requests/wealth'
import { useLoad } from '@/core/useLoad'
import { trackVqFreedomIntroButton, trackVqFreedomIntroView } from '@/platform/trackers'
import { GuidedQuestions } from '../GuidedQuestions'
import { FreedomInputPage } from './FreedomInputPage'
import { pushToVQFreedomPlanPreviewScreen } from './freedomPreviewRoute'
import { type FreedomRouteParams, VQ_FREEDOM_PLAN_EDIT } from './freedomRoute'

/** The questions of a plan for an income or a sum of one's own. */
function VQFreedomPlanEditScreen({ navigation, route }: ScreenProps<FreedomRouteParams>) {
  const { customerId, planId = '', schedule } = route.params
  const stored = useLoad(() => requestFreedomDetailProgramme({ planId }), planId || null)
  return (
    <GuidedQuestions title="财务自由" guide={GUIDE} isPlanned={Boolean(planId)}>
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
    </GuidedQuestions>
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

export const STACK_CONFIG = { name: VQ_FREEDOM_PLAN_EDIT, component: VQFreedomPlanEditScreen }
