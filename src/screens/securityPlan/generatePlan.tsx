/*
 * Sends the collected answers, keeps an overlay informed about the outcome and leads on to the
 * analysis. The hook returns the function and the overlay element together, and the caller must
 * render the element: the function reaches it through a ref and would otherwise run without any
 * overlay or way to the result. Success and failure are both tracked.
 */
import { useRef } from 'react'
import type { RequestError } from '@/core/http/errors'
import type { Navigation } from '@/core/navigation'
import { generateSecurityProgrammerStepFive } from '@/core/requests/insurance'
import type { InsurancePlanDetail } from '@/core/requests/securityPlan'
import { trackVqInsuranceResult } from '@/platform/trackers'
import { refreshPlans } from '@/screens/planning/refreshPlans'
import { GeneratingModal, type GeneratingModalHandle } from '@/screens/planning/widgets/GeneratingModal'
import { pushToInsuranceAnalysisScreen } from './analysis/analysisRoute'

type PlanAnswers = Parameters<typeof generateSecurityProgrammerStepFive>[0]

/** Has the server make the plan while an overlay covers the screen, then opens what it says. */
export function usePlanGeneration(navigation: Navigation) {
  const refGeneratingModal = useRef<GeneratingModalHandle>(null)

  // Only the customer's id is used, since the analysis loads the complete plan itself. The
  // overlay's done is handed along as the callback for that load's answer.
  const onPushToResult = ({ customerId }: InsurancePlanDetail, done: () => void) => {
    refreshPlans()
    pushToInsuranceAnalysisScreen(navigation, { customerId }, done)
  }
  const generate = async (answers: PlanAnswers) => {
    refGeneratingModal.current?.start()
    try {
      const plan = await generateSecurityProgrammerStepFive(answers)
      trackVqInsuranceResult({ is_success: '是', fail_reason: '' })
      // The analysis isn't opened right here but when the overlay reports that it has completed.
      refGeneratingModal.current?.notifyRequestSuccess({
        onGeneratingCompleted: (done) => onPushToResult(plan, done),
      })
    } catch (error) {
      // Anything can be thrown, so each field is optional, and a missing message is tracked as
      // 未知原因.
      const failure = error as Partial<RequestError>
      trackVqInsuranceResult({ is_success: '否', fail_reason: failure.message || '未知原因' })
      refGeneratingModal.current?.notifyRequestFailed(failure)
    }
  }
  return { generate, generating: <GeneratingModal ref={refGeneratingModal} texts={STEPS} /> }
}

const STEPS = ['分析家庭概况', '分析保额需求', '生成保障方案']
