/*
 * Paints a portrait for a name by laying simple shapes over each other and keeps the result in
 * memory. `portraitOf` looks in the map first and calls `draw` only for a new name. `draw` seeds
 * its choices with the name, then `drawPng` asks for the colour of each pixel, which is the
 * average of several samples.
 */
import { drawPng } from './png'
import { dice } from './random'

const SIZE = 156
const grounds = ['#F1E4C3', '#DCE6FF', '#DDF1E9', '#E9E2FB', '#FBE3DC']
const suits = ['#313345', '#3F5B8C', '#50536B', '#2F6B58']
const hairs = ['#2B2424', '#3A2C26', '#1F2230']
/**
 * This runs while the module loads, which works because `rgb` is a hoisted function declaration.
 * As a `const` arrow function further down it would throw here.
 */
const skin = rgb('#F3C9A5')
const shirt = rgb('#FFFFFF')

/**
 * `holds` takes fractions of the picture's side, not pixels, so the shapes don't depend on `SIZE`.
 */
type Shape = { colour: number[]; holds: (x: number, y: number) => boolean }

const drawn = new Map<string, string>()

/** A portrait in plain shapes, as a PNG in Base64. The same name always gets the same one. */
export function portraitOf(name: string): string {
  const portrait = drawn.get(name) ?? draw(name)
  drawn.set(name, portrait)
  return portrait
}

function draw(name: string): string {
  const chance = dice(`portrait ${name}`)
  const [ground, suit, hair] = [grounds, suits, hairs].map((colours) => rgb(chance.pick(colours)))
  const hasLongHair = chance.happens(0.45)
  // Order matters, as later shapes cover earlier ones. Long hair lies behind suit and neck, and
  // the face covers the short hair except for a fringe, which its curved upper limit leaves free.
  // The mouth is the part of an ellipse below 0.548.
  const shapes: Shape[] = [
    { colour: hair!, holds: (x, y) => hasLongHair && inEllipse(x, y, 0.5, 0.47, 0.235, 0.29) && y < 0.74 },
    { colour: suit!, holds: (x, y) => inEllipse(x, y, 0.5, 1.02, 0.38, 0.3) },
    { colour: shirt, holds: (x, y) => y > 0.72 && Math.abs(x - 0.5) < (0.96 - y) * 0.42 },
    { colour: skin, holds: (x, y) => Math.abs(x - 0.5) < 0.07 && y > 0.55 && y < 0.76 },
    { colour: hair!, holds: (x, y) => inEllipse(x, y, 0.5, 0.39, 0.2, 0.21) },
    { colour: skin, holds: (x, y) => inEllipse(x, y, 0.5, 0.45, 0.165, 0.2) && y > 0.345 + (x - 0.42) ** 2 },
    { colour: hair!, holds: (x, y) => [0.435, 0.565].some((eye) => inEllipse(x, y, eye, 0.46, 0.014, 0.018)) },
    { colour: rgb('#C4665A'), holds: (x, y) => inEllipse(x, y, 0.5, 0.545, 0.05, 0.03) && y > 0.548 },
  ]
  // The last matching shape is the topmost one; where none matches, the ground shows.
  const colourAt = (x: number, y: number) =>
    shapes.findLast(({ holds }) => holds(x / SIZE, y / SIZE))?.colour ?? ground!
  const pointAt = (x: number, y: number) =>
    blend(fineSteps.flatMap((dx) => fineSteps.map((dy) => colourAt(x + dx, y + dy))))
  return drawPng(SIZE, SIZE, pointAt).toString('base64')
}

/** Each pixel is calculated at nine places, so that edges are smooth. */
const fineSteps = [0.17, 0.5, 0.83]
/**
 * Averages red, green and blue separately. With six samples of 255 and three of 49, a part becomes
 * 1677 / 9, about 186.3; it isn't rounded here.
 */
const blend = (colours: number[][]) =>
  [0, 1, 2].map((part) => colours.reduce((sum, colour) => sum + colour[part]!, 0) / colours.length)
const inEllipse = (x: number, y: number, cx: number, cy: number, rx: number, ry: number) =>
  ((x - cx) / rx) ** 2 + ((y - cy) / ry) ** 2 < 1

/**
 * Skips the "#" and reads pairs: "#F3C9A5" gives 243, 201, 165.
 */
function rgb(hex: string): number[] {
  return [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16))
}
