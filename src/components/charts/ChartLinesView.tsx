import { G, Line } from 'react-native-svg'
import { dimensions } from '@/res'
import type { ChartPoint } from './tradeFlags'

type ChartLinesViewProps = {
  currentPont: ChartPoint
  /** The radius around the point in which no line is drawn. */
  r: number
  dashLineFromX: number
  dashLineWidth: number
  dashLineFirstY: number
  dashLineLastY: number
}

/** A crosshair through a point of the curve, inside the chart's canvas. */
export function ChartLinesView({
  currentPont: { x, y },
  r,
  dashLineFromX,
  dashLineWidth,
  dashLineFirstY,
  dashLineLastY,
}: ChartLinesViewProps) {
  const toX = dashLineFromX + dashLineWidth
  const line = { stroke: '#424244', strokeWidth: dimensions.hair }
  return (
    <G>
      {x - dashLineFromX > r && <Line {...line} x1={dashLineFromX} x2={x - r} y1={y} y2={y} />}
      {toX - x > r && <Line {...line} x1={x + r} x2={toX} y1={y} y2={y} />}
      <Line {...line} x1={x} x2={x} y1={dashLineFirstY} y2={y - r} />
      <Line {...line} x1={x} x2={x} y1={y + r} y2={dashLineLastY} />
    </G>
  )
}
