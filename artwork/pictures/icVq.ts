/*
 * Draws the pictures of the plan pages: honeycomb cells and headings for four plans, tab strips,
 * card edges, portraits, marks and single pieces. The plan constants pair a name with a symbol,
 * and the same constant feeds both the cell and the heading, so the two stay alike. Most helpers
 * return a drawing that the exported list binds to a key and a size. Several of them hold
 * coordinates worked out for that one size, which therefore cannot be changed in the list alone.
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
  over,
  type Picture,
  paint,
  path,
  picture,
  radial,
  rotated,
  stroke,
} from '../kit'

const LIGHT_GOLD = '#FFE7AF'
const goldLetters = linear([LIGHT_GOLD, '#FFFFFF', LIGHT_GOLD], 15)

// The four plans

type Plan = { name: string; symbol: string }
const security: Plan = { name: '安全保障', symbol: 'shield-check' }
const education: Plan = { name: '子女教育', symbol: 'graduation-cap' }
const pension: Plan = { name: '养老计划', symbol: 'tree-palm' }
const freedom: Plan = { name: '财务自由', symbol: 'sailboat' }

/**
 * Symbol and name are placed by share of the height, so the cell serves both 107 by 117 and 111 by
 * 130. At 117 the symbol covers 23.4 to 61.4 and the name starts at 65.5. The closing (0, 0) can
 * be zero because at already carries its own box.
 */
const cell = ({ name, symbol }: Plan, ground = paint.planning, ink: string = paint.white): Drawing =>
  over(
    inset(1, hexagon(ground)),
    inset(6, hexagon(linear(['#FFFFFF/0.26', '#FFFFFF/0'], 80), '#FFFFFF73')),
    (width, height) => at(width / 2 - 19, height * 0.2, 38, 38, icon(symbol, ink, 'fill'))(0, 0),
    (width, height) => at(0, height * 0.56, width, 20, letters(name, { size: 15, color: ink }))(0, 0),
  )

const heading = ({ name, symbol }: Plan): Drawing =>
  over(
    at(0, 3, 24, 24, icon(symbol, LIGHT_GOLD, 'fill')),
    at(31, 0, 119, 30, letters(name, { size: 21, color: goldLetters, align: 'start' })),
  )

const diamond = rotated(45, fill(LIGHT_GOLD))
/** A title between two diamonds, for a picture 200 wide and 38 high. */
const sectionTitle = (text: string): Drawing => {
  // Estimates the text at 27 units a character and keeps 12 units between it and each 6 unit
  // diamond. Four characters take 108, leaving 46 on each side, so gap is 28 and the diamonds
  // start at 28 and 166. Seven characters would make gap negative and push the diamonds out of the
  // picture.
  const gap = (200 - text.length * 27) / 2 - 18
  return over(
    letters(text, { size: 27, color: goldLetters }),
    at(gap, 16, 6, 6, diamond),
    at(194 - gap, 16, 6, 6, diamond),
  )
}

// Tabs

/** A strip of equal tabs over a white card. The selected one is part of the card. */
const strip =
  (count: number, selected?: number): Drawing =>
  (width, height) => {
    const tab = width / count
    // The foot flares 12 units beyond the tab on both sides, which makes it run smoothly into the
    // card below. For the first and last tab one flare lies outside the strip.
    const outline = [
      `M-12 ${height}Q0 ${height} 0 ${height - 12}V12Q0 0 12 0H${tab - 12}Q${tab} 0 ${tab} 12`,
      `V${height - 12}Q${tab} ${height} ${tab + 12} ${height}Z`,
    ].join('')
    // The gold mark is 24 wide, centred in the tab, and ends 6 units above the foot.
    const raised = over(path(outline, paint.white), at(tab / 2 - 12, height - 9, 24, 3, fill(paint.gold, 1.5)))
    // The test is for undefined because 0 is a valid choice, the first tab. With three tabs on 345
    // units, selected 1 starts at 115. Without a selection only the blue ground is drawn.
    return over(
      fill(linear(['#D6E0FA', '#E9EFFE'], 90), [12, 12, 0, 0]),
      selected === undefined ? () => '' : at(selected * tab, 0, tab, height, raised),
    )(width, height)
  }

// The frame of a plan's card: upper edge, a middle of any height, lower edge

const RIM = 7
const glass = '#FFFFFF38'
/**
 * The white runs over the full height, with a rim at the sides only, so the middle meets the upper
 * and lower edge without a break at any height.
 */
const cardMiddle = over(fill(glass), inset(RIM, fill(paint.white), 0))
/**
 * Sized for 345 by 20: 331 is the width less two rims of 7, and 13 is the height less one rim. A
 * change of RIM needs both numbers changed here and in cardFoot.
 */
const cardTop = over(fill(glass, [16, 16, 0, 0]), at(RIM, RIM, 331, 13, fill(paint.white, [10, 10, 0, 0])))
const cardFoot = over(fill(glass, [0, 0, 16, 16]), at(RIM, 0, 331, 13, fill(paint.white, [0, 0, 10, 10])))

// People and marks

const person = (name: string): Drawing =>
  over(disc(linear(['#EAF0FF', '#C3D4FF'], 90)), inset(7, emoji(`${name}-light`)))

const tick = over(disc(paint.planning), inset(4, icon('check', paint.white, 'bold')))
const emptyMark = disc('#E8EAF2')

// A turning ring of light around a figure

const halo: Drawing = (width) => {
  const centre = width / 2
  const arc = (radius: number, from: number, to: number) => {
    // Degrees start at the right and grow clockwise, as y points down. With a centre of 75 and a
    // radius of 58, 0 degrees gives 133, 75.
    const point = (degrees: number) => {
      const angle = (degrees * Math.PI) / 180
      return `${centre + radius * Math.cos(angle)} ${centre + radius * Math.sin(angle)}`
    }
    return `M${point(from)}A${radius} ${radius} 0 ${to - from > 180 ? 1 : 0} 1 ${point(to)}`
  }
  // The thin circle stops at 359.9 degrees because an SVG arc whose ends coincide is not drawn.
  // The two thick arcs leave gaps of 40 degrees at the top and the foot. The dots' boxes are
  // offset by 61 and -69, which puts their middles at 65 on either side, on the thick ring.
  return over(
    disc(radial(['#FFF8E6/0', '#FFF8E6/0', '#F6E4B4/0.55', '#F6E4B4/0'])),
    stroke(arc(58, 0, 359.9), '#EAD9AE', 1),
    stroke(arc(65, -60, 80), linear(['#C69B3A/0', '#E4D397', '#C69B3A'], 90), 5),
    stroke(arc(65, 120, 260), linear(['#C69B3A', '#E4D397', '#C69B3A/0'], 90), 5),
    at(centre + 61, centre - 4, 8, 8, over(disc(paint.white), inset(1.5, disc('#C69B3A')))),
    at(centre - 69, centre - 4, 8, 8, over(disc(paint.white), inset(1.5, disc('#C69B3A')))),
  )(width, width)
}

// Single pictures

const flag = at(
  5,
  0,
  66,
  72,
  over(
    at(
      2,
      61,
      48,
      10,
      (width, height) => `<ellipse cx="${width / 2}" cy="5" rx="24" ry="${height / 2}" fill="#5F6FEE2E"/>`,
    ),
    path('M10 7h3.6v59H10z', linear(['#8FB4F0', '#4C63CF'], 90)),
    at(7.8, 2, 8, 8, disc('#F2D388')),
    path('M13.6 11C27 4 36 17 62 10V42C40 49 29 36 13.6 43Z', paint.planning),
    path('M13.6 11C27 4 36 17 62 10V16C40 23 29 10 13.6 17Z', '#FFFFFF40'),
    at(25, 17, 22, 22, icon('trend-up', paint.white, 'bold')),
  ),
)

/**
 * Here ring is only the index that picks the outline colour, which grows more opaque towards the
 * inside. The sides get 14 units more inset than the top and foot.
 */
const chooserGround: Drawing = (width, height) =>
  over(
    fill(radial(['#4D7BFF/0.75', '#3B5BE0/0.35', '#3B5BE0/0'])),
    ...[0, 22, 44].map((room, ring) =>
      inset(room + 14, hexagon('none', ['#7FA2FF40', '#9DB8FF66', '#C9D8FF8C'][ring]), room),
    ),
  )(width, height)

/**
 * The two pale shapes repeat the card's corner radius of 14 in their own paths, as in 335 - 14 =
 * 321, so they do not stick out at the lower corners.
 */
const costCard = over(
  fill(linear(['#6E86F7', '#4653C9', '#3541AC'], 25), 14),
  path('M235 112C250 40 300 20 335 24V98Q335 112 321 112Z', '#FFFFFF14'),
  path('M0 60C40 96 110 100 150 112H14Q0 112 0 98Z', '#FFFFFF12'),
  frame(linear([LIGHT_GOLD, '#FFFFFF/0.15', LIGHT_GOLD], 20), 14, 1),
)

const columnTitles: Drawing = (width) => {
  const columns = [
    ['意外险', 'first-aid'],
    ['医疗险', 'stethoscope'],
    ['重疾险', 'heartbeat'],
    ['寿险', 'umbrella-simple'],
  ] as const
  // Five columns for four titles: the first stays empty.
  const column = width / 5
  return columns
    .map(([name, symbol], index) => {
      // Centres symbol and name together, counting 16 units for the symbol with its gap and 12 for
      // each character. At a width of 311 a column is 62.2, so the first title starts at 62.2 +
      // 5.1 = 67.3.
      const left = column * (index + 1) + (column - 16 - name.length * 12) / 2
      return over(
        at(left, 11.5, 14, 14, icon(symbol, paint.primary, 'fill')),
        at(left + 16, 0, 40, 37, letters(name, { size: 12, color: paint.primary, weight: 600, align: 'start' })),
      )(0, 0)
    })
    .join('')
}

/**
 * The last argument takes 7 units off the top and the foot, so 62 becomes 48. That matches the
 * text box and makes the radius of 24 a full half circle.
 */
const deleteAll = inset(
  0,
  over(
    fill('#274396', 24),
    frame('#4A5BDB', 24, 1),
    at(108, 14, 20, 20, icon('trash', '#CDD2F9')),
    at(134, 0, 120, 48, letters('删除全部计划', { size: 16, color: '#CDD2F9', weight: 600, align: 'start' })),
  ),
  7,
)

const tag = over(
  path('M0 8Q0 0 8 0H79Q86 0 83 6L72 28Q69.5 33 64 33H0Z', paint.planning),
  path('M0 8Q0 0 8 0H40L24 33H0Z', '#FFFFFF1F'),
)

/**
 * Some keys share one drawing, such as tick or strip(2), so an edit to a helper shows up under all
 * of them.
 */
export const pictures: Picture[] = [
  picture('icVqHoneycomb4', 107, 117, over(inset(1, hexagon(paint.planning)), inset(6, hexagon('none', '#FFFFFF73')))),
  picture('icVqHoneycomb5', 107, 117, over(inset(1, hexagon(paint.slate)), inset(6, hexagon('none', '#FFE7AF73')))),
  picture('icVqHoneycomb9', 107, 117, cell(security)),
  picture('icVqHoneycomb10', 107, 117, cell(education)),
  picture('icVqHoneycomb11', 107, 117, cell(pension)),
  picture('icVqHoneycomb12', 107, 117, cell(freedom)),

  picture('icVqAddPlansBgModal', 316, 305, chooserGround),
  picture('icVqInsuranceBg', 111, 130, cell(security)),
  picture('icVqInsuranceCheckBg', 111, 130, cell(security, linear(['#8C90A3', '#666A7D'], 35), '#FFFFFF99')),
  picture('icVqChilderBg', 111, 130, cell(education)),
  picture('icVqPensionBg', 111, 130, cell(pension)),
  picture('icVqWealthBg', 111, 130, cell(freedom)),
  picture('icVqAddPlanColse', 36, 36, over(frame('#FFFFFFB3', 18, 1.5), inset(10, icon('x', paint.white, 'bold')))),

  picture('icVqInsuranceTitle', 150, 30, heading(security)),
  picture('icVqChildrenTitle', 150, 30, heading(education)),
  picture('icVqPensionTitle', 150, 30, heading(pension)),
  picture('icVqWealthTitle', 150, 30, heading(freedom)),
  picture('icLgPTzjh', 200, 38, sectionTitle('投资计划')),
  picture('icVqPsCpfa', 200, 38, sectionTitle('产品方案')),
  picture('icVqPsPGT', 200, 38, sectionTitle('养老金缺口')),

  picture('icVqCarUpBorder', 345, 20, cardTop),
  picture('icVqPlansDetailCarbg', 345, 100, cardMiddle),
  picture('icVqCarDownBorder', 345, 20, cardFoot),
  picture('icVqCarBorderRadius', 345, 120, over(fill(glass, 16), inset(RIM, fill(paint.white, 10)))),
  picture('icVqCostCard', 335, 112, costCard),
  picture('icVqDetelePlansDetails', 345, 62, deleteAll),
  picture('icVqProductTag', 85, 33, tag),
  picture('icVqSecurityDeploy', 311, 36.5, columnTitles),

  picture('icVqAccidentRisk', 345, 50, strip(3, 0)),
  picture('icVqDiseaseRisk', 345, 50, strip(3, 1)),
  picture('icVqDeathRisk', 345, 50, strip(3, 2)),
  picture('icVqPensionResultTabLeftCheck', 345, 54, strip(2, 0)),
  picture('icVqPensionResultTabLeftNormal', 345, 54, strip(2)),
  picture('icVqPensionResultTabRightCheck', 345, 54, strip(2, 1)),
  picture('icVqPensionResultTabRightNormal', 345, 54, strip(2)),
  picture(
    'icVqTabSelected',
    57,
    36,
    inset(1, over(fill(paint.white, [8, 8, 0, 0]), at(17.5, 32, 20, 3, fill(paint.gold, 1.5))), 0),
  ),
  picture('icVqTabNormal', 57, 36, inset(1, fill('#DCE5FB', [8, 8, 0, 0]), 0)),

  picture('icVqHusband', 50, 50, person('man')),
  picture('icVqWife', 50, 50, person('woman')),
  picture('icVqSon', 50, 50, person('boy')),
  picture('icVqDaughter', 50, 50, person('girl')),
  picture('icVqFather', 50, 50, person('old-man')),
  picture('icVqMother', 50, 50, person('old-woman')),
  picture('icVqRobot', 28, 28, emoji('robot')),
  picture(
    'icVqRobotNew',
    52,
    52,
    over(disc(paint.planning), inset(1.5, disc(linear(['#FFFFFF', '#DCE8FF'], 90))), inset(10, emoji('robot'))),
  ),

  picture('icVqChecked', 22, 22, over(disc(paint.white), inset(2, tick))),
  picture('icVqSelected', 18, 18, tick),
  picture('icVqUnchecked', 18, 18, frame('#C9CAD4', 9, 1.5)),
  picture('icVqModeSelected', 18, 18, tick),
  picture('icVqModeUnselected', 18, 18, emptyMark),
  picture('icVqClose', 26, 25, icon('x', paint.content)),
  picture('icVqEdit', 19, 19, icon('pencil-simple-line', paint.primaryBlue)),
  picture('icVqInfo', 18, 18, icon('info', paint.primaryBlue)),
  picture('icVqShare', 18, 18, icon('share-network', paint.white)),
  picture('icVqDetelePlan', 24, 24, icon('trash', paint.content)),
  picture('icVqAccident', 40, 40, over(disc('#E3ECFF'), inset(8, icon('first-aid-kit', paint.planning, 'fill')))),
  picture('icVqSquare', 10, 10, inset(1.5, diamond)),
  picture('icVqPsSyBg', 150, 150, halo),
  picture('icVqFlag', 76, 72, flag),
]
