/*
 * Shows a department's assessment level and three amounts on a card that leads to the warning
 * screen. useLoad fetches the department and is given the visit counter; the server's warning flag
 * then decides whether there is a card at all. stateBadge and showAmount turn the raw state and
 * amounts into what the card displays.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AssessmentCard, AssessmentFigures } from '@/components/AssessmentCard'
import { Image, Text } from '@/components/basics'
import type { Navigation } from '@/core/navigation'
import { requestFAOTAuthority } from '@/core/requests/assessment'
import { useLoad } from '@/core/useLoad'
import { toFixedDecimals } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, images } from '@/res'
import { pushToAssessWarnScreen } from '@/screens/performance/assessWarn/assessWarnRoute'
import { stateBadge } from './stateBadge'

type FaotExaminePanelProps = { visit: number; style?: StyleProp<ViewStyle> }

/** The figures of the advisor's department in the running assessment. */
export function FaotExaminePanel({ visit, style }: FaotExaminePanelProps) {
  const navigation = useNavigation<Navigation>()
  // The key is an empty string, the same in each render, so it never tells one load from another;
  // visit is the option that varies.
  const { data: department } = useLoad(requestFAOTAuthority, '', { keepsLast: true, visit })

  // Covers both a department not loaded yet and one without the flag. It stands after the hooks,
  // which React needs to run in the same order in each render.
  if (!department?.FAOTWarningFlag) return null
  // The three amounts go through showAmount, where the type matters: the number 0 is falsy and
  // becomes null, while the string "0" is truthy and gets formatted with two decimals.
  const { currentLevel, checkState, checkInvestAmount, checkPaum, allInvestAmountMonth } = department
  return (
    <AssessmentCard
      label="FAOT部门业绩考核预警"
      badge={stateBadge(checkState)}
      onPress={() => pushToAssessWarnScreen(navigation)}
      style={style}
    >
      <Image source={images.icAssessWarnText2} style={styles.title} />
      <View style={styles.line}>
        <View style={styles.level}>
          <Image source={images.icAssessWarnV} resizeMode="stretch" style={styles.levelGround} />
          <Text style={styles.levelText}>{currentLevel}</Text>
        </View>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.subtitle}>
          实现理财师职业化、专业化、精英化
        </Text>
      </View>
      <AssessmentFigures
        figures={[
          { label: '考核期交易规模', value: showAmount(checkInvestAmount), unit: '万' },
          { label: '考核期PAUM', value: showAmount(checkPaum), unit: '万' },
          { label: '月度产能合计', value: showAmount(allInvestAmountMonth), unit: '万' },
        ]}
      />
    </AssessmentCard>
  )
}

/** The server sends the number 0 for what it doesn't know, and "0" for nothing. */
const showAmount = (amount: Figure) => toFixedDecimals(amount || null, 2)

/**
 * The level and its background picture share the size 59 by 18 and must change together. The text
 * is aligned to the right, 6 from the edge, on top of the picture.
 */
const styles = StyleSheet.create({
  title: { width: 242, height: 23, marginTop: 18, marginLeft: 20 },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 9, marginLeft: 18, marginRight: 76, gap: 6 },
  level: { width: 59, height: 18, justifyContent: 'center', alignItems: 'flex-end', paddingRight: 6 },
  levelGround: { position: 'absolute', top: 0, left: 0, width: 59, height: 18 },
  levelText: { fontSize: 12, lineHeight: 18, color: colors.white },
  subtitle: { flex: 1, fontSize: 12, color: colors.content },
})
