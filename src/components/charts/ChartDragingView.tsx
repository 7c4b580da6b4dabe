/*
 * Holds whether a finger is down and which point it selects, both set by the parent through the
 * ref. From these it draws a crosshair and a filled dot, which have to stand inside the canvas of
 * a chart.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import type { ColorValue } from 'react-native'
import { Circle, G } from 'react-native-svg'
import { colors } from '@/res'
import { ChartLinesView } from './ChartLinesView'
import type { ChartPoint } from './tradeFlags'

export type ChartDragingViewHandle = {
  updateIsDragingStatus(isDragging: boolean): void
  updateCurrentPointIndex(index: number): void
}

type ChartDragingViewProps = {
  ref?: Ref<ChartDragingViewHandle>
  groupPoints: ChartPoint[]
  dashLineWidth: number
  DASH_LINE_FROM_X: number
  FIRST_DASH_LINE_Y: number
  DASH_LINE_LAST_Y: number
  CURRENT_POINT_RADIUS: number
  /** The colour of the curve. */
  color?: ColorValue
}

/**
 * Marks the point of the curve under the finger. It is moved through its ref, so that only this layer is drawn again.
 */
export function ChartDragingView({
  ref,
  groupPoints,
  dashLineWidth,
  DASH_LINE_FROM_X,
  FIRST_DASH_LINE_Y,
  DASH_LINE_LAST_Y,
  CURRENT_POINT_RADIUS,
  color = colors.primary,
}: ChartDragingViewProps) {
  const [isDragging, setIsDragging] = useState(false)
  const [index, setIndex] = useState(0)
  // The state setters themselves are the handle, so a call draws this component again and not the
  // parent.
  useImperativeHandle(ref, () => ({ updateIsDragingStatus: setIsDragging, updateCurrentPointIndex: setIndex }))

  // The index outlives a change of groupPoints. If the new list is too short for it, there is no
  // point and nothing is drawn.
  const point = groupPoints[index]
  if (!isDragging || !point) return null
  return (
    <G>
      <ChartLinesView
        currentPont={point}
        r={CURRENT_POINT_RADIUS}
        dashLineFromX={DASH_LINE_FROM_X}
        dashLineWidth={dashLineWidth}
        dashLineFirstY={FIRST_DASH_LINE_Y}
        dashLineLastY={DASH_LINE_LAST_Y}
      />
      <Circle cx={point.x} cy={point.y} r={CURRENT_POINT_RADIUS} fill={color} />
    </G>
  )
}
