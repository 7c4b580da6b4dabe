import {
  at,
  type Drawing,
  emoji,
  fill,
  icon,
  letters,
  linear,
  mirrored,
  over,
  paint,
  path,
  picture,
  raised,
  rotated,
  stroke,
} from '../kit'
import { circle, clipped, glow, hills, ring } from '../scenery'

// The weekly report, which has a beige ground, and the task centre with its points

const brown = linear(['#C69B3A', '#9B6126'], 60)

/** A thing with a smaller one in front of it, for the corner of a tile. */
const pair = (thing: string, detail: string): Drawing =>
  over(at(4, 10, 56, 56, emoji(thing)), at(36, 42, 32, 32, raised(emoji(detail), '#6E4A12', 0.25, 1.5)))

/** A rule that fades out to the left and ends in a diamond. */
const rule = over(
  at(0, 4.5, 44, 1, fill(linear(['#C69B3A/0', '#C69B3A']))),
  at(47, 2.5, 5, 5, rotated(45, fill('#C69B3A'))),
)

/** The left half of a wreath: pairs of leaves along a bent twig, from its foot upwards. */
const laurel: Drawing = () => {
  const leaf = path('M0 0C2-4 7.500-5 11.500-3C9.500 1 4 2.500 0 0Z', brown)(0, 0)
  const leaves = [112, 134, 156, 178, 200, 222].flatMap((angle) => {
    const radians = (angle * Math.PI) / 180
    const foot = `translate(${37 + 24 * Math.cos(radians)} ${29 + 24 * Math.sin(radians)})`
    return [-18, 48].map((turn) => `<g transform="${foot} rotate(${angle + 90 + turn})">${leaf}</g>`)
  })
  return leaves.join('') + stroke('M28 51.300A24 24 0 0 1 21 11', brown, 1)(0, 0)
}

const confetti = (spots: number[][]): Drawing =>
  over(
    ...spots.map(([x, y, turn], index) =>
      at(x!, y!, 7, 4, rotated(turn!, fill(['#E0765A', '#E0A93A', '#59AFDB', '#2FA37C'][index % 4]!, 1.2))),
    ),
  )

const cardHead = clipped(
  [16, 16, 0, 0],
  over(
    fill(linear(['#DDB75B', '#F0DA9F'], 15)),
    circle(310, 10, 90, '#FFFFFF2E'),
    circle(310, 10, 55, '#FFFFFF2E'),
    ...[18, 30, 24, 42, 36, 56].map((height, index) =>
      at(24 + index * 22, 112 - height, 12, height, fill(linear(['#FFFFFF/0.75', '#FFFFFF/0.15'], 90), [3, 3, 0, 0])),
    ),
    stroke('M30 82L52 68L74 74L96 54L118 60L146 36', paint.white, 2),
    at(238, 12, 84, 84, raised(emoji('trophy'), '#6E4A12', 0.3, 3)),
    at(212, 18, 24, 24, emoji('sparkles')),
  ),
)

const thanks = over(
  circle(114, 80, 66, '#FBF1D9'),
  circle(30, 62, 9, '#FBF1D9'),
  circle(203, 44, 12, '#F7E7BF'),
  at(66, 30, 96, 96, raised(emoji('bouquet'), '#8A6A1F', 0.2, 3)),
  at(14, 76, 58, 58, emoji('clapping-hands')),
  at(158, 76, 54, 54, emoji('party-popper')),
  confetti([
    [52, 22, 30],
    [86, 10, -20],
    [134, 8, 50],
    [172, 24, 10],
    [184, 62, 70],
    [38, 48, -40],
    [202, 70, 20],
  ]),
)

// The ground of the task centre. The points are on its left side and a button on its right. The part below 200 is
// covered, or has a message on it.
const taskGround = over(
  fill(linear(['#FFD77A', '#FFE39B', '#FEE8AD', '#FEE8AD'], 90)),
  glow(250, 120, 150, '#FFF8E0', 0.9),
  ring(250, 132, 70, '#FFFFFF80', 1.5),
  ring(250, 132, 108, '#FFFFFF59', 1.5),
  at(0, 150, 375, 222, hills(0.2, 0.1, '#FFF1C9')),
  at(0, 178, 375, 194, hills(0.2, -0.1, '#FEE8AD')),
  at(196, 122, 62, 62, raised(emoji('wrapped-gift'), '#9B6126', 0.25, 3)),
  at(248, 134, 48, 48, raised(emoji('coin'), '#9B6126', 0.25, 3)),
  at(170, 152, 30, 30, emoji('coin')),
)

const newBadge = over(
  fill(linear(['#FF7A4D', '#E9432F'], 20), [6.5, 6.5, 6.5, 0]),
  letters('NEW', { size: 9, color: paint.white, weight: 900, spacing: 0.3 }),
)

/** Points are counted in stars. */
const point = icon('star', linear(['#FFB400', '#FF692D'], 60), 'fill')

export const pictures = [
  picture(
    'icProductRexHomeTitle',
    260,
    84,
    over(
      at(0, 0, 260, 58, letters('产能周报', { size: 50, color: brown, spacing: 3 })),
      at(0, 62, 260, 18, letters('每周七天，步步生长', { size: 13, weight: 400, color: '#9B6126', spacing: 3 })),
    ),
  ),
  picture('icProductRexHomeDateL', 52, 10, rule),
  picture('icProductRexHomeDateR', 52, 10, mirrored(rule)),
  picture('icProductRexCardHead', 351, 112, cardHead),
  picture('icProductRexHeadL', 36, 58, laurel),
  picture('icProductRexHeadR', 36, 58, mirrored(laurel)),
  picture('icProductRexAvatarTop', 32, 32, rotated(24, emoji('crown'))),
  picture('icProductRexThanks', 227, 148, thanks),
  picture('icProductRexMore', 14, 14, icon('caret-right', paint.primary)),

  picture('icProductRexWeek', 70.5, 80, pair('spiral-calendar', 'chart-increasing')),
  picture('icProductRexTask', 70.5, 80, pair('clipboard', 'coin')),
  picture('icProductRexTaskNew', 70.5, 80, pair('bullseye', 'coin')),
  picture('icProductRexTaskNewIcon', 30, 13, newBadge),
  picture('icProductRexTaskTop', 375, 372, taskGround),
  picture('icProductRexStarMax', 23, 22, point),
  picture('icProductRexstarMin', 16, 16, point),
]
