/*
 * Creates a code of four digits and draws it as a PNG with slanted, shifted digits over wavy
 * lines. `createPictureCode` picks from the keys of `digits`, and `drawPictureCode` looks up the
 * strokes under the same keys, so it can draw only those. It places all strokes once, then colours
 * each pixel by its distance from them. The same code looks different each time, since the placing
 * is random.
 */
import { randomInt } from 'node:crypto'
import { drawPng } from './png'

const width = 306
const height = 84
type Point = [x: number, y: number]

/** Each digit as lines in a box with the width 1 and the height 2. At this size, round shapes can be lines as well. */
const digits: Record<string, Point[][]> = {
  2: [
    [
      [0, 0.4],
      [0.2, 0.05],
      [0.6, 0],
      [0.95, 0.3],
      [0.9, 0.75],
      [0.5, 1.25],
      [0, 2],
      [1, 2],
    ],
  ],
  3: [
    [
      [0, 0.2],
      [0.4, 0],
      [0.9, 0.15],
      [0.9, 0.7],
      [0.45, 0.95],
      [0.95, 1.2],
      [1, 1.65],
      [0.6, 2],
      [0, 1.85],
    ],
  ],
  4: [
    [
      [0.75, 2],
      [0.75, 0],
      [0, 1.4],
      [1, 1.4],
    ],
  ],
  5: [
    [
      [0.95, 0],
      [0.15, 0],
      [0.05, 0.9],
      [0.6, 0.8],
      [1, 1.2],
      [0.95, 1.75],
      [0.5, 2],
      [0, 1.85],
    ],
  ],
  6: [
    [
      [0.85, 0],
      [0.25, 0.7],
      [0, 1.4],
      [0.25, 1.95],
      [0.75, 1.95],
      [1, 1.45],
      [0.75, 1],
      [0.3, 1],
      [0.05, 1.3],
    ],
  ],
  7: [
    [
      [0, 0],
      [1, 0],
      [0.35, 2],
    ],
  ],
  8: [
    [
      [0.5, 0.95],
      [0.1, 0.6],
      [0.2, 0.1],
      [0.8, 0.1],
      [0.9, 0.6],
      [0.5, 0.95],
      [0, 1.4],
      [0.2, 1.95],
      [0.8, 1.95],
      [1, 1.4],
      [0.5, 0.95],
    ],
  ],
  9: [
    [
      [0.95, 0.7],
      [0.7, 1],
      [0.25, 1],
      [0, 0.6],
      [0.25, 0.05],
      [0.75, 0.05],
      [1, 0.6],
      [0.75, 1.3],
      [0.2, 2],
    ],
  ],
}

/**
 * 0 and 1 have no strokes and so never occur, which leaves 8 ** 4 = 4096 codes.
 */
export function createPictureCode(): string {
  const signs = Object.keys(digits)
  return Array.from({ length: 4 }, () => signs[randomInt(signs.length)]).join('')
}

/** A picture of the code that people can read and simple programs can't. */
export function drawPictureCode(code: string): Buffer {
  // From `-by` to `by`, both included, as the upper limit of `randomInt` is exclusive.
  const vary = (by: number) => randomInt(-100, 101) * (by / 100)
  const strokes = [...code].flatMap((digit, index) => {
    // Even the largest digit stays in the picture: top 22 plus twice the size 29 is 80, below the
    // height of 84.
    const [left, top, lean, size] = [48 + index * 58 + vary(5), 16 + vary(6), vary(0.25), 26 + vary(3)]
    // Leaning moves the top and the bottom in opposite directions and leaves the middle, y = 1, in
    // place. A lean of 0.25 at size 26 shifts the top by 6.5.
    const place = ([x, y]: Point): Point => [left + x * size * 0.95 + (1 - y) * lean * size, top + y * size]
    return digits[digit]!.map((line) => ({ line: line.map(place), thickness: 3.6, colour: [49, 51, 69] as const }))
  })
  // Four points from edge to edge, at heights from 6 to 78. These lines are thinner than the
  // digits.
  const noise = Array.from({ length: 3 }, () => ({
    line: [0, 1, 2, 3].map((step): Point => [(step * width) / 3, height / 2 + vary(36)]),
    thickness: 1.3,
    colour: [198, 155, 58] as const,
  }))

  return drawPng(width, height, (x, y) => {
    let colour: readonly number[] = [246, 246, 249]
    // Noise comes first, so the digits are painted over it and stay readable.
    for (const stroke of [...noise, ...strokes]) {
      // `thickness` is half the width of a stroke. At 3.6 the colour is full up to a distance of
      // 3.1 and fades to nothing at 4.1, which smooths the edge.
      const cover = Math.min(1, Math.max(0, stroke.thickness + 0.5 - distance([x, y], stroke.line)))
      if (cover) colour = colour.map((part, index) => part + (stroke.colour[index]! - part) * cover)
    }
    return colour
  })
}

function distance([x, y]: Point, line: Point[]): number {
  let nearest = Number.POSITIVE_INFINITY
  // Starts at 1 because each step joins a point to the one before it.
  for (let index = 1; index < line.length; index++) {
    const [fromX, fromY] = line[index - 1]!
    const [toX, toY] = line[index]!
    const [dx, dy] = [toX - fromX, toY - fromY]
    // How far along the segment the nearest point lies, limited to its ends. From (0, 0) to (10,
    // 0), the point (13, 4) gives 1.3, cut to 1, and so a distance of 5. `|| 1` avoids dividing by
    // zero if both ends coincide.
    const along = Math.min(1, Math.max(0, ((x - fromX) * dx + (y - fromY) * dy) / (dx * dx + dy * dy || 1)))
    nearest = Math.min(nearest, Math.hypot(x - fromX - dx * along, y - fromY - dy * along))
  }
  return nearest
}
