import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { DANGEROUS_AREA_HEIGHT } from '@/res'
import { ArrangeAnimContainer } from '@/screens/planning/widgets/ArrangeAnimContainer'
import { START_BUTTON_TEXT, stepCommonStyles } from '@/screens/planning/widgets/stepAnimation'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { VQRobotBar } from '@/screens/planning/widgets/VQRobotBar'

export type Guide = {
  title: string
  subtitle: string
  text: string
  /** What will be asked, and how long it takes. */
  note: string
  trackView: () => void
  trackStart: () => void
}

/** What plans for the family have in common. */
export const FAMILY_GUIDE = {
  title: '幸福安康计划',
  text: '“幼有所育、老有所养”，自古以来都是每一个中国家庭所需要承担的最基础责任，子女教育和养老费用相对固定且没有弹性，需要早做打算，准备充足。幸福安康计划根据您实际的家庭状况，为您提供多样化的下一代教育和自我养老场景，帮您合理安排，卸下肩上重担。',
}

/** Comes before the questions of a plan. */
export function GuidePage({ guide, onStartPress }: { guide: Guide; onStartPress: () => void }) {
  const { trackView, trackStart } = guide
  useEffect(() => trackView(), [trackView])
  const start = () => {
    onStartPress()
    trackStart()
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ArrangeAnimContainer>
        <VQRobotBar anim title="亲爱的好友" />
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
      </ArrangeAnimContainer>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: DANGEROUS_AREA_HEIGHT },
  note: { marginTop: 20 },
  start: { marginVertical: 30 },
})
