/*
 * Composes avatars, medals, result scenes and decorative pictures out of emoji, icons and
 * hand-drawn paths. Helpers such as `outcome`, `question` and `award` fix the layout of a family
 * and take only the thing, the symbol and the colours that differ. Each drawing is a function of a
 * box that returns SVG markup, and most of them use coordinates for one particular size. That size
 * is given where the picture is listed, so the two must agree.
 */
import {
  appIcon,
  appMark,
  at,
  cloud,
  type Drawing,
  disc,
  emoji,
  fill,
  icon,
  inset,
  letters,
  linear,
  medal,
  over,
  type Picture,
  paint,
  path,
  picture,
  raised,
  rotated,
  stroke,
} from '../kit'

// People, medals, and small scenes for results such as success and failure

const mood = { good: '#2FA37C', bad: '#E94543', waiting: '#FFB842', gold: '#C69B3A' }

/** A thing on a soft ground, with a badge for the result. For a picture 140 wide and 120 high. */
const outcome = (thing: string, symbol: string, color: string): Drawing =>
  over(
    at(16, 6, 108, 108, disc(linear(['#F6EBD2', '#FCF8EE'], 90))),
    at(8, 26, 10, 10, disc('#F1DFB6')),
    at(122, 18, 14, 14, disc('#F6EBD2')),
    at(126, 84, 7, 7, disc('#E4D397')),
    at(36, 24, 68, 68, raised(emoji(thing), '#8A6A1F', 0.2, 3)),
    at(82, 70, 34, 34, over(disc(paint.white), inset(2.5, disc(color)), inset(8, icon(symbol, paint.white, 'bold')))),
  )

/** The same for a dialog, 80 by 80. */
const question = (symbol: string): Drawing =>
  over(
    disc(linear(['#F6EBD2', '#FCF8EE'], 90)),
    at(15, 13, 50, 50, emoji('clipboard')),
    at(
      48,
      46,
      28,
      28,
      over(disc(paint.white), inset(2, disc(paint.gold)), inset(7, icon(symbol, paint.white, 'bold'))),
    ),
  )

/**
 * The disc fills the box, and the caller insets its own drawing: 14 on each side of 64 leaves 36
 * for the user icon.
 */
const avatar = (draw: Drawing): Drawing => over(disc(linear(['#F8F0DE', '#EFDFB9'], 90)), draw)

/**
 * The brim follows the curve of the cone's lower edge and comes after the stripes, so it hides
 * their ends. The pompom's centre, 30 and 8, is the tip of the cone.
 */
const partyHat = over(
  path('M30 8L52 50Q30 60 8 50Z', linear(['#F2694C', '#D0392E'], 90)),
  path('M25.3 17L39.5 26L43.5 33.8L20.5 26ZM17.6 31.6L48.3 43L52 50Q50 51 47.6 51.8L13.5 39.5Z', '#FFD98A'),
  stroke('M8 50Q30 60 52 50', '#FFF3D6', 5),
  at(22, 0, 16, 16, disc('#FFD98A')),
)

/**
 * Twelve rays, alternately long and short, around the centre `x`, `y`. Each is a line with a loose
 * dot beyond its end.
 */
const burst = (x: number, y: number, radius: number, color: string): Drawing =>
  over(
    ...Array.from({ length: 12 }, (_, ray) => {
      // Steps of 30 degrees. As y grows downwards in SVG, ray 3 has cosine 0 and sine 1 and points
      // down.
      const [cos, sin] = [Math.cos((ray * Math.PI) / 6), Math.sin((ray * Math.PI) / 6)]
      // Odd rays are shorter: for a radius of 24 they reach 17.28.
      const reach = ray % 2 ? radius * 0.72 : radius
      // Lines start at 0.3 of the full radius, which keeps the middle open, and stop at 0.8 of
      // their own reach. With a radius of 24 a long ray runs from 7.2 to 19.2 and its dot is
      // centred at 24. Subtracting 1.4, half the dot's size, centres it.
      return over(
        stroke(
          `M${x + cos * radius * 0.3} ${y + sin * radius * 0.3}L${x + cos * reach * 0.8} ${y + sin * reach * 0.8}`,
          color,
          1.6,
        ),
        at(x + cos * reach - 1.4, y + sin * reach - 1.4, 2.8, 2.8, disc(color)),
      )
    }),
  )

/** Shown above a box that is 268 wide and ends at the picture's right edge, so the drawing is a little to the right. */
const serverDown = over(
  at(36, 108, 220, 20, (width) => `<ellipse cx="${width / 2}" cy="10" rx="${width / 2}" ry="9" fill="#ECECF1"/>`),
  at(34, 12, 60, 40, cloud('#E3E6F0')),
  at(210, 4, 46, 36, cloud('#E9ECF5')),
  at(104, 30, 86, 86, emoji('robot')),
  at(48, 66, 50, 50, emoji('construction')),
  at(200, 70, 46, 46, rotated(-20, emoji('wrench'))),
  at(184, 22, 24, 24, icon('lightning', mood.waiting, 'fill')),
)

/** A badge over the upper edge of a dark sheet, 106 by 93; its disc melts into the sheet's colour. */
const award = (draw: Drawing, leaves: string, glow: string): Drawing =>
  over(
    at(8, 5, 90, 88, inset(2, disc(linear([glow, '#313238'], 90)))),
    stroke('M20 20C6 40 12 68 34 82M86 20C100 40 94 68 72 82', leaves, 2),
    ...[0, 1, 2, 3, 4].flatMap((leaf) => {
      // Foot and angle of one leaf on the left stem, from top to bottom. The list of indexes must
      // match the rows, because an index without a row would fail at the destructuring.
      const [x, y, tilt] = [
        [17, 24, 60],
        [11, 38, 85],
        [12, 52, 110],
        [18, 66, 135],
        [29, 77, 155],
      ][leaf]!
      // The foot is at the origin and the leaf lies along the x axis, so a rotation turns it about
      // its foot.
      const blade = path('M0 0C4-6 11-6 15 0C11 5 4 5 0 0Z', leaves)
      // SVG applies these from right to left: tilt, mirror, then move. For side -1 the first foot
      // moves from x 17 to 106 - 17 = 89, and the leaf leans the other way. The 106 is the width
      // of the picture, so another width breaks the symmetry.
      const turned = (side: number) => () =>
        `<g transform="translate(${side < 0 ? 106 - x! : x} ${y}) scale(${side} 1) rotate(${-tilt!})">${blade(0, 0)}</g>`
      // `flatMap` joins the pairs, so five rows give ten leaves.
      return [turned(1), turned(-1)]
    }),
    at(23, 12, 60, 60, draw),
  )

/**
 * The shield follows the clipboard because it covers its lower right corner. It ends at x 70, just
 * inside the width of 70.5.
 */
const healthCheck = over(
  at(6, 10, 58, 58, rotated(-8, emoji('clipboard'))),
  at(
    34,
    40,
    36,
    36,
    raised(
      over(icon('shield', linear(['#8FB4F0', '#5B79E1'], 60), 'fill'), inset(10, icon('check', paint.white, 'bold'))),
      '#313345',
      0.2,
      2,
    ),
  ),
)

/**
 * The sea comes last and hides the boat's lowest part, from y 120 to 156. Its surface is eight
 * arcs of 22.5, from x 10 to 190; `t` mirrors the previous control point, so crests and troughs
 * alternate.
 */
const sailing = over(
  at(18, 8, 164, 164, disc(linear(['#FFFFFF/0.22', '#FFFFFF/0.02'], 90))),
  at(132, 22, 34, 34, disc(linear(['#FFE9A8', '#F7C65B'], 60))),
  at(8, 54, 46, 25, cloud('#FFFFFF99')),
  at(34, 24, 132, 132, raised(emoji('sailboat'), '#1B2F7A', 0.3, 5)),
  path(
    'M10 120q11-7 22.5 0t22.5 0 22.5 0 22.5 0 22.5 0 22.5 0 22.5 0 22.5 0C186 156 150 174 100 174S14 156 10 120Z',
    linear(['#7CC6F2', '#4F74E6'], 90),
  ),
)

/**
 * Positions come from the box, so the button stays centred at other sizes. For 270 by 170 it
 * starts at 111, 49 and the text at y 105. The dashed border is set in by 1 because half of its
 * 1.5 stroke lies outside the rectangle and would otherwise be cut off.
 */
const addPhoto: Drawing = (width, height) =>
  over(
    fill('#FAFAFC', 12),
    () => `<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="11" fill="none" stroke="${paint.disabled}"
      stroke-width="1.5" stroke-dasharray="6 5"/>`,
    at(
      width / 2 - 24,
      height / 2 - 36,
      48,
      48,
      over(disc(paint.gold), inset(12, icon('camera-plus', paint.white, 'fill'))),
    ),
    at(0, height / 2 + 20, width, 20, letters('点击拍照或上传', { size: 14, color: paint.contentLight, weight: 400 })),
  )(width, height)

const square = (key: string, size: number, draw: Drawing) => picture(key, size, size, draw)
/**
 * The fixed size is the one for which `outcome` places its parts.
 */
const scene = (key: string, draw: Drawing) => picture(key, 140, 120, draw)

/**
 * The banner's mark is inset by 140 at the sides and 50 above and below, which leaves a square of
 * 80 in 360 by 180.
 */
export const pictures: Picture[] = [
  square('icAboutLogo', 84, appIcon),
  square('icPlanner', 44, appMark('#D5D7E0')),
  picture('icPlaceholderBanner', 360, 180, over(fill('#F0F1F5'), inset(140, appMark('#DADCE5'), 50))),

  square('icAvatar', 64, avatar(inset(14, icon('user', paint.gold, 'fill')))),
  square('icDogAvatar', 96, avatar(inset(17, emoji('dog-face')))),
  square('icMedal1', 28, emoji('1st-place-medal')),
  square('icMedal2', 28, emoji('2nd-place-medal')),
  square('icMedal3', 28, emoji('3rd-place-medal')),
  picture('icManagerDiamond', 47, 63, medal('Diamond', 'users-three')),
  square('icGoldCoin', 24, emoji('coin')),

  scene('icOnlineSignSuccess', outcome('memo', 'check', mood.good)),
  scene('icOnlineSignFailure', outcome('memo', 'x', mood.bad)),
  scene('icPerviewProcess', outcome('page-facing-up', 'dots-three', mood.waiting)),
  scene('icPerviewFail', outcome('page-facing-up', 'x', mood.bad)),
  scene('icCancelAccountResult', outcome('hourglass-not-done', 'user-minus', mood.gold)),
  square('icSubmitOrder', 80, question('paper-plane-tilt')),
  square('icConfirmOrder', 80, question('check')),

  picture('icWarningTrophy', 106, 93, award(emoji('trophy'), '#E4C777', '#8F7E55')),
  picture('icWarningSigh', 106, 93, award(emoji('disappointed-face'), '#9A9CAB', '#6B6D7B')),
  picture('icServerDown', 280, 134.75, serverDown),
  picture('icDiagnoseInsurance', 70.5, 80, healthCheck),
  picture('icFreedom', 200.5, 177.5, sailing),
  picture('icPhotoAdd', 270, 170, addPhoto),
  picture('icBirthdayHat', 60, 58, partyHat),
  picture(
    'icFirewokrs',
    110,
    68,
    over(burst(72, 28, 24, '#D9A441'), burst(30, 44, 17, '#E98A6D'), burst(98, 54, 11, '#C69B3A')),
  ),
]
