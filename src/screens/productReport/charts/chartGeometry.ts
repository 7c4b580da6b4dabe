import type { DatedAmount } from '@/core/requests/weeklyReport'
import { formatWan, toFixedDecimals } from '@/platform/formatters'
import { dimensions } from '@/res'

export type Point = { x: number; y: number }
/** The axis goes from 0 to `max`, with a grid line at each `gap`. */
export type Scale = { max: number; gap: number }
export type Column = { fromPoint: Point; toPoint: Point; length: number; groupData: DatedAmount }

const HEIGHT = Math.min(230, (dimensions.sw * 150) / 345 + 40)
const LINE_GAP = (HEIGHT - 40) / 5

/** The measures that both charts share, in points. */
export const FRAME = {
  height: HEIGHT,
  /** The right end of the axis labels. */
  labelsEndX: 40,
  gridX: 46,
  top: 15,
  lines: 6,
  lineGap: LINE_GAP,
  base: 15 + 5 * LINE_GAP,
}

/** An axis from 0 in round steps, high enough for the largest amount. */
export function generateMaxMinGap(items: readonly DatedAmount[]): Scale {
  if (!items.length) return { max: 0, gap: 0 }
  const steps = FRAME.lines - 1
  const step = Math.abs(Math.max(...items.map(({ allAmount }) => allAmount))) / steps
  const unit = step < 10_000 ? 1000 : 10_000
  const gap = Math.ceil(step / unit) * unit
  return { max: gap * steps, gap }
}

/** The labels of the axis from top to bottom, ending in "0". */
export function generatePercents({ max, gap }: Scale, { divide = 1, toFixed = 2 } = {}): string[] {
  return Array.from({ length: FRAME.lines }, (_, index) =>
    index === FRAME.lines - 1 ? '0' : toFixedDecimals((max - index * gap) / divide, toFixed),
  )
}

/** The y of an amount. Negative ones stay on the base line. */
export const heightOf = (amount: number, { max }: Scale) =>
  max ? FRAME.base - (Math.max(0, amount) / max) * (FRAME.base - FRAME.top) : FRAME.base

export function calculateLineLength(points: readonly Point[]): number {
  return points.slice(1).reduce((length, { x, y }, index) => {
    const from = points[index]!
    return length + Math.hypot(x - from.x, y - from.y)
  }, 0)
}

/** Each column stands in the middle of its part of the grid; all parts are equally wide. */
export function generateColumnLineObjs(items: readonly DatedAmount[], scale: Scale, gridWidth: number): Column[] {
  const slot = gridWidth / items.length
  return items.map((groupData, index) => {
    const x = FRAME.gridX + (index + 0.5) * slot
    const y = heightOf(groupData.allAmount, scale)
    return { fromPoint: { x, y: FRAME.base }, toPoint: { x, y }, length: FRAME.base - y, groupData }
  })
}

export const LABEL_SIZE = 10

/** Labels as many columns as there is room for, always including the newest. */
export function columnLabels(columns: readonly Column[]) {
  const labels = columns.map(({ toPoint, groupData }) => ({
    x: toPoint.x,
    y: toPoint.y - 6,
    amount: formatWan(groupData.allAmount),
    date: shortDate(groupData.dataDate),
  }))
  const longest = Math.max(...labels.flatMap(({ amount, date }) => [amount.length, date.length]))
  const widest = longest * LABEL_SIZE * 0.6
  const distance = columns.length > 1 ? columns[1]!.toPoint.x - columns[0]!.toPoint.x : widest
  const every = Math.ceil(widest / distance)
  return labels.filter((_label, index) => (columns.length - 1 - index) % every === 0)
}

/** "2030-05-08" becomes "5-08"; other texts stay as they are. */
export const shortDate = (date: string) => date.replace(/^[^-]+-0?(\d+)-(.+)$/, '$1-$2')
