/*
 * Checks which side flagSide chooses for each kind of trade, alone and beside others, and the
 * exact outline that flagShape draws for one flag.
 */
import { type ChartPoint, flagShape, flagSide, type TradeKind } from './tradeFlags'

const plot = { fromX: 50, width: 300, lastY: 160 }
/**
 * x counts from the plot's left edge. The default height of 80 is far from both limits: flags turn
 * below a point higher than 32, and a sale is raised below 130.
 */
const at = (x: number, y = 80): ChartPoint => ({ x: plot.fromX + x, y })

// The sale at 150 is raised, as 150 + 30 exceeds 160. With only 15 of room, under its width of 20,
// it takes the place at the left edge, so the buy stays on the left.
test.each<[string, TradeKind, Partial<Record<TradeKind, ChartPoint>>, string]>([
  ['a buy has room', 'buy', { buy: at(100) }, 'above left'],
  ['a buy near the top', 'buy', { buy: at(100, 20) }, 'below left'],
  ['a buy near the left edge', 'buy', { buy: at(10, 20) }, 'above right'],
  ['an adjustment takes the room at the left edge', 'buy', { buy: at(10), warehouse: at(20) }, 'above left'],
  ['a raised sale takes it', 'buy', { buy: at(10), sell: at(15, 150) }, 'above left'],
  ['an adjustment just after the buy', 'warehouse', { buy: at(100), warehouse: at(110) }, 'above right'],
  ['an adjustment well before the buy', 'warehouse', { buy: at(100), warehouse: at(80) }, 'above left'],
  ['both at the top', 'warehouse', { buy: at(100), warehouse: at(110, 20) }, 'below right'],
  ['a sale has room', 'sell', { sell: at(100) }, 'below right'],
  ['a sale at the right edge', 'sell', { sell: at(290) }, 'below left'],
  ['a low sale', 'sell', { sell: at(100, 150) }, 'above right'],
  ['a low sale before the buy', 'sell', { buy: at(130), sell: at(100, 150) }, 'above left'],
])('%s', (_case, kind, points, expected) => {
  const { isAbove, isLeft } = flagSide(kind, points, plot)
  expect(`${isAbove ? 'above' : 'below'} ${isLeft ? 'left' : 'right'}`).toBe(expected)
})

test('a flag points at its point, and its text stands in the middle of its box', () => {
  // The tip is 8 above the point, at 72. The box begins 5 higher, at 67, and ends 19 above that,
  // at 48.
  expect(flagShape('buy', { x: 100, y: 80 }, { isAbove: true, isLeft: true })).toEqual({
    path: 'M100 72V48H70V67H95Z',
    text: { x: 85, y: 61.5 },
  })
})
