import type { Point } from '@/components/charts/ringArcs'

export type DialTick = { from: Point; to: Point; color: string }

type Dial = { lineNums: number; startColor: string; endColor: string }

const CENTRE = 90
const INNER = 71
const OUTER = 87
/** The dial's arc in degrees; it is open at the bottom. */
const FIRST_ANGLE = 135
const WHOLE_ANGLE = 270

/** Short lines from the lower left over the top to the lower right, each with a colour of its own. */
export function dialTicks({ lineNums, startColor, endColor }: Dial): DialTick[] {
  const step = WHOLE_ANGLE / lineNums
  const [start, end] = [readColor(startColor), readColor(endColor)]
  return Array.from({ length: lineNums }, (_, index) => {
    const angle = ((FIRST_ANGLE + step * (index + 0.5)) * Math.PI) / 180
    const point = (radius: number) => ({
      x: CENTRE + radius * Math.cos(angle),
      y: CENTRE + radius * Math.sin(angle),
    })
    const color = start.map((value, part) => Math.trunc(value + ((end[part]! - value) * index) / lineNums))
    return { from: point(OUTER), to: point(INNER), color: showColor(color) }
  })
}

export const litTicks = (rate: number, lineNums: number) => Math.round((rate * 100) / (100 / lineNums))

const readColor = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16))
const showColor = (parts: number[]) => `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`
