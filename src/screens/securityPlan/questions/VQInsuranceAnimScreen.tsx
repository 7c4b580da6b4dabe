import { useRef } from 'react'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import { inTurn } from '@/core/inTurn'
import type { ScreenProps } from '@/core/navigation'
import { requestInsurancePlanDetail } from '@/core/requests/insurance'
import { useLoad } from '@/core/useLoad'
import { useEachVisit, useVisit } from '@/platform/useVisit'
import { plansOf } from '@/screens/planning/plansOf'
import { QuestionFrame } from '@/screens/planning/widgets/QuestionFrame'
import { SecurityQuestions } from './SecurityQuestions'
import { type SecurityAnimRouteParams, VQ_INSURANCE_ANIM } from './securityAnimRoute'

/** The questions of a security plan, filled with the answers that the plan has already. */
function VQInsuranceAnimScreen({ navigation, route: { params } }: ScreenProps<SecurityAnimRouteParams>) {
  const { customerId } = params
  // A plan opened as new may have been begun since. The first page would then delete its members, unless it knows them.
  const load = () => inTurn(plansOf(customerId), () => requestInsurancePlanDetail({ customerId }))
  const { type, data, load: beginAnew, refresh } = useLoad(load, customerId)
  // The questions of a new plan stay open below its result. When the plan is changed from there, they hold old answers.
  const isOutdated = useRef(false)
  useAppEvent(AppEvents.onRefreshPlanDetail, () => {
    isOutdated.current = !navigation.isFocused()
  })
  useEachVisit(useVisit(), () => {
    if (isOutdated.current) void beginAnew()
    isOutdated.current = false
  })
  if (type === 'content') {
    const plan = data?.existsPlan === '0' ? null : data
    return <SecurityQuestions navigation={navigation} params={params} plan={plan} />
  }
  return (
    <QuestionFrame title="安全保障">
      <StatefulContainer type={type} onErrorPress={refresh} />
    </QuestionFrame>
  )
}

export const STACK_CONFIG = { name: VQ_INSURANCE_ANIM, component: VQInsuranceAnimScreen }
