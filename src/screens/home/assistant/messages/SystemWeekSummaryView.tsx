import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { ManageSummaryRecord } from '@/core/requests/summaries'
import { withPlus } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { trackAssistantOperation } from '@/platform/trackers'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToManageSummaryScreen } from '@/screens/reminders/manageSummary/manageSummaryRoute'
import { SystemTextView } from '../../todo/SystemTextView'
import { assitants } from '../assitants'

type SystemWeekSummaryViewProps = { type: 'week' | 'month'; summaryData?: Partial<ManageSummaryRecord> | null }

/** The week or month that has ended, in short. Amounts stand as the server writes them. */
export function SystemWeekSummaryView({ type, summaryData }: SystemWeekSummaryViewProps) {
  const navigation = useNavigation<Navigation>()
  const summary = summaryData?.summary ?? {}
  const period = type === 'week' ? '上周' : '上月'
  const open = () => {
    trackAssistantOperation({ module: '经营小结' })
    pushToManageSummaryScreen(navigation, { wantSee: type })
  }
  return (
    <KQTouchableOpacity activeOpacity={0.8} onPress={open}>
      <SystemTextView data={{ text: `您的${period}经营小结已经出炉，赶紧来看吧` }} />
      <View style={styles.card}>
        <LinearGradient colors={['#F1E2AD', '#FFF8DF']} start={LEFT} end={RIGHT} style={styles.head}>
          <Text style={styles.title}>{period}经营小结</Text>
          <Text style={styles.period}>{`${dotted(summary.startDate)}-${dotted(summary.endDateStr)}`}</Text>
        </LinearGradient>
        <View style={[styles.row, styles.labels]}>
          <Text style={styles.label}>新增投资额</Text>
          <Text style={styles.label}>较上一周期</Text>
        </View>
        <View style={styles.row}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            {shown(summary.investAmount)}
          </Text>
          <Text style={styles.change}>{changeText(summary.investAmountAdd)}</Text>
        </View>
        <View style={styles.line} />
        <Text style={styles.best}>{period}投资最多的好友</Text>
        {summaryData?.topThreeList?.map(({ userName, investAmount }, index) => (
          <View key={index} style={[styles.place, index % 2 === 0 && styles.shaded]}>
            <Image source={MEDALS[index]} resizeMode="contain" style={styles.medal} />
            <Text numberOfLines={1} style={styles.name}>
              {userName}
            </Text>
            <Text style={styles.invested}>￥{shown(investAmount)}</Text>
          </View>
        ))}
      </View>
    </KQTouchableOpacity>
  )
}

const dotted = (date: Figure) => String(date ?? '').replaceAll('-', '.')
const shown = (value: Figure) => value ?? '--'
const changeText = (change: Figure) => withPlus(String(shown(change)), change)

const MEDALS = [images.icMedal1, images.icMedal2, images.icMedal3]
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
const BROWN = '#5B3A0E'

const styles = StyleSheet.create({
  card: {
    width: assitants.bgFullWidth,
    marginTop: 10,
    marginLeft: assitants.h,
    paddingBottom: 12,
    borderRadius: assitants.bgRadius,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: assitants.h2 },
  title: { flex: 1, fontSize: 18, fontWeight: fontWeights.Bold, color: BROWN },
  period: { fontSize: 13, fontVariant: ['tabular-nums'], color: BROWN },
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginHorizontal: assitants.h2,
  },
  labels: { marginTop: 14 },
  label: { fontSize: 12, color: colors.subtitle },
  amount: { flex: 1, marginRight: 12, fontSize: 22, fontVariant: ['tabular-nums'], color: colors.title },
  change: { fontSize: 16, fontVariant: ['tabular-nums'], color: colors.primary },
  line: {
    alignSelf: 'center',
    width: assitants.contentFullWidth,
    marginVertical: 14,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  best: { marginBottom: 8, marginHorizontal: assitants.h2, fontSize: 13, color: colors.subtitle },
  place: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: assitants.h2 },
  shaded: { backgroundColor: '#F8F8F8' },
  medal: { width: 24, height: 24 },
  name: { width: 96, marginHorizontal: 12, fontSize: 15, color: colors.title },
  invested: { flex: 1, fontSize: 15, fontVariant: ['tabular-nums'], textAlign: 'right', color: colors.title },
})
