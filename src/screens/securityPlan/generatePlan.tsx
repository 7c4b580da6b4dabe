import { useRef } from 'react'
import type { RequestError } from '@/core/http/errors'
import type { Navigation } from '@/core/navigation'
import { generateSecurityProgrammerStepFive } from '@/core/requests/insurance'
import { trackVqInsuranceResult } from '@/platform/trackers'
import { refreshPlans } from '@/screens/planning/refreshPlans'
import { GeneratingModal, type GeneratingModalHandle } from '@/screens/planning/widgets/GeneratingModal'
import { pushToInsuranceAnalysisScreen } from './analysis/analysisRoute'

type PlanAnswers = Parameters<typeof generateSecurityProgrammerStepFive>[0]

/** Has the server make the plan while an overlay covers the screen, then opens what it says. */
export function usePlanGeneration(navigation: Navigation) {
  const overlay = useRef<GeneratingModalHandle>(null)

  const generate = async (answers: PlanAnswers) => {
    overlay.current?.start()
    try {
      const { customerId } = await generateSecurityProgrammerStepFive(answers)
      trackVqInsuranceResult({ is_success: '是', fail_reason: '' })
      overlay.current?.notifyRequestSuccess({
        onGeneratingCompleted(done) {
          refreshPlans()
          void pushToInsuranceAnalysisScreen(navigation, { customerId }).then(done)
        },
      })
    } catch (error) {
      const failure = error as Partial<RequestError>
      trackVqInsuranceResult({ is_success: '否', fail_reason: failure.message || '未知原因' })
      overlay.current?.notifyRequestFailed(failure)
    }
  }
  return { generate, generating: <GeneratingModal ref={overlay} texts={STEPS} /> }
}

const STEPS = ['分析家庭概况', '分析保额需求', '生成保障方案']
