import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AssessmentCard, AssessmentFigures } from '@/components/AssessmentCard'
import { Image, Text } from '@/components/basics'
import { useUserPermission } from '@/components/useUserPermission'
import type { Navigation } from '@/core/navigation'
import { requestFapAssessWarn } from '@/core/requests/assessment'
import { PerCodes } from '@/core/session/permissions'
import { useRootSelector } from '@/core/store/hooks'
import { setFapExamineDetailById } from '@/core/store/slices/fapExamineDetailById'
import { store } from '@/core/store/store'
import { conversionUnit } from '@/platform/formatters'
import { logger } from '@/platform/logger'
import { useEachVisit } from '@/platform/useVisit'
import { colors, images } from '@/res'
import { pushToFasAssessScreen } from '@/screens/performance/fapAssess/fapAssessRoute'
import { stateBadge } from './stateBadge'

type PlannerExaminePanelProps = { visit: number; style?: StyleProp<ViewStyle> }

/** The advisor's own figures in the running assessment. */
export function PlannerExaminePanel({ visit, style }: PlannerExaminePanelProps) {
  const navigation = useNavigation<Navigation>()
  const { visible } = useUserPermission({ perCode: PerCodes.KHYJCF })
  const detail = useRootSelector((state) => state.fapExamineDetailById[state.userId])
  useEachVisit(visit, () => {
    loadDetail().catch((error) => logger('Home', 'assessment not loaded', error))
  })

  if (!visible || !detail) return null
  return (
    <AssessmentCard
      label="理财师考核预警"
      badge={stateBadge(detail.LEVEL_KEEP)}
      onPress={() => pushToFasAssessScreen(navigation, { fapAssessWarn: detail })}
      style={style}
    >
      <Image source={images.icPlannerExamineTitle} style={styles.title} />
      <Text numberOfLines={1} style={styles.subtitle}>
        账户入口驱动，好友分层经营，组合创造价值
      </Text>
      <AssessmentFigures
        figures={[
          { label: '月新增账户数', value: String(detail.USER_NEW ?? '--') },
          { label: '考核期交易规模', value: conversionUnit(detail.CHECK_INVEST_AMOUNT), unit: '万' },
          { label: '考核期PAUM', value: conversionUnit(detail.PAUM_SEASON), unit: '万' },
        ]}
      />
    </AssessmentCard>
  )
}

async function loadDetail() {
  const { userId } = store.getState()
  const detail = await requestFapAssessWarn()
  if (detail) store.dispatch(setFapExamineDetailById(userId, detail))
}

const styles = StyleSheet.create({
  title: { width: 196, height: 22, marginTop: 18, marginLeft: 20 },
  subtitle: { marginTop: 12, marginLeft: 20, marginRight: 84, fontSize: 13, color: colors.content },
})
