/*
 * Gives generatePlan its three parts: the request, the tracking and the opening of the analysis.
 * The caller must render `generating`, because the ref that `generate` reads is filled only while
 * that modal is mounted.
 */
import { useRef } from 'react'
import { inTurn } from '@/core/inTurn'
import type { Navigation } from '@/core/navigation'
import { generateSecurityProgrammerStepFive } from '@/core/requests/insurance'
import { trackVqInsuranceResult } from '@/platform/trackers'
import { plansOf } from '@/screens/planning/plansOf'
import { GeneratingModal, type GeneratingModalHandle } from '@/screens/planning/widgets/GeneratingModal'
import { generatePlan } from '@/screens/planning/widgets/generatePlan'
import { pushToInsuranceAnalysisScreen } from './analysis/analysisRoute'

type PlanAnswers = Parameters<typeof generateSecurityProgrammerStepFive>[0]

/** Has the server make the plan while an overlay covers the screen, then opens its analysis. */
export function usePlanGeneration(navigation: Navigation) {
  const refGeneratingModal = useRef<GeneratingModalHandle>(null)
  const generate = (answers: PlanAnswers) =>
    generatePlan(refGeneratingModal.current, {
      request: () => inTurn(plansOf(answers.customerId), () => generateSecurityProgrammerStepFive(answers)),
      track: trackVqInsuranceResult,
      // The promise settles when onAnswer is called, not when the screen is pushed, so whoever
      // awaits `open` can go on until the analysis has its answer.
      open: ({ customerId }) =>
        new Promise<void>((onAnswer) => pushToInsuranceAnalysisScreen(navigation, { customerId }, onAnswer)),
    })
  return { generate, generating: <GeneratingModal ref={refGeneratingModal} texts={STEPS} /> }
}

const STEPS = ['分析家庭概况', '分析保额需求', '生成保障方案']
