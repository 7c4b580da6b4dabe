/*
 * Draws the headers and backgrounds of the plan pages by laying translucent white rings, clouds
 * and emoji over a blue sky or over nothing. Helpers take the middle of a thing and work out its
 * box, which lets a header line up its rings and figures by sharing one centre. The exported list
 * composes these parts, with the ground first and the figures last.
 */
import {
  at,
  cloud,
  type Drawing,
  disc,
  emoji,
  fill,
  icon,
  inset,
  linear,
  over,
  type Picture,
  picture,
  raised,
} from '../kit'

// Headers and grounds of the plans. White titles, gold headings and white cards stand on them.

/** The background colour of the plan pages. The pictures fade into it. */
const GROUND = '#3665EE'

/**
 * The opacity is written into the colour, so 0.1 starts the fade at '#FFFFFF/0.1'.
 */
const ring = (x: number, y: number, radius: number, opacity = 0.07): Drawing =>
  at(x - radius, y - radius, 2 * radius, 2 * radius, disc(linear([`#FFFFFF/${opacity}`, '#FFFFFF/0'], 90)))

/** Rings of light behind the things in the middle of a header, with clouds at their sides. */
const stage = (y: number): Drawing =>
  over(
    ring(187, y, 190, 0.1),
    ring(187, y, 135, 0.12),
    ring(187, y, 85, 0.16),
    at(32, y - 60, 57, 30, cloud('#FFFFFF47')),
    at(300, y - 20, 57, 30, cloud('#FFFFFF33')),
  )

const thing = (name: string, x: number, y: number, size: number) =>
  at(x - size / 2, y - size / 2, size, size, raised(emoji(name), '#1B2F7A', 0.25, 3))

const portrait = (name: string, x: number, y: number) =>
  at(
    x - 27,
    y - 27,
    54,
    54,
    raised(over(disc(linear(['#FFFFFF', '#C9DBFF'], 90)), inset(8, emoji(name))), '#1B2F7A', 0.25, 3),
  )

/**
 * The box is centred on 187, 170, the same point as stage(170) in both headers that use it. Moving
 * one means moving the other.
 */
const family = at(
  107,
  90,
  160,
  160,
  over(
    raised(icon('shield', linear(['#FFFFFF', '#BCD3FF'], 90), 'fill'), '#1B2F7A', 0.3, 5),
    at(35, 38, 42, 42, emoji('man-light')),
    at(83, 38, 42, 42, emoji('woman-light')),
    at(62, 82, 36, 36, emoji('girl-light')),
  ),
)

/**
 * Ends fully transparent, so whatever lies behind the picture shows at its foot.
 */
const fadingSky = fill(linear(['#59AFDB/0.85', '#4C8BE4/0.6', '#3D78EA/0'], 90))
/**
 * Stays opaque to the end. Repeating GROUND holds the lower part at one flat colour.
 */
const sky = fill(linear(['#59AFDB', '#4888E6', GROUND, GROUND], 90))

/**
 * Paints its own opaque ground, unlike the entries below that consist of rings alone and let the
 * page show through.
 */
const patch = (...rings: [x: number, y: number, radius: number][]): Drawing =>
  over(fill(GROUND), ...rings.map(([x, y, radius]) => ring(x, y, radius, 0.09)))

export const pictures: Picture[] = [
  picture(
    'icVqSecurityBanner',
    375,
    352.5,
    over(fadingSky, stage(170), family, thing('umbrella', 76, 190, 50), thing('house', 304, 200, 50)),
  ),
  picture(
    'icVqAnalysisBanner',
    375,
    352.5,
    over(
      fadingSky,
      stage(170),
      family,
      thing('clipboard', 74, 190, 50),
      thing('magnifying-glass-tilted-left', 304, 200, 50),
    ),
  ),
  picture(
    'icVqPensonBanner',
    375,
    552,
    over(
      sky,
      stage(168),
      thing('beach-with-umbrella', 187, 160, 128),
      portrait('old-man-light', 84, 186),
      portrait('old-woman-light', 291, 186),
    ),
  ),
  picture(
    'icVqBgEdu1',
    375,
    552,
    over(
      sky,
      stage(168),
      thing('school', 187, 158, 128),
      thing('graduation-cap', 84, 188, 54),
      thing('books', 290, 196, 50),
    ),
  ),
  picture('icVqBgEdu2', 375, 420, patch([40, 120, 130], [350, 300, 110])),
  picture('icVqBgEdu3', 375, 420, patch([340, 130, 150], [60, 330, 80])),
  picture('icVqBgEdu4', 375, 420, patch([30, 190, 110], [300, 260, 150])),
  picture('icVqPensionBg2', 375, 420, over(ring(40, 150, 140), ring(340, 300, 110))),
  picture('icVqSecurityBgOne', 375, 392, over(ring(30, 170, 160), ring(350, 290, 100))),
  picture('icVqSecurityBgTwo', 375, 278.5, over(ring(340, 140, 130), ring(40, 200, 70))),
  picture('icVqSecurityBgThree', 375, 218, over(ring(50, 110, 100), ring(330, 130, 80))),
  picture(
    'icVqSecurityBgFour',
    214,
    163,
    over(
      ring(150, 90, 88),
      at(104, 46, 90, 90, icon('shield-check', linear(['#FFFFFF/0.22', '#FFFFFF/0.04'], 90), 'fill')),
    ),
  ),
]
