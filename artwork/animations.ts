import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { gradients } from '../src/res/gradients'
import { fileOf } from './keys'
import { type Drawing, emoji, hexagon, icon } from './kit'
import { box, drawn, ellipse, filled, group, type Layer, lottie, outline, over, type Point, part } from './lottie'

// Draws the app's animations into `src/res/lotties` and `src/res/pags`.

const [sky, mid, violet] = gradients.miravoBlue
const WHITE = '#FFFFFF'

/** The gradient of the planning feature, from the left upper to the right lower corner of a box. */
const planning = (width: number, height: number) => {
  const [from, to]: Point[] = [
    [0, 0],
    [width, height],
  ]
  return { colors: [sky, mid, violet], from: from!, to: to! }
}

/** The paths of a drawing, each with its colour. */
const traced = (draw: Drawing, width: number, height = width) =>
  [...draw(width, height).matchAll(/<path[^>]*>/g)].map(([tag]) => ({
    lines: outline(/ d="([^"]+)"/.exec(tag)![1]!),
    color: / fill="(#\w+)"/.exec(tag)?.[1] ?? WHITE,
  }))

/** An icon in the middle of its layer, or that far below the middle. */
const symbol = (name: string, color: string, size: number, below = 0) =>
  group([...traced(icon(name, color, 'fill'), 256).flatMap(({ lines }) => lines), filled(color)], {
    anchor: [128, 128],
    place: [0, below],
    scale: size / 2.56,
  })

/** The outline of a hexagon. The next paint in its group colours it. */
const hexagonLines = (width: number, height: number) => traced(hexagon(WHITE), width, height)[0]!.lines

const hexagonCell = (width: number, height: number, paint: ReturnType<typeof filled>, below = 0) =>
  group([...hexagonLines(width, height), paint], { anchor: [width / 2, height / 2], place: [0, below] })

/** Light that runs around a hexagon once in four seconds. */
const runningLight = (place: Point, width: number, height: number, start = 0, direction = 1): Layer[] =>
  [
    { stroke: 6, opacity: 28, length: 20 },
    { stroke: 2.2, opacity: 95, length: 14 },
  ].map(({ stroke, opacity, length }) => {
    // The offset is in degrees and the length in percent. Half a percent is 1.8 degrees, so both lights have the same
    // centre.
    const from = start - length * 1.8
    const turning = over({ 0: from, 4: from + 360 * direction }, 'even')
    const light = group([...hexagonLines(width, height), part(0, length, turning), drawn(WHITE, stroke, opacity)])
    return { shapes: [light], anchor: [width / 2, height / 2], place }
  })

const twinkle = (x: number, y: number, size: number, from: number): Layer => ({
  shapes: [group([...outline('M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z'), filled(WHITE)])],
  place: [x, y],
  scale: size,
  opacity: over({ [from]: 0, [from + 0.5]: 90, [from + 1]: 0 }),
})

// Over the honeycomb buttons. Of their 150 by 164 units the picture beneath takes the middle 107 by 117.

const honeycomb = (lights: number, direction: 1 | -1) => {
  const starts = lights === 1 ? [0] : [0, 180]
  return lottie(150, 164, 4, [
    ...starts.flatMap((start) => runningLight([75, 82], 95, 105, start, direction)),
    twinkle(48, 52, 45, 0.4),
    twinkle(106, 60, 32, 1.6),
    twinkle(100, 122, 40, 2.7),
  ])
}

// While a plan is being generated

const checklistTick = lottie(24, 24, 0.7, [
  { shapes: [group([ellipse(12, 12, 19), drawn('#C5D3F2', 1.6)])] },
  {
    shapes: [group([ellipse(0, 0, 22), filled({ colors: [sky, violet], from: [-10, -10], to: [10, 10] })])],
    place: [12, 12],
    scale: over({ 0: 0, 0.3: 108, 0.45: 100 }),
  },
  {
    shapes: [
      group([...outline('M7.4 12.5L10.7 15.7L16.8 8.9'), part(0, over({ 0.25: 0, 0.6: 100 })), drawn(WHITE, 2)]),
    ],
    opacity: over({ 0.2: 0, 0.27: 100 }),
  },
])

/** A wave that rises over the lower part of the screen and drifts there. */
const wave = (top: number, height: number, color: string, opacity: number, from: number, drift: Point): Layer => {
  const crests = `q94-${height} 187.5 0t187.5 0`.repeat(3)
  const drifting = over({ 0: [drift[0], 0], 4.2: [drift[1], 0] })
  return {
    shapes: [group([...outline(`M-375 ${top}${crests}V700H-375Z`), filled(color, opacity)], { place: drifting })],
    place: over({ [from]: [0, 330], [from + 0.55]: [0, 0] }),
  }
}

const generatingMask = lottie(375, 667, 4.2, [
  wave(420, 42, '#8FB4F8', 45, 0, [0, 360]),
  wave(435, 36, '#C9DAFF', 70, 0.06, [360, 0]),
  wave(450, 28, WHITE, 100, 0.12, [0, 360]),
])

// The share button of a friend's plans

const pulse = (from: number): Layer => ({
  shapes: [group([ellipse(0, 0, 60), filled('#9CC3FF')])],
  place: [50, 50],
  scale: over({ [from]: 100, [from + 1.5]: 158 }),
  opacity: over({ [from]: 0, [from + 0.1]: 55, [from + 1.5]: 0 }),
})

const shareButton = lottie(100, 100, 2.4, [
  pulse(0),
  pulse(0.8),
  { shapes: [group([ellipse(32, 32, 64), filled(planning(64, 64))])], place: [18, 18] },
  { shapes: [group([ellipse(50, 50, 62), drawn(WHITE, 2, 85)])] },
  {
    shapes: [symbol('share-network', WHITE, 32)],
    place: [49, 50],
    turn: over({ 0: 0, 0.25: -12, 0.55: 10, 0.85: -5, 1.1: 0 }),
  },
])

// The assistant: nods, looks around, and now and then closes its eyes

const signal = (side: 1 | -1, radius: number, from: number): Layer => ({
  shapes: [group([ellipse(0, 0, radius * 2), part(14, 36), drawn(sky, 3)])],
  place: [64 + side * 35, 20],
  scale: [side * 100, 100],
  opacity: over({ [from]: 0, [from + 0.4]: 90, [from + 1]: 0 }),
})

const assistant = () => {
  const robot = traced(emoji('robot'), 32).map(({ lines, color }) => [...lines, filled(color)])
  const eyes = robot.pop()!
  const blinking = over({
    1.3: [100, 100],
    1.4: [100, 8],
    1.5: [100, 100],
    3.1: [100, 100],
    3.2: [100, 8],
    3.3: [100, 100],
  })
  return lottie(128, 90, 4, [
    ...([1, -1] as const).flatMap((side) => [
      signal(side, 8, 0.3),
      signal(side, 15, 0.5),
      signal(side, 8, 2.1),
      signal(side, 15, 2.3),
    ]),
    {
      shapes: [...robot.map((shapes) => group(shapes)), group(eyes, { anchor: [16, 14.5], scale: blinking })],
      anchor: [16, 28],
      place: over({ 0: [64, 82], 1: [64, 79], 2: [64, 82], 3: [64, 79], 4: [64, 82] }),
      scale: 270,
      turn: over({ 0: 0, 1: -4, 3: 4, 4: 0 }),
    },
  ])
}

// The button of the opening banner. The app lays the banner's title over it, in white.

const shineAt = (shift: number) => over({ 0: [shift - 260, 0], 1.5: [shift + 560, 60] })
const shine = { colors: ['#FFFFFF/0', '#FFFFFF/0.5', '#FFFFFF/0'], from: shineAt(0), to: shineAt(200) }

const bannerButton = lottie(538, 142, 3, [
  {
    shapes: [group([box(-255, -59, 510, 118, 59), filled('#E4D397')])],
    place: [269, 71],
    scale: over({ 0: [100, 100], 1.5: [104.5, 116], 3: [100, 100] }),
    opacity: over({ 0: 20, 1.5: 45, 3: 20 }),
  },
  {
    shapes: [
      group([box(14, 12, 510, 118, 59), filled({ colors: ['#A57620', '#C69B3A'], from: [14, 20], to: [524, 120] })]),
      group([box(14, 12, 510, 118, 59), filled(shine)]),
      group([box(18, 16, 502, 110, 55), drawn('#F6E4B4', 2, 70)]),
    ],
  },
])

// The planning entry: a boat, and around it the four plans, on the rings of the entry's background. The first
// animation brings the plans in, the second goes on from where it ends. A screen may hold the first at its start.

const middle: Point = [270, 340]
const plans = [
  { name: 'shield-check', x: -140, y: -128 },
  { name: 'graduation-cap', x: 140, y: -128 },
  { name: 'tree-palm', x: -140, y: 128 },
  { name: 'coins', x: 140, y: 128 },
].map((plan) => {
  const towards = (share: number): Point => [middle[0] + plan.x * share, middle[1] + plan.y * share]
  const shapes = [
    hexagonCell(68, 75, filled(mid, 16), 6),
    hexagonCell(64, 70, filled(WHITE)),
    symbol(plan.name, mid, 32),
  ]
  return { shapes, towards, link: outline(`M${towards(0.35).join(' ')}L${towards(1).join(' ')}`) }
})
const boatCell = [hexagonCell(132, 144, filled(planning(132, 144))), hexagonCell(114, 124, drawn(WHITE, 1.5, 45))]

const arriving = (from: number) => over({ [from]: 0, [from + 0.35]: 108, [from + 0.5]: 100 })

const entering = lottie(540, 812, 1.6, [
  ...plans.map(({ link }) => ({
    shapes: [group([...link, part(0, over({ 0.45: 0, 0.85: 100 })), drawn(violet, 1.5, 35)])],
    opacity: over({ 0.4: 0, 0.5: 100 }),
  })),
  {
    shapes: [...boatCell, symbol('sailboat', WHITE, 76, -2)],
    place: middle,
    scale: over({ 0: 84, 0.35: 105, 0.5: 100 }),
  },
  ...plans.map(({ shapes, towards }, index) => ({
    shapes,
    place: towards(1),
    scale: arriving(0.6 + index * 0.12),
  })),
])

/** Up or down and back, twice in six seconds. */
const swaying = ([x, y]: Point, way: number) =>
  over({ 0: [x, y], 1.5: [x, y + way], 3: [x, y], 4.5: [x, y + way], 6: [x, y] })

const sailing = lottie(540, 812, 6, [
  { shapes: plans.map(({ link }) => group([...link, drawn(violet, 1.5, 35)])) },
  ...plans.map(({ towards }, index) => {
    const from = 0.3 + index * 1.1
    return {
      shapes: [group([ellipse(0, 0, 7), filled(violet)])],
      place: over({ [from]: towards(0.4), [from + 1.3]: towards(0.85) }),
      opacity: over({ [from]: 0, [from + 0.3]: 80, [from + 1]: 80, [from + 1.3]: 0 }),
    }
  }),
  { shapes: boatCell, place: swaying(middle, -6) },
  {
    shapes: [symbol('sailboat', WHITE, 76, -32)],
    place: swaying([270, 370], -6),
    turn: over({ 0: 0, 1.5: -5, 4.5: 5, 6: 0 }),
  },
  ...plans.map(({ shapes, towards }, index) => ({ shapes, place: swaying(towards(1), index % 2 ? 7 : -7) })),
])

// The way into planning, between the tabs

const entrance = lottie(80, 90, 4, [
  { shapes: [group([...hexagonLines(74, 82), filled(planning(74, 82))])], place: [3, 4] },
  ...runningLight([40, 45], 64, 71),
  {
    shapes: [symbol('sailboat', WHITE, 42, -18)],
    place: over({ 0: [40, 62], 1: [40, 60], 2: [40, 62], 3: [40, 60], 4: [40, 62] }),
    turn: over({ 0: 0, 1: -7, 3: 7, 4: 0 }),
  },
])

const folders = {
  lotties: {
    honeycomb1: honeycomb(2, 1),
    honeycomb2: honeycomb(1, 1),
    honeycomb3: honeycomb(1, -1),
    vqGenerateClick: checklistTick,
    vqGenerateMask: generatingMask,
    plandetail: shareButton,
    vqAssistantNoTruning: assistant(),
  },
  pags: { btnSplash: bannerButton, vqEnter: entering, vqLoop: sailing, vqEntrance: entrance },
}

for (const [folder, animations] of Object.entries(folders)) {
  for (const [name, animation] of Object.entries(animations)) {
    const file = fileOf(name).replace('.png', '.json')
    writeFileSync(join(import.meta.dirname, '../src/res', folder, file), JSON.stringify(animation))
  }
}
