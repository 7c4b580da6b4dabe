/*
 * Builds the pictures of the assessment screens as one exported list, each entry with a key, a
 * width, a height and a drawing. A drawing is a function that gets the size of its box, and the
 * helpers here combine smaller drawings of the kit into seals, speech bubbles, signs and
 * ornaments. The seal follows the size it is given, while the bubble and the ornament use fixed
 * coordinates and fit only the box sizes they have in the list.
 */
import {
  at,
  type Drawing,
  disc,
  emoji,
  fill,
  frame,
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
  rotated,
  stroke,
} from '../kit'
import { circle, glow, heading, laurel, ring } from '../scenery'

// Assessments of advisors and departments

const navy = '#123378'

/** A seal over the corner of a card. */
const stamp = (text: string, color: string): Drawing => {
  // Takes one size for both directions, so a seal needs a square box.
  const face: Drawing = (size) => {
    // Half of the star's 10 units is subtracted to centre it. With a size of 72 its left edge is
    // at 31, and 0.22 and 0.78 place the two stars equally far above and below the text.
    const star = (y: number) => at(size / 2 - 5, size * y - 5, 10, 10, icon('star', color, 'fill'))
    // A radius of half the size turns a frame into a circle, and the inner radius shrinks by the
    // same 4.5 as its inset to keep the rings parallel. The color gets two alpha digits added, so
    // it must be a six-digit hex value and not a gradient.
    return over(
      disc('#FFFFFFD9'),
      frame(color, size / 2, 1.8),
      inset(4.5, frame(`${color}66`, size / 2 - 4.5)),
      star(0.22),
      star(0.78),
      letters(text, { size: size * 0.19, color }),
    )(size, size)
  }
  // The disc and the rings are round, so the tilt shows only in the text and the stars.
  return rotated(-14, inset(3, face))
}

/** A speech bubble with a short text. */
const speech = (text: string, color: string) =>
  over(
    path('M9 0H79A9 9 0 0 1 79 22H50L44 28L38 22H9A9 9 0 0 1 9 0Z', color),
    at(0, 0, 88, 22, letters(text, { size: 12, color: paint.white, weight: 600 })),
  )

/**
 * In the 40 by 40 box of the list, the inset of 8 leaves 24 for the sign.
 */
const departmentSign = (name: string) =>
  over(fill(linear(['#DDE9FC', '#C4D9F7'], 60), 12), inset(8, icon(name, navy, 'duotone')))

/** The ornament beside a heading, with a diamond at its end. */
const flourish = over(
  at(0, 4.6, 74, 1.4, fill(linear([`${navy}/0`, navy]))),
  at(76, 1.8, 7, 7, rotated(45, fill(navy, 1))),
  at(85, 3.2, 4.2, 4.2, rotated(45, fill(`${navy}80`, 0.5))),
)

/**
 * The bubbles must stay 88 by 28: the text is centred in the upper 22 units and the tip reaches
 * down to 28. Their color only fills a path, so a gradient works there. The three arrows of
 * icAssessWarnNext begin at x 3, 14 and 25 and grow more opaque towards the right.
 */
export const pictures = [
  picture(
    'icAssessWarnTopBg',
    375,
    360,
    over(
      fill(linear(['#2A5FD0', '#123A94', '#00174B', '#00174B'], 90)),
      glow(285, 175, 120, '#59AFDB', 0.45),
      ring(285, 175, 70, '#FFFFFF33'),
      ring(285, 175, 105, '#FFFFFF1F'),
      at(215, 108, 136, 136, raised(emoji('trophy'), '#00174B', 0.5, 6)),
      at(24, 122, 200, 44, letters('部门考核', { size: 38, color: paint.white, align: 'start' })),
      at(
        24,
        172,
        200,
        24,
        letters('职业化 专业化 精英化', { size: 14, color: '#FFFFFFCC', weight: 400, align: 'start' }),
      ),
    ),
  ),
  picture('icAssessWarnText2', 242, 23, letters('FAOT部门业绩考核预警', { size: 22, color: heading, align: 'start' })),
  picture(
    'icAssessWarnV',
    59,
    18,
    over(fill(linear(['#7A5312', '#C69B3A'], 0), 9), at(5, 3, 12, 12, icon('crown-simple', '#FFE9A8', 'fill'))),
  ),
  picture(
    'icAssessWarnNext',
    36,
    16,
    over(
      ...[0.25, 0.55, 1].map((opacity, index) =>
        stroke(`M${index * 11 + 3} 2L${index * 11 + 9} 8L${index * 11 + 3} 14`, `rgba(63,102,224,${opacity})`, 2.4),
      ),
    ),
  ),
  picture('icAssessWranCar1', 40, 40, departmentSign('buildings')),
  picture('icAssessWranCar2', 40, 40, departmentSign('ranking')),
  picture('icAssessWranCar3', 40, 40, departmentSign('calendar-check')),
  picture('icAssessWranCarLineL', 90, 10.5, flourish),
  picture('icAssessWranCarLineR', 90, 10.5, mirrored(flourish)),

  picture(
    'icBasicLawBg',
    351,
    136,
    over(
      fill(linear(['#FCF5E4', '#F6E5BC'], 15), 8),
      circle(300, 120, 66, '#FFFFFF59'),
      ring(300, 120, 92, '#FFFFFF80'),
    ),
  ),
  picture('icBasicLawTitle', 62, 20, letters('基本法', { size: 20, color: heading, align: 'start' })),
  picture('icBasicLawTitleNew', 173, 24, letters('Corvane基本法', { size: 23.5, color: heading, align: 'start' })),
  picture('icBasicLawIng', 78, 78, stamp('进行中', paint.primary)),
  picture('icBasicLawEnter', 78, 78, stamp('已达标', paint.positive)),
  picture('icBasicLawOut', 78, 78, stamp('未达标', '#85879A')),
  picture('icBasicEnterTip', 88, 28, speech('恭喜达标', linear(['#E0765A', '#D0392E']))),
  picture('icBasicOutTip', 88, 28, speech('继续加油', linear(['#A9ABB8', '#85879A']))),
  picture('icBasicLeft', 22, 40, laurel(paint.gold)),
  picture('icBasicRight', 22, 40, mirrored(laurel(paint.gold))),

  picture('icFapLevelRise', 92, 92, stamp('即将晋升', paint.positive)),
  picture('icFapRelegationSuccess', 92, 92, stamp('保级成功', paint.primary)),
  picture('icFapLevelDown', 92, 92, stamp('未保级', '#85879A')),
  picture(
    'icFapTag',
    15,
    18,
    over(hexagon(linear(['#FFF1C2', '#E2A94B'], 60), '#8A5A1B'), at(3, 4.5, 9, 9, icon('star', '#8A5A1B', 'fill'))),
  ),
]
