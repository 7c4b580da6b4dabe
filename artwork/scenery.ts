import { colors } from '../src/res/colors'
import { at, type Drawing, define, disc, fill, frame, linear, radial } from './kit'

// Large simple shapes, of which backgrounds are made

export const circle = (x: number, y: number, radius: number, color: string): Drawing =>
  at(x - radius, y - radius, 2 * radius, 2 * radius, disc(color))

/** Light around a point that fades outwards. */
export const glow = (x: number, y: number, radius: number, color: string, opacity = 1): Drawing =>
  circle(x, y, radius, radial([`${color}/${opacity}`, `${color}/0`]))

/** A line around a point. */
export const ring = (x: number, y: number, radius: number, color: string, width = 1): Drawing =>
  at(x - radius, y - radius, 2 * radius, 2 * radius, frame(color, radius, width))

/** Fills everything below a wavy line. `top` and `swing` are parts of the height; a negative swing starts downwards. */
export const hills =
  (top: number, swing: number, color: string): Drawing =>
  (width, height) => {
    const [y, dy] = [top * height, swing * height]
    const line = `M0 ${y}C${width * 0.2} ${y - dy} ${width * 0.35} ${y - dy} ${width * 0.5} ${y}
      S${width * 0.8} ${y + dy} ${width} ${y - dy * 0.4}`
    return `<path d="${line}V${height}H0Z" fill="${color}"/>`
  }

/** Cuts a drawing off at the rounded edge of its box. */
export const clipped =
  (radius: Parameters<typeof fill>[1], draw: Drawing): Drawing =>
  (width, height) => {
    const clip = define((id) => `<clipPath id="${id}">${fill('#000', radius)(width, height)}</clipPath>`)
    return `<g clip-path="${clip}">${draw(width, height)}</g>`
  }

/** The colours of drawn headings on light ground. */
export const heading = linear([colors.primary, '#7A5312'], 20)

/** The left half of a wreath, open to the right. */
export const laurel =
  (color: string): Drawing =>
  (width, height) => {
    const leaf = (part: number, side: number) => {
      const angle = ((110 + part * 130) * Math.PI) / 180
      const x = width * (1 + (0.78 + side * 0.12) * Math.cos(angle))
      const y = height * (0.5 + (0.43 + side * 0.04) * Math.sin(angle))
      const turn = 200 + part * 130 + side * 34
      return `<ellipse rx="${height * 0.085}" ry="${height * 0.034}" transform="translate(${x} ${y}) rotate(${turn})"/>`
    }
    const parts = [0, 0.17, 0.34, 0.51, 0.68, 0.85]
    return `<g fill="${color}">${parts.map((part) => leaf(part, 1) + leaf(part + 0.05, -1)).join('')}</g>`
  }
