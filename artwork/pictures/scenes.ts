/*
 * Draws the card corners, shelf background, approval scene and plan pages as layered drawings, and
 * exports them with their keys and sizes. Layers are painted in the order they are listed, so
 * grounds come first. Except for `corner`, which works from the width it is given, the scenes use
 * fixed coordinates and fit only the size stated for them in `pictures`.
 */
import { at, type Drawing, disc, emoji, fill, icon, inset, letters, linear, over, paint, picture, raised } from '../kit'
import { circle, glow, heading, hills, ring } from '../scenery'

// Grounds and scenes of product shelves, private funds and a friend's plans

/** Fills the right upper corner of a product card. Its lower part is covered by rows, so the thing is at the top. */
const corner =
  (thing: string, light: string): Drawing =>
  (width) =>
    over(
      circle(width - 30, 30, 62, `${light}8C`),
      circle(width - 30, 30, 42, `${light}B3`),
      at(width - 78, 2, 60, 60, raised(emoji(thing), '#313345', 0.16, 3)),
    )(width, width)

/**
 * The hills end at 130 + 100 = 230, the picture's full height, so a taller shelf would show a gap
 * below them.
 */
const shelf = over(
  fill(linear(['#2B2D3C', '#3D4057', '#50536B'], 70)),
  glow(300, 30, 170, '#E4C777', 0.25),
  ...[60, 100, 142, 186].map((radius) => ring(330, 20, radius, '#E4C77733', 1.2)),
  at(0, 130, 375, 100, hills(0.5, 0.3, '#FFFFFF0D')),
)

/**
 * The seal overhangs the card by 12 on the right and 10 below, and it also covers the end of the
 * second bar, so it has to come after both. Each bar takes its width by index: the one at y 74 is
 * 96 wide. A fourth bar needs a fourth width, because `!` hides a missing one from the type check.
 */
const approved = over(
  circle(130, 84, 80, '#FBF1D9'),
  circle(26, 60, 10, '#F7E7BF'),
  circle(236, 112, 13, '#F7E7BF'),
  at(66, 20, 128, 112, raised(fill(paint.white, 12), '#8A6A1F', 0.2, 4)),
  at(66, 20, 128, 22, fill(paint.gold, [12, 12, 0, 0])),
  ...[58, 74, 90].map((y, index) => at(82, y, [84, 96, 48][index]!, 6, fill('#EFE6D0', 3))),
  at(140, 76, 66, 66, raised(over(icon('seal', '#2FA37C', 'fill'), inset(19, icon('check', paint.white, 'bold'))))),
  at(20, 84, 54, 54, emoji('party-popper')),
  at(196, 14, 34, 34, emoji('sparkles')),
)

/** The lowest blue of the plan pages, into which both pictures run. */
const deepBlue = '#2F49B0'

/**
 * In a box of 80 the insets leave a rim of 3 and a robot of 50.
 */
const robotOnDisc = over(
  disc(paint.planning),
  inset(3, disc(linear(['#FFFFFF', '#DCE8FF'], 90))),
  inset(15, emoji('robot')),
)

/**
 * The light colours of the corners must be six-digit hex, because `corner` appends the alpha
 * digits. At a width of 114 its emoji spans x 36 to 96.
 */
export const pictures = [
  picture('icInvestStrategyRecommand', 114, 118, corner('trophy', '#B9E4F5')),
  picture('icInvestStrategyTarget', 130, 114, corner('bullseye', '#FBDD9F')),
  picture('icInvestStrategyCash', 121, 105, corner('money-bag', '#F4B7A6')),

  picture('icPrivateShelfBg', 375, 230, shelf),
  picture('icPrivateApproved', 260, 176, approved),
  picture('icPrivateWhiteListEnterName', 240, 34, letters('私募白名单考试', { size: 30, color: heading, spacing: 2 })),

  picture('icPlanRobot', 80, 80, robotOnDisc),
  picture('icPlanRobotNew', 80, 80, emoji('robot')),
  picture(
    'icPlanTopBanner',
    375,
    392.5,
    over(
      fill(linear(['#4C8FE2', '#4468DB', deepBlue], 90)),
      ...[70, 120, 175].map((radius) => ring(318, 90, radius, '#FFFFFF21', 1.2)),
      circle(318, 90, 70, '#FFFFFF12'),
      circle(30, 250, 90, '#FFFFFF0D'),
    ),
  ),
  picture(
    'icPlanContentBg',
    375,
    600,
    over(fill(deepBlue), circle(350, 170, 130, '#FFFFFF08'), circle(10, 420, 110, '#FFFFFF08')),
  ),
]
