/*
 * Wraps NormalChart for its two places, the fund's page and the turned full screen, and puts a bar
 * of periods under each. The two versions differ in frame, in the periods offered and in the
 * button that opens the full screen. Neither keeps any state: the period and its result come from
 * the caller, and a tap on a period is only reported back.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { chartFrame, inlineFrame } from '@/components/charts/chartGeometry'
import type { PeriodResult } from '@/components/charts/usePeriodResults'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { PerformanceChartData } from '@/core/requests/funds'
import { dimensions, images, isIPhoneX } from '@/res'
import { FundChartPeriods } from './chartPeriods'
import { NormalChart } from './NormalChart'
import { FULL_LEGEND_HEIGHT, LEGEND_HEIGHT } from './NormalPerformanceView'
import { PeriodBar } from './PeriodBar'

export type NormalFundChartProps = {
  fundType: string
  period: string
  result: PeriodResult<PerformanceChartData>
  onPeriodPress: (code: string) => void
}

/** The performance chart on the fund's page. */
export function NormalFundChart({
  onChartFullPress,
  period,
  onPeriodPress,
  ...chart
}: NormalFundChartProps & { onChartFullPress: () => void }) {
  // The full-screen button is left out while there is nothing to enlarge, that is, when loading or
  // empty.
  const { state } = chart.result
  return (
    <View>
      <NormalChart {...chart} period={period} frame={inlineFrame} isFullScreen={false} />
      {state !== 'empty' && state !== 'loading' && (
        <KQTouchableOpacity
          accessibilityLabel="全屏"
          activeOpacity={0.6}
          style={styles.full}
          onPress={onChartFullPress}
        >
          <Image source={images.icFundChartFullBtn} style={styles.fullIcon} />
        </KQTouchableOpacity>
      )}
      <PeriodBar periods={FundChartPeriods.inline} selected={period} onSelect={onPeriodPress} style={styles.periods} />
    </View>
  )
}

/**
 * Taken off the chart's height and also given to the bar itself, so the two always add up.
 */
const PERIODS_HEIGHT = 59

/** The same chart for the full screen, which is turned by 90° and has room for more periods. */
export function FullFundChart({ period, onPeriodPress, ...chart }: NormalFundChartProps) {
  // The chart's width is measured along the phone's height. What is taken off has to cover the
  // modal's left padding and side column and, on phones with a bottom inset, that area too.
  const width = dimensions.deviceHeight - dimensions.topBarsHeight - (isIPhoneX() ? dimensions.dangerousAreaHeight : 0)
  // Title, legend and periods share the screen's width with the chart: at 390 wide, 390 - 49 - 59
  // leaves 282, less the legend.
  const height = dimensions.sw - TITLE_HEIGHT - FULL_LEGEND_HEIGHT - PERIODS_HEIGHT
  return (
    <View style={{ width }}>
      <NormalChart {...chart} period={period} frame={chartFrame(width, height)} isFullScreen />
      <PeriodBar
        periods={FundChartPeriods.full}
        selected={period}
        onSelect={onPeriodPress}
        style={styles.fullPeriods}
      />
    </View>
  )
}

const TITLE_HEIGHT = 49
/**
 * Used for the icon and for its position. The chart begins below the legend, so legend height plus
 * frame bottom minus 39 sets the button's lower edge on the frame's bottom line.
 */
const FULL_BUTTON_SIZE = 39

const styles = StyleSheet.create({
  full: { position: 'absolute', top: LEGEND_HEIGHT + inlineFrame.bottom - FULL_BUTTON_SIZE, right: 18 },
  fullIcon: { width: FULL_BUTTON_SIZE, height: FULL_BUTTON_SIZE },
  periods: { height: 55, paddingHorizontal: 12, paddingBottom: 10 },
  fullPeriods: { height: PERIODS_HEIGHT, paddingHorizontal: 20 },
})
