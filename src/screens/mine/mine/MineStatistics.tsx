import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { PopoTip, type PopoTipHandle } from '@/components/dialogs/PopoTip'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { PlannerData } from '@/core/session/user'
import { conversionUnit } from '@/platform/formatters'
import { settings } from '@/platform/settings'
import { trackPerformance, trackVisitorAnalysis } from '@/platform/trackers'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToVisitorAnalysisScreen } from '@/screens/card/visitors/visitorAnalysisRoute'
import { pushToPerfromanceScreen } from '@/screens/performance/performance/performanceRoute'
import { countText } from './mineTexts'

type MineStatisticsProps = { navigation: Navigation; figures: PlannerData | null }

/** The figures of this month, and yesterday's visitors. */
export function MineStatistics({ navigation, figures }: MineStatisticsProps) {
  const openPerformance = () => {
    trackPerformance()
    pushToPerfromanceScreen(navigation)
  }
  const openVisitors = (tabIndex: 0 | 1) => {
    trackVisitorAnalysis()
    pushToVisitorAnalysisScreen(navigation, { tabIndex })
  }
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <MonthFigure
          title="本月新增好友"
          value={countText(figures, figures?.firstInvestUsersMonth, '0')}
          tip={`首投了非货基组合，但不包括\n${settings.uncountedPortfolios.join('、')}的好友。`}
          tipWidth={dimensions.cw}
          tipLeft={dimensions.h}
          onPress={openPerformance}
        />
        <MonthFigure
          title="本月新增投资额(万)"
          value={figures ? conversionUnit(figures.stockAmountAddMonth) : ''}
          tip={'本月投资了非货基组合，\n非货基单基的累计总额。'}
          tipWidth={196}
          tipLeft={dimensions.sw - dimensions.h - 196}
          onPress={openPerformance}
        />
      </View>
      <View style={styles.line} />
      <View style={styles.row}>
        <Visits
          title="昨日访客："
          count={countText(figures, figures?.visitorNumsYest, '--')}
          unit="人"
          onPress={() => openVisitors(0)}
        />
        <Visits
          title="昨日访问："
          count={countText(figures, figures?.visitorCountYest, '--')}
          unit="次"
          onPress={() => openVisitors(1)}
        />
      </View>
    </View>
  )
}

type MonthFigureProps = {
  title: string
  value: string
  tip: string
  tipWidth: number
  tipLeft: number
  onPress: () => void
}

function MonthFigure({ title, value, tip, tipWidth, tipLeft, onPress }: MonthFigureProps) {
  const popover = useRef<PopoTipHandle>(null)
  const icon = useRef<View>(null)
  const showTip = () =>
    popover.current?.show({ refBase: icon, text: tip, width: tipWidth, height: 68, marginLeft: tipLeft })
  return (
    <KQTouchableOpacity style={styles.month} onPress={onPress}>
      <KQTouchableOpacity accessibilityLabel={`${title}说明`} style={styles.titleLine} onPress={showTip}>
        <Text style={styles.title}>{title}</Text>
        <View ref={icon} collapsable={false}>
          <Image source={images.icMineTip} style={styles.tipIcon} />
        </View>
      </KQTouchableOpacity>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value}
      </Text>
      <PopoTip ref={popover} />
    </KQTouchableOpacity>
  )
}

type VisitsProps = { title: string; count: string; unit: string; onPress: () => void }

function Visits({ title, count, unit, onPress }: VisitsProps) {
  return (
    <KQTouchableOpacity style={styles.visits} onPress={onPress}>
      <Text numberOfLines={1} style={styles.visitsText}>
        {title}
        <Text style={styles.count}>{count}</Text>
        {unit}
      </Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  panel: { width: dimensions.cw, marginTop: 16, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  month: { flex: 1, paddingLeft: 18, paddingRight: 8, paddingBottom: 14 },
  titleLine: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', paddingTop: 16, paddingBottom: 6 },
  title: { fontSize: 13, color: colors.contentLight },
  tipIcon: { width: 12, height: 12, marginLeft: 5 },
  value: {
    height: 32,
    fontSize: 24,
    lineHeight: 32,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.brand,
  },
  line: { marginHorizontal: dimensions.h, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  visits: { flex: 1, height: 50, paddingLeft: 18, justifyContent: 'center' },
  visitsText: { fontSize: 13, color: colors.contentLight },
  count: { fontSize: 15, fontWeight: fontWeights.Bold, color: colors.title },
})
