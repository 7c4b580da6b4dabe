import svgpath from 'svgpath'

// Puts Lottie files together. Times are in seconds, sizes in units of the canvas, and colours "#RRGGBB",
// or "#RRGGBB/opacity" within a gradient. What comes later in a list lies on top.

const FRAMES = 30
const frameAt = (seconds: number) => Math.round(seconds * FRAMES)

export type Point = [x: number, y: number]
type Property = { a: 0 | 1; k: unknown }
/** A fixed value, or one that `over` animates. */
type Track = number | Point | Property
type Shape = { ty: string; [field: string]: unknown }

const property = (track: Track): Property => (typeof track === 'object' && 'a' in track ? track : { a: 0, k: track })

/**
 * Animates a value. The keys are seconds: `over({ 0: 0, 0.5: 100 })`. The value stays the same before the first key and
 * after the last. Between two keys it starts and stops gently, or moves evenly.
 */
export function over(amounts: Record<number, number | Point>, pace: 'gentle' | 'even' = 'gentle'): Property {
  const [leave, arrive] = pace === 'even' ? [0, 1] : [0.42, 0.58]
  const ease = { o: { x: [leave], y: [0] }, i: { x: [arrive], y: [1] } }
  const keys = Object.entries(amounts)
    .map(([seconds, amount]) => ({ t: frameAt(Number(seconds)), s: [amount].flat() }))
    .sort((a, b) => a.t - b.t)
  return { a: 1, k: keys.map((key, index) => (index < keys.length - 1 ? { ...key, ...ease } : key)) }
}

// Shapes

const rgb = (color: string) => [1, 3, 5].map((from) => Number.parseInt(color.slice(from, from + 2), 16) / 255)
const short = (value: number) => Math.round(value * 1000) / 1000

/** Converts an SVG path. Each of its lines becomes one shape. */
export function outline(d: string): Shape[] {
  const lines: { i: Point[]; o: Point[]; v: Point[]; c: boolean }[] = []
  let line = { i: [] as Point[], o: [] as Point[], v: [] as Point[], c: false }
  const point = (x: number, y: number) => {
    line.v.push([short(x), short(y)])
    line.i.push([0, 0])
    line.o.push([0, 0])
  }
  svgpath(d)
    .abs()
    .unarc()
    .unshort()
    .iterate(([command, ...numbers], _, x, y) => {
      const [a = 0, b = 0, c = 0, e = 0, endX = 0, endY = 0] = numbers as number[]
      if (command === 'M') {
        line = { i: [], o: [], v: [], c: false }
        lines.push(line)
        point(a, b)
      } else if (command === 'L') point(a, b)
      else if (command === 'H') point(a, y)
      else if (command === 'V') point(x, a)
      else if (command === 'C' || command === 'Q') {
        const cubic = command === 'C'
        const [toX, toY] = cubic ? [endX, endY] : [c, e]
        const leave = cubic ? [a - x, b - y] : [((a - x) * 2) / 3, ((b - y) * 2) / 3]
        const arrive = cubic ? [c - toX, e - toY] : [((a - toX) * 2) / 3, ((b - toY) * 2) / 3]
        line.o[line.o.length - 1] = leave.map(short) as Point
        point(toX, toY)
        line.i[line.i.length - 1] = arrive.map(short) as Point
      } else if (command === 'Z') line.c = true
    })
  return lines.map((k) => ({ ty: 'sh', ks: { a: 0, k } }))
}

export const ellipse = (x: number, y: number, width: number, height = width): Shape => ({
  ty: 'el',
  p: { a: 0, k: [x, y] },
  s: { a: 0, k: [width, height] },
})

export const box = (x: number, y: number, width: number, height: number, radius = 0): Shape => ({
  ty: 'rc',
  p: { a: 0, k: [x + width / 2, y + height / 2] },
  s: { a: 0, k: [width, height] },
  r: { a: 0, k: radius },
})

// Paint

type Gradient = { colors: string[]; from: Track; to: Track; radial?: boolean }
type Paint = string | Gradient

function paint(kind: 'fl' | 'st', color: Paint, opacity: Track, more: object = {}): Shape {
  const shared = { o: property(opacity), ...more }
  if (typeof color === 'string') return { ty: kind, c: { a: 0, k: [...rgb(color), 1] }, ...shared }
  const stops = color.colors.map((stop, index) => ({
    at: short(index / (color.colors.length - 1)),
    parts: stop.split('/'),
  }))
  const colors = stops.flatMap(({ at, parts }) => [at, ...rgb(parts[0]!).map(short)])
  const opacities = stops.flatMap(({ at, parts }) => [at, Number(parts[1] ?? 1)])
  return {
    ty: kind === 'fl' ? 'gf' : 'gs',
    t: color.radial ? 2 : 1,
    s: property(color.from),
    e: property(color.to),
    g: { p: stops.length, k: { a: 0, k: [...colors, ...opacities] } },
    ...shared,
  }
}

export const filled = (color: Paint, opacity: Track = 100) => paint('fl', color, opacity, { r: 1 })

export const drawn = (color: Paint, width: number, opacity: Track = 100) =>
  paint('st', color, opacity, { w: { a: 0, k: width }, lc: 2, lj: 2 })

/** Shows only a part of the lines before it, from `from` to `to` percent, rotated by `offset` degrees. */
export const part = (from: Track, to: Track, offset: Track = 0): Shape => ({
  ty: 'tm',
  s: property(from),
  e: property(to),
  o: property(offset),
  m: 1,
})

export type Moves = {
  /** The centre of rotation and scaling. It is put at `place`. */
  anchor?: Point
  place?: Track
  /** In percent: one number, or one for the width and one for the height. */
  scale?: Track
  turn?: Track
  opacity?: Track
}

function bothWays(scale: Track): Property {
  const { a, k } = property(scale)
  const twice = (amount: number[]) => (amount.length === 1 ? [amount[0]!, amount[0]!] : amount)
  return {
    a,
    k: a ? (k as { s: number[] }[]).map((key) => ({ ...key, s: twice(key.s) })) : twice([k as number].flat()),
  }
}

const transform = ({ anchor = [0, 0], place = anchor, scale = 100, turn = 0, opacity = 100 }: Moves) => ({
  a: property(anchor),
  p: property(place),
  s: bothWays(scale),
  r: property(turn),
  o: property(opacity),
})

/** Shapes that are painted and moved together. */
export const group = (shapes: Shape[], moves: Moves = {}): Shape => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', ...transform(moves) }],
})

// Layers and files

export type Layer = { shapes: Shape[] } & Moves

export function lottie(width: number, height: number, seconds: number, layers: Layer[]) {
  const end = frameAt(seconds)
  const toLayer = ({ shapes, ...moves }: Layer, index: number) => ({
    ty: 4,
    ind: index + 1,
    ks: transform(moves),
    shapes: [...shapes].reverse(),
    ip: 0,
    op: end,
    st: 0,
  })
  return {
    v: '5.7.0',
    fr: FRAMES,
    ip: 0,
    op: end,
    w: width,
    h: height,
    layers: [...layers].reverse().map(toLayer),
    assets: [],
  }
}
