import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { toastError } from '@/core/http/toasts'
import { colors } from '@/res'
import { StepAnimContainer, type StepPage } from '@/screens/planning/widgets/StepAnimContainer'
import { useStepAnim } from '@/screens/planning/widgets/useStepAnim'

type GuidedQuestionsProps = {
  title: string
  Guide: ComponentType<{ onStartPress: () => void }>
  /** True for an existing plan, whose questions open without the introduction. */
  isPlanned: boolean
  /** The reason why the questions can't be shown, if there is one. */
  error?: unknown
  children: ReactNode
}

/** An introduction, then all questions on one page. */
export function GuidedQuestions({ title, Guide, isPlanned, error, children }: GuidedQuestionsProps) {
  const pages = [useRef<StepPage>(null), useRef<StepPage>(null)]
  const { manualStart, nextStep } = useStepAnim(pages, { manual: isPlanned })
  const begin = useEffectEvent(() => {
    if (isPlanned) manualStart({ currentNode: '0' })
  })
  useEffect(() => begin(), [])
  return (
    <Scaffold titleBar={{ title, style: styles.ground }} safeAreaStyle={styles.ground}>
      <StepAnimContainer ref={pages[0]}>
        <Guide onStartPress={nextStep} />
      </StepAnimContainer>
      <StepAnimContainer ref={pages[1]}>
        <Reason error={error} />
        {children}
      </StepAnimContainer>
    </Scaffold>
  )
}

/** Tells the reason once the page of the questions is open. Nobody misses them during the introduction. */
function Reason({ error }: { error: unknown }) {
  useEffect(() => {
    if (error) toastError(error)
  }, [error])
  return null
}

const styles = StyleSheet.create({ ground: { backgroundColor: colors.background } })
