import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { inTurn } from '@/core/inTurn'
import type { ScreenProps } from '@/core/navigation'
import { requestInsurancePlanDetail } from '@/core/requests/insurance'
import { useLoad } from '@/core/useLoad'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { plansOf } from '@/screens/planning/plansOf'
import { QuestionFrame } from '@/screens/planning/widgets/QuestionFrame'
import { SecurityQuestions } from './SecurityQuestions'
import { type SecurityAnimRouteParams, VQ_INSURANCE_ANIM } from './securityAnimRoute'

/** The questions of a security plan, filled with the answers that the plan has already. */
function VQInsuranceAnimScreen({ navigation, route: { params } }: ScreenProps<SecurityAnimRouteParams>) {
  const { customerId, schedule = VQPlaneSchedule.NewCreate } = params
  const isNew = schedule === VQPlaneSchedule.NewCreate
  const load = () => inTurn(plansOf(customerId), () => requestInsurancePlanDetail({ customerId }))
  const { type, data, refresh } = useLoad(load, isNew ? null : customerId)
  if (isNew || type === 'content') {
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
