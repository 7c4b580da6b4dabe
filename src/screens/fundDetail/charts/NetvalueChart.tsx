/*
 * Charts a private fund's net values in two tabs, cumulative and unit, with an explanation of the
 * shown kind underneath. Each tab is a scene with its own period and its own requests, so a choice
 * in one leaves the other alone. Replies are reversed before drawing, and a series that has no
 * visible course is replaced by a notice.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { Text } from '@/components/basics'
import { ChartCanvas } from '@/components/charts/ChartCanvas'
import { ChartNotice } from '@/components/charts/ChartNotice'
import { getDates, inlineFrame, paddedScale, plot, scaleLabels } from '@/components/charts/chartGeometry'
import { DrawnArea } from '@/components/charts/DrawnArea'
import { DrawnLine } from '@/components/charts/DrawnLine'
import { useChosenPeriod } from '@/components/charts/usePeriodResults'
import { Divider } from '@/components/Divider'
import { PagerTabBar } from '@/components/tabs/PagerTabBar'
import { SegmentedControlNext } from '@/components/tabs/SegmentedControlNext'
import { BaseErrorMessage, parseQueryErrorMessage } from '@/core/http/errors'
import { type PrivateNavPoint, requestPrivateProductPerformance, toNavPoints } from '@/core/requests/privatePerformance'
import { timestampToDate } from '@/platform/dates'
import { chartColors, colors, dimensions } from '@/res'

/**
 * The order counts: a position here is the tab index that callers receive and the index that picks
 * the explanation. The navType goes to the server, while key and title serve the tab view.
 */
const KINDS = [
  {
    key: 'cumulative',
    title: '累计净值',
    navType: '2',
    explanation: '该曲线为累计净值，准确净值以管理人为准，此处仅供参考。',
  },
  {
    key: 'unit',
    title: '单位净值',
    navType: '1',
    explanation: '该曲线为扣除分红后的单位净值，可能受到分红影响，准确净值以管理人为准，此处仅供参考。',
  },
]

/**
 * The callback runs on a change of tab and not for the initial one, so a caller has to start from
 * 0 itself.
 */
type NetvalueChartProps = {
  productId: string
  /** 0 for net values with dividends, 1 without. */
  onTabIndexChange?: (index: number) => void
}

/** A private fund's net values. The second tab loads when it is first selected. */
export function NetvalueChart({ productId, onTabIndexChange }: NetvalueChartProps) {
  const [index, setIndex] = useState(0)
  return (
    <View style={styles.block}>
      <Divider size="large" />
      <View style={styles.pages}>
        <TabView
          lazy
          navigationState={{ index, routes: KINDS }}
          onIndexChange={(next) => {
            onTabIndexChange?.(next)
            setIndex(next)
          }}
          initialLayout={{ width: dimensions.sw }}
          commonOptions={{ labelStyle: styles.tabText }}
          renderScene={({ route }) => <KindOfValue productId={productId} navType={route.navType} />}
          renderTabBar={(props) => <PagerTabBar {...props} style={styles.tabBar} indicatorStyle={styles.indicator} />}
        />
      </View>
      <Text style={styles.explanation}>{KINDS[index]?.explanation}</Text>
    </View>
  )
}

/** By the server's codes "1" to "5". */
const PERIODS = ['近1月', '近3月', '近6月', '近1年', '成立以来'].map((label) => ({ label }))
/**
 * Codes count from 1 and positions from 0. The code "5" thus selects position 4, the last label,
 * and a tap on position 0 requests code "1".
 */
const EVERYTHING = '5'

/**
 * The explanation and the tab bar stay outside this scene, since they do not depend on its period
 * or its data.
 */
function KindOfValue({ productId, navType }: { productId: string; navType: string }) {
  // The rows are reversed so that the last one sent becomes the leftmost point. toReversed makes a
  // new array and leaves the converted one as it was.
  const { period, result, choose } = useChosenPeriod(EVERYTHING, async (dateFalg) => {
    const { rows } = await requestPrivateProductPerformance({ productId, dateFalg, navType })
    return toNavPoints(rows).toReversed()
  })
  // Data that arrived but fails hasCourse is reported as "empty": three values of 1.02 give the
  // notice, while 1.02, 1.02, 1.03 give a line. An error without a readable message falls back to
  // the general network text.
  const { state, data, error, reload } = result
  return (
    <View style={styles.page}>
      {data && hasCourse(data) ? (
        <Course key={period} values={data} />
      ) : (
        <ChartNotice
          frame={inlineFrame}
          state={state === 'content' ? 'empty' : state}
          errorText={parseQueryErrorMessage(error) || BaseErrorMessage.NetworkBusy}
          onReload={reload}
        />
      )}
      <SegmentedControlNext
        values={PERIODS}
        selectedIndex={Number(EVERYTHING) - 1}
        onValueChange={(_value, position) => choose(String(position + 1))}
        tintColor={colors.white}
        borderColor={colors.disabled}
        selectTextColor={colors.primary}
        unSelectTextColor={colors.content}
        style={styles.periods}
      />
    </View>
  )
}

/** A line through two points, or a level one, would tell nothing. */
const hasCourse = (values: PrivateNavPoint[]) =>
  values.length > 2 && values.some(({ netValue }) => netValue !== values[0]!.netValue)

/**
 * The caller's key is the period, so a new period mounts this anew and the drawing runs from the
 * start. Area and line share the same points and the same 2000 ms, which keeps the fill in step
 * with the line above it.
 */
function Course({ values }: { values: PrivateNavPoint[] }) {
  const prices = values.map(({ netValue }) => netValue)
  const scale = paddedScale(prices)
  const points = plot(prices, scale, inlineFrame)
  const days = values.map(({ valueDate }) => timestampToDate(valueDate))
  return (
    <ChartCanvas
      frame={inlineFrame}
      labels={scaleLabels(scale, 4)}
      labelsTo={dimensions.chartPercentsFromX}
      dates={getDates(days, inlineFrame)}
    >
      <DrawnArea points={points} frame={inlineFrame} color="rgba(63, 102, 224, 0.08)" duration={2000} />
      <DrawnLine points={points} color={chartColors[0]} duration={2000} />
    </ChartCanvas>
  )
}

/**
 * The indicator takes the middle third of a tab. On a screen 390 wide a tab has 195, so the
 * indicator is 65 wide with 65 free on either side.
 */
const TAB_WIDTH = dimensions.sw / KINDS.length
/**
 * Also part of the pages' fixed height, which has to be kept in step with the styles below. The 52
 * added there is the page's top padding of 10, the period control's margin of 12 and its height of
 * 30.
 */
const TAB_HEIGHT = 48

const styles = StyleSheet.create({
  block: { width: dimensions.sw, backgroundColor: colors.white },
  pages: { height: TAB_HEIGHT + inlineFrame.height + 52 },
  tabBar: {
    height: TAB_HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.background,
  },
  tabText: { fontSize: 18 },
  indicator: { width: TAB_WIDTH / 3, marginLeft: TAB_WIDTH / 3, bottom: 1.5 },
  page: { paddingTop: 10, paddingHorizontal: 10 },
  periods: { alignSelf: 'center', width: dimensions.cw, height: 30, marginTop: 12 },
  explanation: {
    marginHorizontal: dimensions.h,
    marginVertical: 12,
    fontSize: 12,
    lineHeight: 18,
    color: colors.subtitle,
    textAlign: 'justify',
  },
})
