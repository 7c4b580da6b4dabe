import { useEffect, useEffectEvent } from 'react'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { inTurn } from '@/core/inTurn'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { useLoad } from '@/core/useLoad'
import { nativeToast } from '@/platform/host'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { plansOf } from '@/screens/planning/plansOf'
import { GuidedQuestions } from '../GuidedQuestions'
import { AnimFirstStepFragment } from './AnimFirstStepFragment'
import { AnimGuideFragment } from './AnimGuideFragment'
import { PrevPage, pushToVQEducationPlanPreviewScreen } from './educationPreviewRoute'
import { type EducationRouteParams, VQ_EDUCATION_ANIM } from './educationRoute'
import { DELETED, loadEducationStart } from './educationStart'

/** The questions of a plan for a child's education. */
function VQEducationAnimScreen({ navigation, route }: ScreenProps<EducationRouteParams>) {
  const { customerId, customerName, schedule, planId } = route.params.params
  const isMade = schedule === VQPlaneSchedule.Reassess
  const { type, data, error, load } = useLoad(() =>
    inTurn(plansOf(customerId), () => loadEducationStart({ planId, isMade, memberName: `${customerName}的子女` })),
  )
  const leave = useEffectEvent(() => {
    nativeToast('计划已删除')
    closeScreen(navigation)
  })
  useEffect(() => {
    if (data === DELETED) leave()
  }, [data])

  const start = data === DELETED ? null : data
  return (
    <GuidedQuestions title="子女教育" Guide={AnimGuideFragment} isPlanned={Boolean(planId)} error={error}>
      <StatefulContainer type={type === 'content' && !start ? 'empty' : type} onErrorPress={load}>
        {start && (
          <AnimFirstStepFragment
            customerId={customerId}
            start={start}
            onPlanMade={(params) =>
              pushToVQEducationPlanPreviewScreen(navigation, { params, prevPage: PrevPage.EduEdit })
            }
          />
        )}
      </StatefulContainer>
    </GuidedQuestions>
  )
}

export const STACK_CONFIG = { name: VQ_EDUCATION_ANIM, component: VQEducationAnimScreen }
