import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { colors } from '../src/res/colors'
import { gradients } from '../src/res/gradients'

/** Fills a box of the given size, in layout units, with SVG. Drawings are put together with `over`, `at` and `inset`. */
export type Drawing = (width: number, height: number) => string

/** A picture of the app: its key in the table, its size in layout units, and what it shows. */
export type Picture = { key: string; width: number; height: number; draw: Drawing }

export const picture = (key: string, width: number, height: number, draw: Drawing): Picture => ({
  key,
  width,
  height,
  draw,
})

const require = createRequire(import.meta.url)

// Paints

const definitions = new Map<string, string>()

export function define(element: (id: string) => string) {
  const id = `d${[...element('')].reduce((hash, char) => (Math.imul(hash, 31) + char.charCodeAt(0)) >>> 0, 7)}`
  definitions.set(id, element(id))
  return `url(#${id})`
}

/** The definitions that a drawing refers to. */
export function definitionsOf(body: string): string {
  const ids = new Set([...body.matchAll(/url\(#(d\d+)\)/g)].map((match) => match[1]!))
  return [...ids].map((id) => definitions.get(id)).join('')
}

const toStop = (color: string, index: number, all: readonly string[]) => {
  const [value, opacity = '1'] = color.split('/')
  return `<stop offset="${index / (all.length - 1)}" stop-color="${value}" stop-opacity="${opacity}"/>`
}

/** A gradient across the painted shape. 0° runs to the right, 90° down. "#FFFFFF/0.5" is a half transparent white. */
export function linear(stops: readonly string[], angle = 0): string {
  const [x, y] = [Math.cos((angle * Math.PI) / 180) / 2, Math.sin((angle * Math.PI) / 180) / 2]
  const line = `x1="${0.5 - x}" y1="${0.5 - y}" x2="${0.5 + x}" y2="${0.5 + y}"`
  return define((id) => `<linearGradient id="${id}" ${line}>${stops.map(toStop).join('')}</linearGradient>`)
}

/** A gradient from the middle of the painted shape, or from (x, y) in parts of its size, outwards. */
export function radial(stops: readonly string[], x = 0.5, y = 0.5, radius = 0.5): string {
  const circle = `cx="${x}" cy="${y}" r="${radius}"`
  return define((id) => `<radialGradient id="${id}" ${circle}>${stops.map(toStop).join('')}</radialGradient>`)
}

/** The colours and gradients that pictures are painted in. Take these before inventing one. */
export const paint = {
  ...colors,
  gold: linear(gradients.primary, 20),
  goldDeep: linear([colors.primary, '#C69B3A'], 45),
  slate: linear(gradients.brand, 35),
  planning: linear(gradients.miravoBlue, 35),
  greyed: linear(['#A9ABB8', '#CDCFD8'], 20),
}

// Putting drawings together

/** One above the other, the first at the bottom. */
export const over =
  (...drawings: Drawing[]): Drawing =>
  (width, height) =>
    drawings.map((draw) => draw(width, height)).join('')

/** A drawing in a box of its own: its left upper corner and its size. */
export const at =
  (x: number, y: number, width: number, height: number, draw: Drawing): Drawing =>
  () =>
    `<g transform="translate(${x} ${y})">${draw(width, height)}</g>`

/** A drawing with room around it. */
export const inset =
  (horizontal: number, draw: Drawing, vertical = horizontal): Drawing =>
  (width, height) =>
    at(horizontal, vertical, width - 2 * horizontal, height - 2 * vertical, draw)(width, height)

export const faded =
  (opacity: number, draw: Drawing): Drawing =>
  (width, height) =>
    `<g opacity="${opacity}">${draw(width, height)}</g>`

export const rotated =
  (degrees: number, draw: Drawing): Drawing =>
  (width, height) =>
    `<g transform="rotate(${degrees} ${width / 2} ${height / 2})">${draw(width, height)}</g>`

/** Left and right exchanged. */
export const mirrored =
  (draw: Drawing): Drawing =>
  (width, height) =>
    `<g transform="translate(${width}) scale(-1 1)">${draw(width, height)}</g>`

/** The same drawing without colour, for locked and switched-off states. */
export const grey = (draw: Drawing): Drawing => {
  const filter = define(
    (id) => `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
      <feColorMatrix type="matrix" values=".2 .4 .1 0 .25 .2 .4 .1 0 .25 .2 .4 .1 0 .28 0 0 0 1 0"/></filter>`,
  )
  return (width, height) => `<g filter="${filter}">${draw(width, height)}</g>`
}

/** A soft shadow below a drawing. */
export const raised = (draw: Drawing, color = '#313345', opacity = 0.18, depth = 3): Drawing => {
  const filter = define(
    (id) => `<filter id="${id}" x="-.3" y="-.3" width="1.6" height="1.6">
      <feDropShadow dx="0" dy="${depth / 2}" stdDeviation="${depth}" flood-color="${color}" flood-opacity="${opacity}"/>
      </filter>`,
  )
  return (width, height) => `<g filter="${filter}">${draw(width, height)}</g>`
}

// Shapes

/** Fills the box. `radius` rounds the corners: one number, or left upper, right upper, right lower, left lower. */
export const fill =
  (color: string, radius: number | [number, number, number, number] = 0): Drawing =>
  (width, height) => {
    const [a, b, c, d] = typeof radius === 'number' ? [radius, radius, radius, radius] : radius
    const corner = (r: number, x: number, y: number) => `a${r} ${r} 0 0 1 ${x * r} ${y * r}`
    const outline = [
      `M${a} 0H${width - b}${corner(b, 1, 1)}V${height - c}${corner(c, -1, 1)}`,
      `H${d}${corner(d, -1, -1)}V${a}${corner(a, 1, -1)}Z`,
    ]
    return `<path d="${outline.join('')}" fill="${color}"/>`
  }

/** The largest circle that fits. */
export const disc =
  (color: string): Drawing =>
  (width, height) =>
    `<circle cx="${width / 2}" cy="${height / 2}" r="${Math.min(width, height) / 2}" fill="${color}"/>`

/** The outline of a rounded box, drawn inside it. */
export const frame =
  (color: string, radius: number, stroke = 1): Drawing =>
  (width, height) =>
    `<rect x="${stroke / 2}" y="${stroke / 2}" width="${width - stroke}" height="${height - stroke}"
      rx="${Math.max(0, radius - stroke / 2)}" fill="none" stroke="${color}" stroke-width="${stroke}"/>`

/** A path in layout units. */
export const path =
  (d: string, color: string): Drawing =>
  () =>
    `<path d="${d}" fill="${color}"/>`

export const stroke =
  (d: string, color: string, width = 1.5): Drawing =>
  () =>
    `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

// Icons, people and things

const centred = (body: string, grid: number, width: number, height: number) => {
  const scale = Math.min(width, height) / grid
  const [x, y] = [(width - grid * scale) / 2, (height - grid * scale) / 2]
  return `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`
}

export type IconWeight = 'thin' | 'light' | 'regular' | 'bold' | 'fill' | 'duotone'

/** An icon of the Phosphor set, by its name at phosphoricons.com. Outlined at rest, `fill` when selected. */
export const icon = (name: string, color: string = paint.primary, weight: IconWeight = 'regular'): Drawing => {
  const file = weight === 'regular' ? name : `${name}-${weight}`
  const svg = readFileSync(require.resolve(`@phosphor-icons/core/assets/${weight}/${file}.svg`), 'utf8')
  const body = svg.replace(/<\/?svg[^>]*>/g, '')
  return (width, height) => centred(`<g fill="${color}">${body}</g>`, 256, width, height)
}

const { icons, aliases = {} } = require('@iconify-json/fluent-emoji-flat/icons.json') as {
  icons: Record<string, { body: string }>
  aliases?: Record<string, { parent: string }>
}

const yuan = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-3-4L0 0L3-4M0 0V4.4M-2.8.2H2.8M-2.8 2.3H2.8"
    fill="none" stroke="${color}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>`

/** Replaces the dollar signs of the icons by yuan signs, since this app's money is yuan. */
const inYuan: Record<string, (body: string) => string> = {
  'money-bag': (body) => body.replace(/m1\.72 11\.88[^"]*/, '') + yuan(15.84, 20.7, 0.95, '#8C5543'),
  bank: (body) => body.replace(/M17\.21 9\.538.*?(?=M13 25)/, '') + yuan(16, 7.8, 0.5, '#321B41'),
}

/** A colourful flat drawing of the Fluent emoji set: people, medals, things. Names are those at icones.js.org. */
export const emoji = (name: string): Drawing => {
  const found = icons[name] ?? icons[aliases[name]?.parent ?? '']
  if (!found) throw new Error(`There is no drawing "${name}" in the Fluent emoji set.`)
  const body = inYuan[name]?.(found.body) ?? found.body
  return (width, height) => centred(body, 32, width, height)
}

// Lettering

type Lettering = {
  size: number
  color?: string
  weight?: 400 | 600 | 900
  align?: 'start' | 'middle' | 'end'
  /** The space between the letters. */
  spacing?: number
}

/** A line of lettering, in the middle of the box's height and at its left edge, middle or right edge. */
export const letters = (
  text: string,
  { size, color = paint.title, weight = 900, align = 'middle', spacing = 0 }: Lettering,
): Drawing => {
  return (width, height) => {
    const x = { start: 0, middle: width / 2 + spacing / 2, end: width + spacing }[align]
    // Chinese characters stand from 0.12 below the base line to 0.86 above it.
    const y = height / 2 + size * 0.37
    return `<text x="${x}" y="${y}" text-anchor="${align}" font-family="Noto Sans SC" font-weight="${weight}"
      font-size="${size}" letter-spacing="${spacing}" fill="${color}">${text}</text>`
  }
}

// Things that several families share

/** The app's own mark: an O out of which a line rises. */
export const appMark =
  (ink: string = paint.gold): Drawing =>
  (width, height) => {
    const mark = 'M50.5 33A20 20 0 1 1 36 13.4M19.5 39l9.5-9.5 7 7L54.5 17M42 16.5H55V29.5'
    const pen = 'stroke-width="5.2" stroke-linecap="round" stroke-linejoin="round"'
    return centred(`<path d="${mark}" fill="none" stroke="${ink}" ${pen}/>`, 64, width, height)
  }

/** The app's icon: its mark on a dark rounded tile. */
export const appIcon: Drawing = (width, height) =>
  over(fill(paint.slate, width * 0.235), inset(width * 0.1, appMark()))(width, height)

/** A cloud, 1.9 times as wide as it is high. */
export const cloud =
  (color: string): Drawing =>
  (width) =>
    `<path transform="scale(${width / 57})" d="M11 30a11 11 0 0 1 1-22 17 17 0 0 1 32-2 13 13 0 0 1 2 24Z" fill="${color}"/>`

/** A hexagon that stands on a rounded tip and fills its box. */
export const hexagon =
  (color: string, line = 'none'): Drawing =>
  (width, height) => {
    const corners = [
      [0.5, 0],
      [1, 0.25],
      [1, 0.75],
      [0.5, 1],
      [0, 0.75],
      [0, 0.25],
    ] as const
    const sides = corners.map(([x, y], index) => {
      const near = (step: number) => {
        const [toX, toY] = corners[(index + step) % 6]!
        return `${(x * 0.84 + toX * 0.16) * width} ${(y * 0.84 + toY * 0.16) * height}`
      }
      return `${index ? 'L' : 'M'}${near(5)}Q${x * width} ${y * height} ${near(1)}`
    })
    return `<path d="${sides.join('')}Z" fill="${color}" stroke="${line}"/>`
  }

/** Rim, face and ink of each rank. */
const metals = {
  Diamond: ['#7FA8F5', '#5B6FE0', '#E3ECFF', '#A9C1FB', '#4257C8'],
  Gold: ['#F3CE6B', '#C98F1F', '#FFF3CC', '#F2CF75', '#9A6A12'],
  Silver: ['#C9CFDB', '#8A92A6', '#F7F9FC', '#CDD3DF', '#626A80'],
  Bronze: ['#E5AE84', '#A9653A', '#FBE6D6', '#E6B48E', '#8A4B25'],
} as const

/** A medal with an icon on it, on a ribbon that hangs from the upper edge of a card: 47 wide and 63 high. */
export const medal = (metal: keyof typeof metals, sign: string): Drawing => {
  const [rimLight, rimDark, faceLight, faceDark, ink] = metals[metal]
  const coin = over(
    icon('seal', linear([rimLight, rimDark], 60), 'fill'),
    inset(8.5, disc(faceLight)),
    inset(9.5, disc(linear([faceLight, faceDark], 60))),
    inset(14.5, icon(sign, ink, 'fill')),
  )
  return over(
    path('M9 0H22L28 27L20 31Z', linear(['#D0392E', '#E9604F'], 80)),
    path('M38 0H25L19 27L27 31Z', linear(['#E9604F', '#B92D24'], 80)),
    at(0, 14, 47, 47, raised(coin, '#6E4A12', 0.25, 1.5)),
  )
}
