import { colors, dimensions } from '@/res'

export type Point = { x: number; y: number }
type Tick = { from: Point; to: Point; color: string }
export type RingPart = { path: string; end: Point; color: string }

export const CENTRE: Point = { x: dimensions.sw / 2, y: 100 }

const STEPS = 40

const readHex = (color: string) => [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16))

export function rgbToHex(red: number, green: number, blue: number): string {
  const [r, g, b] = [red, green, blue].map(Math.trunc) as [number, number, number]
  return `#${(r * 65536 + g * 256 + b).toString(16).padStart(6, '0')}`
}

/** Forty colours from one towards the other, without the last one. Takes "#RRGGBB" only. */
export function gradient(from: string, to: string): string[] {
  const start = readHex(from)
  const steps = readHex(to).map((value, channel) => (value - start[channel]!) / STEPS)
  return Array.from({ length: STEPS }, (_, index) => {
    const [red, green, blue] = start.map((value, channel) => value + index * steps[channel]!) as [
      number,
      number,
      number,
    ]
    return rgbToHex(red, green, blue)
  })
}

/** The ticks of a gauge that is open at the bottom, four fifths of them coloured. */
export function generateLines(): Tick[] {
  const steps = gradient(colors.amber800, colors.blue800)
  const reached = STEPS * 0.8
  return Array.from({ length: 37 }, (_, index) => {
    const angle = ((135 + index * 7.5) * Math.PI) / 180
    const at = (radius: number) => ({
      x: CENTRE.x + radius * Math.cos(angle),
      y: CENTRE.y + radius * Math.sin(angle),
    })
    return { from: at(90), to: at(74), color: index <= reached ? steps[index]! : colors.line }
  })
}

const SHARES = [
  { value: 4200, color: colors.blueGrey600 },
  { value: 2800, color: colors.green900 },
  { value: 1400, color: colors.blue900 },
  { value: 700, color: colors.amber900 },
  { value: 2000, color: colors.red500 },
]

/** The parts of a ring, clockwise from the top. Each must be smaller than half of it. */
export function generatePathDPs(shares = SHARES): RingPart[] {
  const radius = 60
  const total = shares.reduce((sum, { value }) => sum + value, 0)
  const at = (angle: number) => ({
    x: CENTRE.x + radius * Math.sin(angle),
    y: CENTRE.y - radius * Math.cos(angle),
  })
  let angle = 0
  return shares.map(({ value, color }) => {
    const start = at(angle)
    angle += (value / total) * 2 * Math.PI
    const end = at(angle)
    return { path: `M${start.x} ${start.y}A${radius} ${radius} 0 0 1 ${end.x} ${end.y}`, end, color }
  })
}
