/*
 * Draws a badge and a banner for each star grade from one table of names and colours, and adds the
 * pictures of the privileges and the honor roll. A grade's position in the table is its number of
 * stars, which also goes into the picture keys and decides how many stars are lit. Laurels,
 * hexagon and tab panels are placed by hand for one size, and right-hand laurels are the left ones
 * mirrored.
 */
import {
  at,
  type Drawing,
  emoji,
  faded,
  fill,
  hexagon,
  icon,
  inset,
  letters,
  linear,
  mirrored,
  over,
  paint,
  path,
  picture,
  raised,
  stroke,
} from '../kit'
import { circle, clipped, glow, laurel, ring } from '../scenery'

// The star grades of wealth advisors, their privileges and the honor roll

const grades = [
  { name: '财富顾问', dark: '#7C86A0', light: '#B4BCCF', ink: '#FFFFFF' },
  { name: '一星财富顾问', dark: '#A8734A', light: '#DDB08A', ink: '#FFFFFF' },
  { name: '二星财富顾问', dark: '#5B7FB8', light: '#A3BEE6', ink: '#FFFFFF' },
  { name: '三星财富顾问', dark: '#B98A2B', light: '#E9CB7D', ink: '#FFFFFF' },
  { name: '四星财富顾问', dark: '#6A55C4', light: '#A998EE', ink: '#FFFFFF' },
  { name: '五星财富顾问', dark: '#25273A', light: '#5C5F7C', ink: '#F4D7AB' },
]
/**
 * Derived from the table, so a field added to every row is known to both drawings at once.
 */
type Grade = (typeof grades)[number]

/**
 * The length of the name picks the icon: the plain grade has four characters and gets the user,
 * while names with a star count have six and get the star. Six characters of 11.5 take 69 of the
 * 70 units for text, so a longer name would not fit. White ink gets a cream icon; other ink
 * colours the icon too.
 */
const gradeBadge = ({ name, dark, light, ink }: Grade): Drawing =>
  over(
    fill(linear([dark, light], 0), 9.5),
    at(4, 3.5, 12, 12, icon(name.length > 4 ? 'star' : 'user', ink === '#FFFFFF' ? '#FFF1C2' : ink, 'fill')),
    at(19, 0, 70, 19, letters(name, { size: 11.5, color: ink, weight: 600, align: 'start' })),
  )

/**
 * With `stars` at 2, positions 0 and 1 are lit and the other three stay faint; at 0 none is lit
 * and the hexagon holds the user icon. Circle, ring, hexagon and icon all share the centre 238,
 * 88, with a laurel on either side, so the emblem has to be moved as a whole.
 */
const gradeBanner = ({ name, dark, light, ink }: Grade, stars: number): Drawing =>
  clipped(
    12,
    over(
      fill(linear([light, dark], 35)),
      circle(238, 88, 96, '#FFFFFF1F'),
      ring(238, 88, 122, '#FFFFFF2E'),
      at(22, 50, 200, 34, letters(name, { size: 22, color: ink, align: 'start' })),
      ...[0, 1, 2, 3, 4].map((star) =>
        at(22 + star * 24, 98, 20, 20, icon('star', star < stars ? '#FFE08A' : '#FFFFFF4D', 'fill')),
      ),
      at(172, 48, 30, 80, laurel('#FFE9B0')),
      at(274, 48, 30, 80, mirrored(laurel('#FFE9B0'))),
      at(
        206,
        52,
        64,
        72,
        raised(
          over(hexagon(linear(['#FFF4D2', '#E6B65C'], 60)), inset(6, hexagon(linear([light, dark], 60)))),
          dark,
          0.5,
          4,
        ),
      ),
      at(222, 72, 32, 32, icon(stars ? 'star' : 'user', '#FFE9B0', 'fill')),
    ),
  )

/**
 * The panel is 81 high in a picture of 87. The lowest 6 units stay empty so that the selected tab
 * can show its pointer there, and both tabs keep the same size.
 */
const tabPicture = (colors: string[], line: string): Drawing =>
  over(
    at(0, 0, 148, 81, over(fill(linear(colors, 60), 4), at(0, 0, 148, 3, fill(line, [4, 4, 0, 0])))),
    at(6, 20, 24, 46, faded(0.45, laurel(line))),
    at(118, 20, 24, 46, faded(0.45, mirrored(laurel(line)))),
  )

/**
 * A cone of light that widens and fades downwards, with `tilt` in degrees. The box starts 30 above
 * the picture, so the narrow end stays out of sight. `map` also passes an index, which is ignored
 * here; a second parameter would receive it.
 */
const beam = (tilt: number): Drawing =>
  at(157, -30, 60, 260, () => {
    // The drawing is called right away because its markup is needed as text for the group below.
    // The path has fixed coordinates, so zeros will do for the size.
    const light = path('M28 0H32L54 250H6Z', linear(['#F4D7AB/0.34', '#F4D7AB/0'], 90))(0, 0)
    // The pivot is the middle of the narrow end, at 157 + 30 = 187 in the picture, so all beams
    // fan out from one point near its centre line.
    return `<g transform="rotate(${tilt} 30 0)">${light}</g>`
  })

/**
 * The index from `flatMap` serves as the star count: the row at index 3 gives `icCfgwLevelVip3`
 * and `icCfgwLevelVip3Bg`. Reordering the rows would therefore put other names and colours under
 * existing keys. Each dot of the honor roll needs x, y and radius, since `!` silences the check
 * for a missing number.
 */
export const pictures = [
  ...grades.flatMap((grade, stars) => [
    picture(`icCfgwLevelVip${stars}`, stars ? 94 : 71, 19, gradeBadge(grade)),
    picture(`icCfgwLevelVip${stars}Bg`, 310, 175, gradeBanner(grade, stars)),
  ]),

  // On the dark panel of the home tab
  picture('icCfgwAdd', 9, 9, stroke('M4.5 1V8M1 4.5H8', '#9395A8', 1.3)),
  picture('icCfgwArrowRight', 14, 14, icon('caret-right', paint.white)),
  picture('icCfgwDownArrow', 11, 8, stroke('M1.2 2L5.5 6L9.8 2', '#9395A8', 1.4)),
  picture(
    'icCfgwProgressLightSpot',
    23,
    22,
    over(glow(11.5, 11, 11, '#F4D7AB', 0.95), circle(11.5, 11, 3.2, paint.white)),
  ),

  picture('icCfgwFundGet', 13, 16, () => icon('medal', paint.primary, 'fill')(13, 16)),
  picture('icCfgwTitleLine', 50, 1, fill(linear([`${paint.brand}/0`, paint.brand]))),
  picture(
    'icCfgwSubscript',
    35,
    16,
    path('M6.5 0H28.5A6.5 6.5 0 0 1 28.5 13H9L3.5 16L4 12.4A6.5 6.5 0 0 1 6.5 0Z', linear(['#F08A5D', '#D0392E'])),
  ),
  picture(
    'icCfgwPrivilegeModalBg',
    284,
    208,
    clipped(
      [10, 10, 0, 0],
      over(
        fill(linear(['#F8E6BA', '#FDF6E4', '#FFFFFF'], 90)),
        circle(244, 10, 80, '#FFFFFF73'),
        circle(30, 60, 60, '#FFFFFF59'),
      ),
    ),
  ),
  picture(
    'icCfgwMyRights',
    244,
    138,
    clipped(
      10,
      over(
        fill(linear(['#FDF3DA', '#F3DDA6'], 35)),
        circle(122, 74, 62, '#FFFFFF8C'),
        at(78, 26, 88, 88, raised(emoji('wrapped-gift'), '#7A5312', 0.25, 3)),
        at(20, 54, 52, 52, emoji('stethoscope')),
        at(176, 52, 50, 50, emoji('beating-heart')),
        at(160, 10, 24, 24, emoji('sparkles')),
      ),
    ),
  ),

  picture(
    'icHonorRollTopBg',
    375,
    220,
    over(
      fill(linear(['#2B2A33', '#15141B', '#000000'], 90)),
      ...[-52, -27, 0, 27, 52].map(beam),
      glow(188, 110, 150, '#E4B65C', 0.28),
      ...[
        [40, 60, 2],
        [86, 150, 1.5],
        [300, 48, 2.2],
        [336, 140, 1.6],
        [250, 176, 1.4],
        [128, 36, 1.4],
      ].map(([x, y, size]) => circle(x!, y!, size!, '#F4D7ABB3')),
    ),
  ),
  picture(
    'icHonorRollLogo',
    309,
    113,
    over(
      at(8, 8, 44, 97, laurel(linear(['#F6E4B4', '#C69B3A'], 90))),
      at(257, 8, 44, 97, mirrored(laurel(linear(['#F6E4B4', '#C69B3A'], 90)))),
      at(
        0,
        12,
        309,
        62,
        letters('荣誉体系', { size: 48, color: linear(['#FFF6DC', '#F0CF85', '#C69B3A'], 90), spacing: 2 }),
      ),
      at(0, 78, 309, 20, letters('每一份努力 都值得看见', { size: 13, color: '#F4D7ABCC', weight: 400, spacing: 1 })),
    ),
  ),
  picture('icHonorRollTabBg', 148, 87, tabPicture(['#E9EDF4', '#C9D2E0'], '#9FAEC6')),
  picture(
    'icHonorRollTabSelectBg',
    148,
    87,
    over(path('M66 80H82L74 87Z', '#EBC877'), tabPicture(['#FFF4D6', '#EBC877'], '#C69B3A')),
  ),
  picture(
    'icHonorRollTabMe',
    42.7,
    16.7,
    over(
      fill(linear(['#F08A5D', '#D0392E']), [4, 8, 8, 0]),
      letters('有我', { size: 11, color: paint.white, weight: 600 }),
    ),
  ),
]
