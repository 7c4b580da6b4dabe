/*
 * Draws a dot for each trade point and one labelled flag for the first point of each kind that has
 * points. The coordinates arrive as finished canvas positions. flagSide compares the first points
 * of all three kinds with the plot's bounds to choose a side for each flag, and flagShape turns
 * that side into a path and a text position. The owner switches the drawing on and off through the
 * ref, and until then an empty group is rendered.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { Circle, G, Path, Text } from 'react-native-svg'
import { colors } from '@/res'
import { fontFamily } from '@/res/fontFamily'
import { type ChartPoint, flagShape, flagSide, type TradeKind } from './tradeFlags'

export type TradePointsViewHandle = { isShowAllPoints(isShown: boolean): void }

type TradePointsViewProps = {
  ref?: Ref<TradePointsViewHandle>
  buyPoints?: ChartPoint[]
  /** The points at which the advisor's portfolio was adjusted. */
  warehousePoints?: ChartPoint[]
  sellPoints?: ChartPoint[]
  dashLineFromX: number
  dashLineWidth: number
  dashLineLastY: number
  buyBg?: string
  warehouseBg?: string
  sellBg?: string
}

/** Trades on a chart's curve, inside its canvas. They are hidden until the curve has been drawn. */
export function TradePointsView({
  ref,
  buyPoints = [],
  warehousePoints = [],
  sellPoints = [],
  dashLineFromX,
  dashLineWidth,
  dashLineLastY,
  buyBg = '#E94543',
  warehouseBg = '#BE9134',
  sellBg = colors.negative,
}: TradePointsViewProps) {
  const [isShown, setIsShown] = useState(false)
  // Despite its name this is a setter: true shows the points and false hides them again.
  useImperativeHandle(ref, () => ({ isShowAllPoints: setIsShown }))
  if (!isShown) return <G />

  // The order is also the painting order, so a sale covers a buy where they overlap. All dots are
  // drawn before the flags and lie beneath them.
  const trades: { kind: TradeKind; points: ChartPoint[]; color: string; label: string }[] = [
    { kind: 'buy', points: buyPoints, color: buyBg, label: '买入' },
    { kind: 'warehouse', points: warehousePoints, color: warehouseBg, label: '调仓' },
    { kind: 'sell', points: sellPoints, color: sellBg, label: '卖' },
  ]
  // An empty list gives undefined here, which flagSide takes as a kind that needs no room.
  const firstPoints = { buy: buyPoints[0], warehouse: warehousePoints[0], sell: sellPoints[0] }
  const plot = { fromX: dashLineFromX, width: dashLineWidth, lastY: dashLineLastY }
  return (
    <G>
      {trades.map(({ kind, points, color }) =>
        points.map(({ x, y }, index) => <Circle key={`${kind}${index}`} cx={x} cy={y} r={2} fill={color} />),
      )}
      {trades.map(({ kind, points: [first], color, label }) => {
        if (!first) return null
        const { path, text } = flagShape(kind, first, flagSide(kind, firstPoints, plot))
        return (
          <G key={kind}>
            <Path d={path} fill={color} stroke={color} strokeLinejoin="round" />
            <Text {...text} fill={colors.white} fontSize={12} fontFamily={fontFamily} textAnchor="middle">
              {label}
            </Text>
          </G>
        )
      })}
    </G>
  )
}
