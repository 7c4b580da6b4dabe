import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { inTurn } from '@/core/inTurn'
import type { ScreenProps } from '@/core/navigation'
import { requestFreedomDetailProgramme } from '@/core/requests/wealth'
import { useLoad } from '@/core/useLoad'
import { plansOf } from '@/screens/planning/plansOf'
import { GuidedQuestions } from '../GuidedQuestions'
import { AnimEditFragment } from './AnimEditFragment'
import { AnimGuideFragment } from './AnimGuideFragment'
import { pushToVQFreedomPlanPreviewScreen } from './freedomPreviewRoute'
import { type FreedomRouteParams, VQ_FREEDOM_PLAN_EDIT } from './freedomRoute'

/** The questions of a plan for financial freedom: a regular income, or a sum at the end. */
function VQFreedomPlanEditScreen({ navigation, route }: ScreenProps<FreedomRouteParams>) {
  const { customerId, planId = '', schedule } = route.params
  const load = () => inTurn(plansOf(customerId), () => requestFreedomDetailProgramme({ planId }))
  const stored = useLoad(load, planId || null)
  return (
    <GuidedQuestions title="财务自由" Guide={AnimGuideFragment} isPlanned={Boolean(planId)} error={stored.error}>
      <StatefulContainer type={planId ? stored.type : 'content'} onErrorPress={stored.load}>
        <AnimEditFragment
          customerId={String(customerId)}
          planId={planId}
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

export const STACK_CONFIG = { name: VQ_FREEDOM_PLAN_EDIT, component: VQFreedomPlanEditScreen }
