// The places of the flags for a chart's first buy, adjustment and sale. They stay inside the chart and don't cover each
// other.

export type ChartPoint = { x: number; y: number }
export type TradeKind = 'buy' | 'warehouse' | 'sell'

type Plot = { fromX: number; width: number; lastY: number }
type Side = { isAbove: boolean; isLeft: boolean }
type FirstPoints = Partial<Record<TradeKind, ChartPoint>>

const TAIL = 5

/** The gap between a point and the tip of its flag, and the size of the flag. */
const SHAPES = {
  buy: { gap: 8, width: 30, height: 19 },
  warehouse: { gap: 8, width: 27, height: 20 },
  sell: { gap: 5, width: 20, height: 20 },
} satisfies Record<TradeKind, object>

export function flagSide(kind: TradeKind, points: FirstPoints, plot: Plot): Side {
  const { buy, warehouse, sell } = points
  const room = (point: ChartPoint) => point.x - plot.fromX
  const isRaised = (point: ChartPoint) => point.y + 30 > plot.lastY

  if (kind === 'buy' && buy) {
    const isRightTaken =
      (warehouse && room(warehouse) < 27) || (sell && isRaised(sell) && room(sell) < SHAPES.sell.width)
    if (room(buy) < SHAPES.buy.width && !isRightTaken) return { isAbove: true, isLeft: false }
    return { isAbove: buy.y >= 32, isLeft: true }
  }
  if (kind === 'warehouse' && warehouse) {
    const isAbove = warehouse.y >= 32
    const isNearBuy = buy && Math.abs(warehouse.x - buy.x) < 27
    if (isNearBuy && plot.width - room(warehouse) > 27) return { isAbove, isLeft: warehouse.x < buy.x - 13.5 }
    return room(warehouse) < 27 ? { isAbove: true, isLeft: false } : { isAbove, isLeft: true }
  }
  if (kind === 'sell' && sell) {
    const isAtRightEdge = plot.width - room(sell) < SHAPES.sell.width
    const isBuyInTheWay = buy !== undefined && buy.x > sell.x && buy.x - sell.x <= 40
    return { isAbove: isRaised(sell), isLeft: isAtRightEdge || (isRaised(sell) && isBuyInTheWay) }
  }
  return { isAbove: true, isLeft: true }
}

/** A box with a tip that points at the point, and the middle of its text. */
export function flagShape(kind: TradeKind, { x, y }: ChartPoint, { isAbove, isLeft }: Side) {
  const { gap, width, height } = SHAPES[kind]
  const across = isLeft ? -1 : 1
  const up = isAbove ? -1 : 1
  const near = y + up * (gap + TAIL)
  const far = near + up * height
  const side = x + across * width
  return {
    path: `M${x} ${y + up * gap}V${far}H${side}V${near}H${x + across * TAIL}Z`,
    text: { x: x + (across * width) / 2, y: (near + far) / 2 + 4 },
  }
}
