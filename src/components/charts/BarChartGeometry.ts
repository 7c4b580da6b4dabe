import type { TextAnchor } from 'react-native-svg'
import { formatBigMoney } from '@/platform/formatters'
import { dimensions } from '@/res'

const WIDTH = dimensions.cw
const TOP = 16
const BASE = 180

/** The measures of a bar chart. It fills a card. */
export const barFrame = {
  width: WIDTH,
  height: BASE + 28,
  /** The right end of the axis values. */
  valuesTo: 50,
  left: 56,
  right: WIDTH - 12,
  /** The top of the highest bar. */
  top: TOP,
  base: BASE,
  datesY: BASE + 17,
}
const SPAN = barFrame.right - barFrame.left

// Scale

/**
 * The value of the highest grid line: the highest value, rounded up at its first digit, or `least` if that is higher.
 * So a small sum never fills the chart.
 */
export function topOfScale(values: readonly number[], least: number): number {
  if (values.length === 0) return 0
  const highest = Math.max(...values)
  if (highest <= least) return least
  const whole = Math.floor(highest)
  const power = 10 ** (String(whole).length - 1)
  return Math.ceil(whole / power) * power
}

/** Small counts get an axis whose four steps are whole numbers. */
export const leastCount = (values: readonly number[]) => {
  const highest = Math.max(...values)
  return [12, 20, 60].find((_least, step) => highest < [5, 10, 50][step]!) ?? 100
}

/** The values of the grid lines from top to bottom. */
export const generateLeftDatas = (top: number) =>
  [4, 3, 2, 1, 0].map((step) => {
    const { value, unit } = formatBigMoney((top / 4) * step)
    return { y: heightOf(step, 4), text: unit === '元' ? value : value + unit }
  })

export const heightOf = (value: number, top: number) => BASE - (value / top) * (BASE - TOP)

// Bars

/** `x` is the middle of the bar, and `touchY` the height at which the crosshair meets it. */
export type ChartBarObj = { x: number; length: number; touchY: number }

/** Bars get narrower if there are too many for the chart. */
export const barWidth = (count: number, wanted: number) => Math.min(wanted, (SPAN / count) * 0.7)

/** Spreads the bars over the whole chart. A very small value still gets a visible bar. */
export function generateLineObjs(values: readonly number[], top: number, width: number): ChartBarObj[] {
  const distance = (SPAN - width) / Math.max(values.length - 1, 1)
  return values.map((value, index) => {
    const length = BASE - heightOf(value, top)
    const isSeen = length >= 1
    return {
      x: barFrame.left + width / 2 + index * distance,
      length: isSeen || value === 0 ? length : 2,
      touchY: isSeen ? BASE - length : BASE,
    }
  })
}

/** The index of the bar under a finger. Between two bars it is the left one; without bars it is -1. */
export function nearestBar(bars: readonly ChartBarObj[], x: number): number {
  'worklet'
  let nearest = -1
  let least = Number.POSITIVE_INFINITY
  bars.forEach((bar, index) => {
    const distance = Math.abs(bar.x - x)
    if (distance >= least) return
    nearest = index
    least = distance
  })
  return nearest
}

// Periods

export type BarLabel = { text: string; x: number; textAnchor: TextAnchor }

export function generateBottomDates(names: readonly string[]): BarLabel[] {
  const [first, ...others] = names
  const last = others.at(-1)
  if (first === undefined) return []
  const start: BarLabel = { text: first, x: barFrame.left, textAnchor: 'start' }
  return last === undefined ? [start] : [start, { text: last, x: barFrame.right, textAnchor: 'end' }]
}

/** Labels as many bars as there is room for, always including the newest. */
export function generateStarBottomDates(
  names: readonly string[],
  bars: readonly ChartBarObj[],
  labelWidth: number,
): BarLabel[] {
  const distance = bars.length > 1 ? bars[1]!.x - bars[0]!.x : SPAN
  const every = Math.ceil(labelWidth / distance)
  return bars.flatMap(({ x }, index) =>
    (bars.length - 1 - index) % every
      ? []
      : [{ text: names[index]!, x: Math.min(x, barFrame.width - labelWidth / 2), textAnchor: 'middle' }],
  )
}
