/*
 * Shows a card with the year's studio figures to users with the right permission, and nothing to
 * others. The reply to requestWorkRooMInfo serves twice: three of its fields fill the card, and
 * the whole of it goes to the management screen, which takes its head figures and the leader's id
 * from it.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AssessmentCard, AssessmentFigures } from '@/components/AssessmentCard'
import { Image, Text } from '@/components/basics'
import { useUserPermission } from '@/components/useUserPermission'
import type { Navigation } from '@/core/navigation'
import { requestWorkRooMInfo } from '@/core/requests/studio'
import { PerCodes } from '@/core/session/permissions'
import { useLoad } from '@/core/useLoad'
import { conversionUnit } from '@/platform/formatters'
import { colors, images } from '@/res'
import { asPercent, known } from '../figures'
import { pushToWorkRoomManagementScreen } from './workRoomManagementRoute'

type WorkRoomPanelProps = { visit: number; style?: StyleProp<ViewStyle> }

/** This year's figures of the advisor's studio, on the home tab. */
export function WorkRoomPanel({ visit, style }: WorkRoomPanelProps) {
  const navigation = useNavigation<Navigation>()
  const { visible } = useUserPermission({ perCode: PerCodes.DLGZSGL })
  // The hooks stand above the early return, as React needs them in the same order on each render.
  // visit is only passed on to useLoad.
  const { data: workRoomData } = useLoad(requestWorkRooMInfo, '', { keepsLast: true, visit })

  // While nothing has loaded, the panel takes no space, not even for the given style.
  if (!visible || !workRoomData) return null
  const { allAmountYear, monthAverageFee, activeRateYear } = workRoomData
  return (
    <AssessmentCard
      label="工作室管理"
      onPress={() => pushToWorkRoomManagementScreen(navigation, { workRoomData })}
      style={style}
    >
      <Image source={images.icWorkRoomText} style={styles.title} />
      <Text numberOfLines={1} style={styles.slogan}>
        专业赋能 全面提升 知识财富 日就月将
      </Text>
      <AssessmentFigures
        figures={[
          { label: '年度交易规模', value: conversionUnit(known(allAmountYear)), unit: '万' },
          { label: '月均收入', value: conversionUnit(known(monthAverageFee)), unit: '万' },
          { label: '活动率', value: asPercent(activeRateYear), unit: '%' },
        ]}
      />
    </AssessmentCard>
  )
}

const styles = StyleSheet.create({
  title: { width: 138, height: 22, marginTop: 18, marginLeft: 20 },
  slogan: { marginTop: 12, marginHorizontal: 20, fontSize: 13, color: colors.content },
})
