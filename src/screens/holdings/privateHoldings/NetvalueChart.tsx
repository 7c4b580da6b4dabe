/*
 * Turns net values into a line with a tinted area below it and marks on the days of purchase.
 * Prices give the scale, the scale gives the points, and the points at matching days become the
 * marks. Any state but 'content' shows a notice in the same frame instead. The marks wait on a
 * timer as long as the line's animation.
 */
import { useEffect, useRef } from 'react'
import { ChartCanvas } from '@/components/charts/ChartCanvas'
import { ChartNotice } from '@/components/charts/ChartNotice'
import { getDates, inlineFrame, paddedScale, plot, scaleLabels } from '@/components/charts/chartGeometry'
import { DrawnArea } from '@/components/charts/DrawnArea'
import { DrawnLine } from '@/components/charts/DrawnLine'
import { TradePointsView, type TradePointsViewHandle } from '@/components/charts/TradePointsView'
import type { PrivateNavPoint } from '@/core/requests/privatePerformance'
import type { StatefulType } from '@/core/statefulType'
import { timestampToDate } from '@/platform/dates'
import { colors, dimensions } from '@/res'

/**
 * In milliseconds. Shared by the area, the line and the timer of the marks, so that they stay in
 * step.
 */
const DURATION = 2000

type NetvalueChartProps = {
  /** The oldest first. */
  values: PrivateNavPoint[]
  /**
   * The values are read only when this is 'content'.
   */
  chartState: StatefulType
  /** Days on which the friend bought, in milliseconds. */
  buyDates: { openDate: number }[]
  onReload?: () => void
}

/** A private fund's net values. The line is drawn once, so other values need another `key`. */
export function NetvalueChart({ values, chartState, buyDates, onReload }: NetvalueChartProps) {
  // Leaving early is possible because this component calls no hooks; those for the marks live in
  // BuyPoints.
  if (chartState !== 'content') return <ChartNotice frame={inlineFrame} state={chartState} onReload={onReload} />

  const prices = values.map(({ netValue }) => netValue)
  const scale = paddedScale(prices)
  const points = plot(prices, scale, inlineFrame)
  const days = values.map(({ valueDate }) => timestampToDate(valueDate))
  // Points and values are matched by index, so the filter needs one point per value in the same
  // order. Days are compared as exact milliseconds: a purchase at another time of day, or on a day
  // without a net value, gets no mark.
  const buyPoints = points.filter((_point, index) =>
    buyDates.some(({ openDate }) => openDate === values[index]?.valueDate),
  )
  return (
    <ChartCanvas
      frame={inlineFrame}
      labels={scaleLabels(scale, 4)}
      labelsTo={dimensions.chartPercentsFromX}
      dates={getDates(days, inlineFrame)}
    >
      <DrawnArea points={points} frame={inlineFrame} color="rgba(208, 57, 46, 0.08)" duration={DURATION} />
      <DrawnLine points={points} color={colors.positive} duration={DURATION} />
      <BuyPoints points={buyPoints} />
    </ChartCanvas>
  )
}

type PointsProps = { points: ReturnType<typeof plot> }

/** Marks the friend's purchases. They appear when the line has been drawn. */
function BuyPoints({ points }: PointsProps) {
  const view = useRef<TradePointsViewHandle>(null)
  // Runs once per mount, like the line's drawing. The cleanup stops the timer if the chart goes
  // away or is remounted within the two seconds.
  useEffect(() => {
    const timer = setTimeout(() => view.current?.isShowAllPoints(true), DURATION)
    return () => clearTimeout(timer)
  }, [])
  const { left, lineWidth, bottom } = inlineFrame
  return (
    <TradePointsView
      ref={view}
      buyPoints={points}
      dashLineFromX={left}
      dashLineWidth={lineWidth}
      dashLineLastY={bottom}
    />
  )
}
