/*
 * Draws a fund's returns and its benchmark's on one scale and lets a finger pick out single days.
 * A touch is converted to a position along the chart, then to an index in each series; the legend
 * above shows the figures for these, and the crosshair is moved through its handle. When the
 * finger lifts, the legend returns to the last day. The same code serves the upright chart and the
 * one turned by 90°, which differ in how touches are read and claimed.
 */
import { type Ref, useRef, useState } from 'react'
import { type GestureResponderEvent, PanResponder, type PanResponderGestureState, StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'
import { ChartCanvas } from '@/components/charts/ChartCanvas'
import { ChartDragingView, type ChartDragingViewHandle } from '@/components/charts/ChartDragingView'
import { ChartNotice } from '@/components/charts/ChartNotice'
import {
  type ChartFrame,
  getDates,
  itemAt,
  paddedScale,
  plot,
  roundScale,
  scaleLabels,
} from '@/components/charts/chartGeometry'
import { DrawnLine } from '@/components/charts/DrawnLine'
import type { PeriodResult } from '@/components/charts/usePeriodResults'
import type { PerformanceChartData } from '@/core/requests/funds'
import { followsFinger, followsFingerSideways, type Touch, touchedAlongTurned, touchedAt } from '@/platform/touch'
import { showDay } from './chartPeriods'
import {
  BENCHMARK_COLOR,
  FULL_LEGEND_HEIGHT,
  FUND_COLOR,
  LEGEND_HEIGHT,
  NormalPerformanceView,
} from './NormalPerformanceView'

/**
 * The period does not select data here; the result must already belong to it. It shapes the dates
 * and keys the lines, so that they are mounted anew when it changes.
 */
type NormalChartProps = {
  result: PeriodResult<PerformanceChartData>
  period: string
  fundType: string
  frame: ChartFrame
  isFullScreen: boolean
}

/**
 * A fund's returns beside those of its benchmark. Dragging a finger across the chart shows the figures of single days.
 */
export function NormalChart({ result, period, fundType, frame, isFullScreen }: NormalChartProps) {
  const { state, data, reload } = result
  const crosshair = useRef<ChartDragingViewHandle>(null)
  // Where the finger landed. A gesture is claimed only after some movement, so this has to be
  // noted separately at the start of the touch.
  const down = useRef<Touch>(null)
  // Null means that no finger is dragging. Each series has its own index, as the two lists may
  // differ in length.
  const [touched, setTouched] = useState<{ fund: number; benchmark: number } | null>(null)

  // The notice replaces the legend as well as the chart, so it is made taller by the legend's
  // height and the content below keeps its place. While loading, the legend stays.
  const legendHeight = isFullScreen ? FULL_LEGEND_HEIGHT : LEGEND_HEIGHT
  if (state === 'empty' || state === 'error') {
    return <ChartNotice frame={{ ...frame, height: frame.height + legendHeight }} state={state} onReload={reload} />
  }

  const follow = ({ nativeEvent: now }: GestureResponderEvent) => {
    if (!data) return
    const begun = down.current ?? now
    // On the full screen the chart is turned, so its x axis runs along the phone's height and the
    // touch has to be converted accordingly.
    const x = isFullScreen ? touchedAlongTurned(begun, now) : touchedAt(begun, now).x
    const fund = itemAt(x, data.groupList.length, frame)
    // Returning the old object while the finger stays on the same day lets React skip the render;
    // moves come far more often than the day changes.
    setTouched((old) => (old?.fund === fund ? old : { fund, benchmark: itemAt(x, data.baseSpline.length, frame) }))
    crosshair.current?.updateCurrentPointIndex(fund)
    // A single point leaves nothing to drag along, so the crosshair stays hidden, though the
    // legend still gets the figures.
    crosshair.current?.updateIsDragingStatus(data.groupList.length > 1)
  }
  const letGo = () => {
    setTouched(null)
    crosshair.current?.updateIsDragingStatus(false)
  }
  // The full-screen chart has nothing to scroll and takes any move. On the page, a move of 8
  // across and 5 down is claimed; 3 across is too short, and 5 across with 9 down is left to the
  // scrolling page.
  const claims = (_event: unknown, { dx, dy }: PanResponderGestureState) => isFullScreen || isSideways(dx, dy)
  // Created while rendering, so that the handlers see the current data and frame. They measure
  // from down.current rather than from the responder's own gesture state, which starts over with a
  // new responder.
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: claims,
    onMoveShouldSetPanResponderCapture: claims,
    // Once claimed, the drag stays with the chart even if it turns vertical; otherwise the page
    // could take it over halfway.
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: follow,
    onPanResponderMove: follow,
    onPanResponderRelease: letGo,
    onPanResponderTerminate: letGo,
  })

  return (
    <View>
      <NormalPerformanceView
        shown={data && dayOf(data, touched)}
        isDraging={touched !== null}
        isFullScreen={isFullScreen}
        fundType={fundType}
      />
      {data ? (
        <View
          {...panHandlers}
          onTouchStart={({ nativeEvent }) => {
            // Runs at first contact, before the responder is granted, so follow already finds the
            // starting point.
            down.current = nativeEvent
          }}
          style={[styles.chart, isFullScreen ? followsFinger : [styles.inline, followsFingerSideways]]}
        >
          <Curves {...{ data, period, fundType, frame, isFullScreen, crosshair }} />
        </View>
      ) : (
        <ChartNotice frame={frame} state="loading" />
      )}
    </View>
  )
}

/** Vertical drags scroll the page. The first three points are ignored, since no finger moves quite straight. */
const isSideways = (dx: number, dy: number) => Math.abs(dx) > 3 && Math.abs(dx) >= Math.abs(dy)

/** The touched day, else the last one. */
function dayOf({ groupList, baseSpline }: PerformanceChartData, touched: { fund: number; benchmark: number } | null) {
  // The ?? keeps index 0, the first day, which || would replace by the last. An empty list gives
  // no item, and the function then returns undefined.
  const item = groupList[touched?.fund ?? groupList.length - 1]
  const benchmark = baseSpline[touched?.benchmark ?? baseSpline.length - 1]
  // A missing benchmark becomes null, and the fund's own figures are still shown.
  return item && { day: item.subDate, fund: item.increaseRate, benchmark: benchmark?.subRatio ?? null }
}

/**
 * Both series go into one scale, since lines on separate scales could not be compared. Fractions
 * are turned into percentages first: 0.0325 becomes 3.25.
 */
function curvesOf({ groupList, baseSpline }: PerformanceChartData, fundType: string, frame: ChartFrame) {
  const fund = groupList.map(({ increaseRate }) => increaseRate * 100)
  const benchmark = baseSpline.map(({ subRatio }) => subRatio * 100)
  // The type arrives as a string and is compared as a number. Types 3 and 4 get the padded scale,
  // the others the rounded one.
  const isCalm = Number(fundType) === 3 || Number(fundType) === 4
  const scale = (isCalm ? paddedScale : roundScale)([...fund, ...benchmark])
  return { scale, fund: plot(fund, scale, frame), benchmark: plot(benchmark, scale, frame) }
}

type CurvesProps = Omit<NormalChartProps, 'result'> & {
  data: PerformanceChartData
  crosshair: Ref<ChartDragingViewHandle>
}

/**
 * The dates come from the fund's days alone. The crosshair's canvas lies exactly over the chart's,
 * with the same origin and size, so the fund's points fit both.
 */
function Curves({ data, period, fundType, frame, isFullScreen, crosshair }: CurvesProps) {
  const { scale, fund, benchmark } = curvesOf(data, fundType, frame)
  const days = data.groupList.map(({ subDate }) => showDay(subDate, period))
  const width = fund.length < 1000 || isFullScreen ? 1.5 : 0.8
  return (
    <>
      <ChartCanvas frame={frame} labels={scaleLabels(scale, 2, '%')} labelsTo={55} dates={getDates(days, frame)}>
        <DrawnLine key={`benchmark ${period}`} points={benchmark} color={BENCHMARK_COLOR} width={width} />
        <DrawnLine key={period} points={fund} color={FUND_COLOR} width={width} />
      </ChartCanvas>
      {/* A canvas of its own: a phone draws a whole one again for each change in it. */}
      <Svg width={frame.width} height={frame.height} style={styles.crosshair}>
        <ChartDragingView
          ref={crosshair}
          groupPoints={fund}
          dashLineWidth={frame.lineWidth}
          DASH_LINE_FROM_X={frame.left}
          FIRST_DASH_LINE_Y={frame.top}
          DASH_LINE_LAST_Y={frame.bottom}
          CURRENT_POINT_RADIUS={3}
          color={FUND_COLOR}
        />
      </Svg>
    </>
  )
}

/**
 * The crosshair must let touches through to the view that carries the handlers. The flex-start
 * keeps that view as wide as its chart instead of stretching it over the row.
 */
const styles = StyleSheet.create({
  crosshair: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  chart: { alignSelf: 'flex-start' },
  inline: { marginLeft: 10 },
})
