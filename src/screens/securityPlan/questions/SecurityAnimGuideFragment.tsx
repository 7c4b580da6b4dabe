import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { trackVqInsuranceIntroButton, trackVqInsuranceIntroView } from '@/platform/trackers'
import { START_BUTTON_TEXT, stepCommonStyles } from '@/screens/planning/widgets/stepAnimation'
import { VQButton } from '@/screens/planning/widgets/VQButton'
import { QuestionPage } from './QuestionPage'

/** What a security plan is good for. */
export function SecurityAnimGuideFragment({ onStartPress }: { onStartPress: () => void }) {
  useEffect(() => trackVqInsuranceIntroView(), [])
  const start = () => {
    onStartPress()
    trackVqInsuranceIntroButton()
  }
  return (
    <QuestionPage title="亲爱的好友">
      <KQCard style={stepCommonStyles.guideTextContainer1}>
        <Text accessibilityRole="header" style={stepCommonStyles.guideTitleText}>
          安全保障计划
        </Text>
        <Text style={stepCommonStyles.guideSubTitleText}>有备而来，无惧风险</Text>
        <Text style={stepCommonStyles.guideContentText}>{PURPOSE}</Text>
      </KQCard>
      <KQCard style={[stepCommonStyles.guideTextContainer2, styles.second]}>
        <Text style={stepCommonStyles.guideContentText}>{NEEDS}</Text>
      </KQCard>
      <VQButton type="gradient" text={START_BUTTON_TEXT} style={styles.start} onPress={start} />
    </QuestionPage>
  )
}

const PURPOSE =
  '人的一生所面对的风险可划分为人身风险、财产风险、责任风险三大类。安全保障计划就是为了帮助您识别、衡量、准备未来可能将要面对的人生风险，提前做好风险应对规划，最大程度地降低风险到来时对人生造成的冲击。'
const NEEDS = '正在制定的安全保障规划，需要录入好友的基础信息、日常开销、社保情况、投资计划等内容。预计需要3-5分钟。'

const styles = StyleSheet.create({ second: { marginTop: 20 }, start: { marginTop: 30 } })
