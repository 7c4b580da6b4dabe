/*
 * Shows the introduction in two cards with a start button below, and reports to tracking when it
 * appears and when the questions are begun. All texts and both tracking functions come from the
 * guide, so the page itself knows nothing of the plan's kind.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { QuestionPage } from './QuestionPage'
import { START_BUTTON_TEXT, stepCommonStyles } from './stepAnimation'
import { VQButton } from './VQButton'

export type Guide = {
  title: string
  subtitle: string
  text: string
  /** The topics of the questions and the time they take. */
  note: string
  /**
   * Has to be the same function from render to render: the effect depends on it, and a new one
   * would count another view.
   */
  trackView: () => void
  trackStart: () => void
}

/** The introduction to the questions of a plan. */
export function GuidePage({ guide, onStartPress }: { guide: Guide; onStartPress: () => void }) {
  const { trackView, trackStart } = guide
  useEffect(() => trackView(), [trackView])
  // Starting comes first and tracking second, so the questions are already requested when the
  // press is recorded.
  const start = () => {
    onStartPress()
    trackStart()
  }
  return (
    <QuestionPage title="亲爱的好友">
      <KQCard style={stepCommonStyles.guideTextContainer1}>
        <Text accessibilityRole="header" style={stepCommonStyles.guideTitleText}>
          {guide.title}
        </Text>
        <Text style={stepCommonStyles.guideSubTitleText}>{guide.subtitle}</Text>
        <Text style={stepCommonStyles.guideContentText}>{guide.text}</Text>
      </KQCard>
      <KQCard style={[stepCommonStyles.guideTextContainer2, styles.note]}>
        <Text style={stepCommonStyles.guideContentText}>{guide.note}</Text>
      </KQCard>
      <VQButton type="gradient" text={START_BUTTON_TEXT} style={styles.start} onPress={start} />
    </QuestionPage>
  )
}

const styles = StyleSheet.create({ note: { marginTop: 20 }, start: { marginTop: 30 } })
