import type { TextAnchor } from 'react-native-svg'
import { toFixedDecimals } from '@/platform/formatters'
import { dimensions } from '@/res'

/** The number of grid lines, each with a value. */
const COUNT = 5
const FIRST_DASH_LINE_Y = 15
const DASH_LINE_FROM_X = dimensions.chartDashFromX

export type Point = { x: number; y: number }

/** The area of a chart's curves. Each goes from its left to its right end, between the first and the last grid line. */
export type ChartFrame = {
  width: number
  height: number
  left: number
  lineWidth: number
  top: number
  bottom: number
  rowHeight: number
}

export function chartFrame(width: number, height: number): ChartFrame {
  return {
    width,
    height,
    left: DASH_LINE_FROM_X,
    lineWidth: width - DASH_LINE_FROM_X - 10,
    top: FIRST_DASH_LINE_Y,
    bottom: height - 25,
    rowHeight: (height - 40) / (COUNT - 1),
  }
}

/** For charts between other content of a screen. */
export const inlineFrame = chartFrame(dimensions.sw - 20, Math.min((dimensions.sw * 140) / 345 + 40, 230))

export const gridRows = ({ top, rowHeight }: ChartFrame) =>
  Array.from({ length: COUNT }, (_, row) => top + row * rowHeight)

// Scales

/** The values of the first and last grid line, and the step between two. */
export type Scale = { max: number; min: number; gap: number }

const evenScale = (min: number, max: number): Scale => ({ max, min, gap: (max - min) / (COUNT - 1) })

/** Leaves a tenth of the range free above and below. */
export function paddedScale(values: readonly number[]): Scale {
  if (values.length === 0) return { max: 0, min: 0, gap: 0 }
  const [min, max] = rangeOf(values)
  const margin = (max - min) * 0.1
  return evenScale(min - margin, max + margin)
}

const steps = (from: number, to: number, by: number) =>
  Array.from({ length: Math.round((to - from) / by) + 1 }, (_, index) => Number((from + index * by).toFixed(1)))
const ROUND_GAPS = [
  ...steps(1, 2, 0.2),
  ...steps(3, 10, 1),
  ...steps(12, 20, 2),
  ...steps(25, 50, 5),
  ...steps(60, 400, 10),
]

/** For percentages: the smallest round step with which all values fit into the grid, so that there is a line at 0%. */
export function roundScale(values: readonly number[]): Scale {
  if (values.length === 0) return { max: 0, min: 0, gap: 0 }
  const [min, max] = rangeOf(values)
  const rows = COUNT - 1
  for (const gap of [...ROUND_GAPS, 100 * Math.ceil((max - min) / rows / 100)]) {
    const lowest = generateMinValue(min, gap)
    const highest = lowest + gap * rows
    if (max - min < gap * rows && max <= highest) return { max: highest, min: lowest, gap }
  }
  return evenScale(min, max)
}

/** The multiple of the gap at or below the minimum. A curve touches the lower edge only if the minimum is 0. */
function generateMinValue(min: number, gap: number) {
  return gap * (min > 0 ? Math.ceil(min / gap) - 1 : Math.floor(min / gap))
}

// Math.min(...values) would fail with a long history, as a call takes only so many arguments.
const rangeOf = (values: readonly number[]) =>
  values.reduce(([min, max], value) => [Math.min(min, value), Math.max(max, value)] as const, [
    Number.POSITIVE_INFINITY,
    Number.NEGATIVE_INFINITY,
  ] as readonly [number, number])

export const scaleLabels = ({ max, gap }: Scale, decimals: number, unit = '') =>
  Array.from({ length: COUNT }, (_, row) => toFixedDecimals(max - row * gap, decimals) + unit)

// Curves

/** Spreads the values evenly over the frame. If they are all equal, the curve lies on the last grid line. */
export function plot(values: readonly number[], { max, min }: Scale, frame: ChartFrame): Point[] {
  const step = frame.lineWidth / (Math.max(values.length, 2) - 1)
  const height = frame.bottom - frame.top
  return values.map((value, index) => ({
    x: frame.left + index * step,
    y: frame.bottom - (max === min ? 0 : ((value - min) / (max - min)) * height),
  }))
}

export const calculateLineLength = (points: readonly Point[]) =>
  points.reduce((length, { x, y }, index) => {
    const previous = points[index - 1]
    return previous ? length + Math.hypot(x - previous.x, y - previous.y) : 0
  }, 0)

/** The index of the item under a touch. Each has an equal part of the grid's width. */
export function itemAt(x: number, count: number, { left, lineWidth }: ChartFrame): number {
  const part = Math.ceil(((x - left) / lineWidth) * count) - 1
  return Math.min(Math.max(part, 0), Math.max(count - 1, 0))
}

// Dates

export type DateLabel = { x: number; text: string; textAnchor: TextAnchor }

/** The first day, the middle one and the last one. */
export function getDates(days: readonly string[], { left, lineWidth }: ChartFrame): DateLabel[] {
  const shown = days.length > 3 ? [days[0]!, days[Math.floor(days.length / 2)]!, days.at(-1)!] : days
  return shown.map((text, index) => {
    if (index === 0) return { text, x: left, textAnchor: 'start' }
    if (index === shown.length - 1) return { text, x: left + lineWidth, textAnchor: 'end' }
    return { text, x: left + lineWidth / 2, textAnchor: 'middle' }
  })
}
