/*
 * Draws gold lettering, text banners, a grading table, a poster and card grounds, and gathers them
 * in one exported list under their keys. A drawing is a function that takes a width and a height
 * and gives markup, and it gets its size from its entry in the list. Parts handed to over are
 * painted in order, so a ground comes first and letters and frames come last. Some coordinates are
 * measured from the given size and others are fixed numbers that fit one size, so an entry's size
 * and its drawing have to change together.
 */
import {
  appMark,
  at,
  cloud,
  type Drawing,
  disc,
  emoji,
  fill,
  frame,
  inset,
  letters,
  linear,
  over,
  type Picture,
  paint,
  path,
  picture,
  raised,
  rotated,
  stroke,
} from '../kit'

// Drawn lettering, and the banners and grounds on which lettering stands

const onLight = linear([paint.primary, '#7A5312'], 20)
const onDark = linear(['#F6E4B4', '#FFF9E8', '#E4C777'], 15)

/**
 * The text starts at the left edge and has to fit the width given by hand. A Chinese character is
 * about as wide as the font size, so the ten characters of icWealthManagementTitle at 28.8 take
 * about 288 of its 289 units.
 */
const heading = (key: string, width: number, height: number, text: string, size: number, color: string) =>
  picture(key, width, height, letters(text, { size, color, align: 'start' }))

/**
 * Takes a centre and a radius and turns them into the box that at needs. The colour must be
 * written with its opacity after a slash: '#FFFFFF/0.4' is cut to '#FFFFFF' and ends the gradient
 * as '#FFFFFF/0', so the disc fades out in its own hue.
 */
const ring = (x: number, y: number, radius: number, color: string): Drawing =>
  at(x - radius, y - radius, 2 * radius, 2 * radius, disc(linear([color, `${color.split('/')[0]}/0`], 60)))

/**
 * The poster frame sets one at each end of the gap in its upper edge. The line stops at x 38 and
 * resumes at 227, and the 6 by 6 boxes cover 38 to 44 and 221 to 227, centred on the line's y of
 * 5.
 */
const diamond = rotated(45, fill('#FFE7AF'))

// Banners with something to read at the left and something to look at on the right

const banner =
  (title: string, text: string, thing: string): Drawing =>
  (width, height) =>
    over(
      fill(linear(['#F8E7BF', '#EFCF86', '#E2B55C'], 12), 10),
      ring(width - 60, height / 2, height * 0.75, '#FFFFFF/0.4'),
      ring(width * 0.45, height, height * 0.5, '#FFFFFF/0.3'),
      at(18, height / 2 - 34, 200, 32, letters(title, { size: 25, color: '#5A3A0A', align: 'start' })),
      at(18, height / 2 + 8, 200, 18, letters(text, { size: 13, color: '#6E4A12', weight: 400, align: 'start' })),
      at(width - height - 8, 10, height - 20, height - 20, raised(emoji(thing), '#6E4A12', 0.25, 3)),
    )(width, height)

// The grading table of the assessment rules

const rules = [
  ['考核周期', '每季度一次'],
  ['考核指标', '季度累计月均交易规模'],
  ['达标标准', '不低于100万'],
  ['达标', '按规模定级'],
  ['未达标', '降级'],
] as const

const rulesTable: Drawing = (width, height) => {
  // One row more than there are rules, for the gold header: 211 / 6 gives about 35.2 a row.
  const row = height / (rules.length + 1)
  const cell = (text: string, x: number, y: number, w: number, color: string, weight: 400 | 600 = 400) =>
    at(x, y, w, row, letters(text, { size: 13, color, weight }))
  return over(
    fill(paint.white, 10),
    at(
      0,
      0,
      width,
      row,
      over(fill(paint.gold, [10, 10, 0, 0]), letters('FAO季度定级考核', { size: 14, color: paint.white, weight: 600 })),
    ),
    ...rules.flatMap(([name, value], index) => {
      const y = row * (index + 1)
      const last = index === rules.length - 1
      // The line at the top of the row comes after both cells, so the tinted name cell cannot
      // cover it. Only the last row rounds a corner, the lower left one, to follow the table's
      // radius of 10.
      return [
        at(0, y, 110, row, fill('#FBF6EA', last ? [0, 0, 0, 10] : 0)),
        cell(name, 0, y, 110, paint.primary, 600),
        cell(value, 110, y, width - 110, paint.content),
        stroke(`M0 ${y}H${width}`, '#EADBB8', 0.6),
      ]
    }),
    frame('#E4D397', 10, 1),
  )(width, height)
}

// The poster of what an advisor has achieved. Light figures and mottos stand on it.

const poster: Drawing = (width, height) =>
  over(
    fill(linear(['#3A2A2A', '#231F2E', '#2C2436'], 75)),
    ...[-34, -17, 0, 17, 34].map((tilt) =>
      at(width / 2 - 26, -40, 52, height * 0.86, () => {
        // Here height is the poster's, not that of the box, as the enclosing function takes no
        // parameters: at 501 the beam is 400.8 long. It widens from 8 to 68 units, both centred on
        // x 26.
        const beam = path(`M22 0H30L60 ${height * 0.8}H-8Z`, linear(['#F0CF85/0.13', '#F0CF85/0'], 90))
        // Turning around 26, 0, the middle of the beam's narrow end, makes all five beams fan out
        // from one point above the poster.
        return `<g transform="rotate(${tilt} 26 0)">${beam(0, 0)}</g>`
      }),
    ),
    ring(width / 2, 195, 130, '#E4B65C/0.22'),
    ...[30, 52, 44, 70, 62, 92].map((bar, index) =>
      at(24 + index * 50, 404 - bar, 34, bar + 100, fill(linear(['#E4B65C/0.34', '#E4B65C/0.04'], 90), [5, 5, 0, 0])),
    ),
    stroke('M41 362L91 338L141 346L191 320L241 326L291 292', '#F3D89A', 2),
    at(285, 286, 12, 12, over(disc('#F3D89A'), inset(3, disc('#FFFFFF')))),
  )(width, height)

/** Leaves the upper edge open where the poster's title stands. */
const posterFrame = over(
  at(0, 4, 265, 89, fill('#F0CF8514', 10)),
  stroke(
    'M38 5H11Q1 5 1 15V82Q1 92 11 92H254Q264 92 264 82V15Q264 5 254 5H227',
    linear(['#F6E4B4', '#C69B3A', '#F6E4B4'], 15),
    1.5,
  ),
  at(38, 2, 6, 6, diamond),
  at(221, 2, 6, 6, diamond),
)

/**
 * Laid out for 335 by 95. The left 180 units hold only the ground, though the text speaks of a QR
 * code.
 */
const posterFoot = over(
  fill('#FFFDF7'),
  at(0, 0, 335, 2, fill(paint.gold)),
  at(180, 25, 145, 20, letters('长按识别二维码', { size: 15, color: paint.title, weight: 600, align: 'start' })),
  at(
    180,
    50,
    145,
    18,
    letters('与我聊聊财富规划', { size: 12, color: paint.contentLight, weight: 400, align: 'start' }),
  ),
)

// Grounds of screens and cards

const wealthGround: Drawing = (width, height) =>
  over(
    fill(linear(['#6FB6EA', '#5288EA', '#4B78E6', '#4B78E6'], 90)),
    ring(width - 40, 120, 190, '#FFFFFF/0.16'),
    ring(width - 40, 120, 120, '#FFFFFF/0.16'),
    ring(20, 330, 120, '#FFFFFF/0.1'),
    at(24, 60, 57, 30, cloud('#FFFFFF2E')),
    at(250, 150, 76, 40, cloud('#FFFFFF26')),
  )(width, height)

const wikiGround: Drawing = (width, height) =>
  over(
    fill(linear(['#2B2D3C', '#44475D'], 25)),
    ring(width - 50, 60, 130, '#E4C777/0.2'),
    ring(width - 50, 60, 80, '#E4C777/0.2'),
    at(width - 128, 58, 96, 96, raised(emoji('open-book'), '#14151F', 0.4, 4)),
  )(width, height)

/**
 * The ring follows the width, but the line and its dots have fixed places. The dots sit on the
 * three inner points of the line, each box moved back by 4, half its size.
 */
const supervisionGround: Drawing = (width, height) =>
  over(
    fill(linear(['#F9EED2', '#F3DEA9', '#FBF4E2'], 35)),
    ring(width - 30, 30, 110, '#FFFFFF/0.55'),
    stroke('M210 128L246 106L280 116L318 78L366 52', '#E0BE74', 2),
    ...[
      [246, 106],
      [280, 116],
      [318, 78],
    ].map(([x, y]) => at(x! - 4, y! - 4, 8, 8, over(disc('#E0BE74'), inset(2, disc(paint.white))))),
  )(width, height)

const dashboardGround: Drawing = (width, height) =>
  over(
    fill(linear(['#FCF5E4', '#F6E5BC'], 15), 8),
    ring(width - 50, 44, 80, '#FFFFFF/0.7'),
    at(width - 96, 10, 68, 68, emoji('bar-chart')),
  )(width, height)

const contract: Drawing = (width, height) =>
  over(
    fill(linear(['#FFF6DF', '#FFFFFF', '#FFFBF0'], 90), 16),
    ring(width / 2, 84, 74, '#F0CF85/0.6'),
    at(width / 2 - 46, 32, 92, 92, raised(emoji('handshake'), '#6E4A12', 0.2, 3)),
    at(0, 134, width, 30, letters('用工合同待签约', { size: 23, color: '#7C3F05' })),
    at(0, 170, width, 20, letters('请与科技公司签订用工合同', { size: 13, color: '#9A6A35', weight: 400 })),
  )(width, height)

/**
 * The poster's line fits its bars by number: bar 6 starts at 24 + 5 * 50 = 274 and is 34 wide, so
 * its middle is 291, where the line ends and the round marker is centred.
 */
export const pictures: Picture[] = [
  heading('icDashboardTitle', 91, 22, '数据看板', 22, onLight),
  heading('icPlannerExamineTitle', 196, 22, '理财师考核预警', 22, onLight),
  heading('icWorkRoomText', 138, 22, '工作室管理', 22, onLight),
  heading('icKqMorningTitle', 75, 18, 'Tavric早报', 14, onLight),
  heading('icMorningTitle', 100, 24, 'Tavric早报', 19, onLight),
  heading('icWealthManagementTitle', 289, 34, '家庭财富综合管理账户', 28.8, paint.white),
  picture('icHighZone', 160, 44, letters('高端专区', { size: 36, color: onDark })),
  heading('icBaikeTitle', 130, 36, '私募百科', 31, onDark),
  picture(
    'icInviteLogo2',
    164,
    46,
    over(
      at(0, 0, 46, 46, appMark(paint.white)),
      at(52, 0, 112, 46, letters('Orvela', { size: 33, color: paint.white, align: 'start' })),
    ),
  ),
  picture('icMorningDateBg', 83, 17, path('M7 0H83L76 17H0Z', linear(['#F3E2B8', '#FBF3DF']))),

  picture('icManageSummaryBanner', 319, 103, banner('晒创收', '展示您的专业水平', 'chart-increasing')),
  picture('icRegisterRemindBanner', 343, 113, banner('走好理财第一站', '陪伴好友迈出第一步', 'compass')),
  picture('icAssessmentMethodNew', 335, 211, rulesTable),
  picture('icTechnologSign', 295, 271.7, contract),

  picture('icRevenueBg', 335, 501, poster),
  picture('icCommonTop', 265, 93, posterFrame),
  picture('icCommonBottom', 335, 95, posterFoot),

  picture('icWealthManagementBg', 375, 812, wealthGround),
  picture('icBaikeBg', 375, 178.6, wikiGround),
  picture('icSupervisionBg', 375, 161, supervisionGround),
  picture('icDashboardBg', 351, 88, dashboardGround),
]
