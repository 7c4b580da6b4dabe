/*
 * Draws the pictures about a family's money from two tables: the three accounts with their titles,
 * symbols and colors, and the life stages with their ages, widths and shares. Account cards,
 * titles and pedestals take one account each, while the life stage chart and the allocation chart
 * walk through the whole table of stages. Both charts keep a running left edge to set their parts
 * side by side. Changing a table entry therefore changes several pictures at once.
 */
import {
  at,
  type Drawing,
  disc,
  emoji,
  faded,
  fill,
  frame,
  icon,
  inset,
  letters,
  linear,
  over,
  paint,
  path,
  picture,
  raised,
  stroke,
} from '../kit'
import { circle, clipped, glow, ring } from '../scenery'

// A family's money: the three accounts, their diagnosis and the life stages

const accounts = {
  flexible: { title: '灵活取用', thing: 'money-bag', tint: '#FFE9DC', strong: '#F38A38' },
  steady: { title: '稳健增值', thing: 'shield', tint: '#FFF3C9', strong: '#FFB218' },
  growing: { title: '追求收益', thing: 'rocket', tint: '#DCE6FF', strong: '#5474D1' },
}
/**
 * Derived from the table, so a further account with the same fields needs no change here.
 */
type Account = (typeof accounts)[keyof typeof accounts]

const accountTitle = ({ title }: Account) => letters(title, { size: 29, color: paint.white, align: 'start' })

/** The symbol of an account on a shining pedestal. */
const accountThing =
  ({ thing }: Account): Drawing =>
  (width, height) => {
    // The symbol follows the width alone: a box 140 wide gives 100.8.
    const size = width * 0.72
    // Leaves 34 below the symbol for the pedestal. With 140 by 153 the top is at 18.2. The large
    // coin starts 4 higher, so a box lower than 0.72 of its width plus 38 would push it over the
    // upper edge.
    const top = height - size - 34
    // The symbol comes after the ellipses and ends at height - 34, inside the upper one, so it
    // seems to stand on it.
    return over(
      glow(width / 2, top + size / 2, width / 2, '#FFFFFF', 0.35),
      () => `<ellipse cx="${width / 2}" cy="${height - 24}" rx="${width * 0.42}" ry="15" fill="#FFFFFF40"/>`,
      () => `<ellipse cx="${width / 2}" cy="${height - 30}" rx="${width * 0.32}" ry="11" fill="#FFFFFF80"/>`,
      at((width - size) / 2, top, size, size, raised(emoji(thing), '#1D3A8A', 0.3, 4)),
      at(4, top - 4, 26, 26, emoji('coin')),
      at(width - 28, top + 20, 18, 18, emoji('coin')),
    )(width, height)
  }

/**
 * Circle and emoji share the centre 284, 41, which is half of the height of 82. Only the upper
 * corners are round.
 */
const accountCard = ({ thing, tint }: Account) =>
  over(
    fill(linear([tint, '#FFFFFF'], 12), [10, 10, 0, 0]),
    circle(284, 41, 34, '#FFFFFF99'),
    at(260, 17, 48, 48, emoji(thing)),
  )

// Titles that the screens underline like a marker would
const marked = (key: string, text: string) =>
  picture(key, 57, 14, letters(text, { size: 14, color: '#2B4E9B', align: 'start' }))

/** A goal of the diagnosis. The app writes its title and text on the left, so the sign is on the right. */
const goal = (tints: string[], sign: string, color: string): Drawing =>
  clipped(8, over(fill(linear(tints, 40)), at(98, 48, 60, 60, faded(0.18, icon(sign, color, 'fill')))))

/**
 * Shared by the normal and the selected picture, so both show the same card. The selected one adds
 * a frame and an arrow below.
 */
const toImprove = goal(['#FFF8EC', '#FFEBD0'], 'trend-up', '#E0A93A')

/** A band that hangs down from the upper edge of a card. */
const ribbon =
  (text: string): Drawing =>
  (width, height) =>
    over(
      path(
        `M0 0H${width}C${width - 14} 0 ${width - 14} ${height} ${width - 32} ${height}H32C14 ${height} 14 0 0 0Z`,
        paint.planning,
      ),
      letters(text, { size: 17, color: paint.white, weight: 600, spacing: 1 }),
    )(width, height)

// The app puts a marker for the friend's age on this picture. It calculates its position from the same `points`.
const stages = [
  { name: '财富起步期', ages: '18-35岁', points: 223, thing: 'seedling', color: '#8CC3EE', shares: [20, 30, 50] },
  { name: '财富积累期', ages: '35-50岁', points: 404, thing: 'deciduous-tree', color: '#6FA8EE', shares: [15, 35, 50] },
  {
    name: '财富稳定期',
    ages: '50-65岁',
    points: 374,
    thing: 'house-with-garden',
    color: '#5B86E6',
    shares: [15, 50, 35],
  },
  {
    name: '退休期',
    ages: '65岁以后',
    points: 263,
    thing: 'beach-with-umbrella',
    color: '#7C86EE',
    shares: [25, 60, 15],
  },
]
/**
 * The sum is 1264. In a width of 317 the first stage gets 223 / 1264 of it, about 56. The marker
 * depends on the same points, so new values have to be changed in the app as well.
 */
const allPoints = stages.reduce((sum, { points }) => sum + points, 0)

const lifeStages: Drawing = (width, height) => {
  // Starts anew with each drawing and relies on map visiting the stages in order.
  let left = 0
  const columns = stages.map(({ name, ages, points, thing, color }, index) => {
    // Keeps the left edge of this column before the next line moves it on. Using left further down
    // would shift the column by its own width.
    const [x, own] = [left, (points / allPoints) * width]
    left += own
    // Each column begins 4 higher than the one before, at 82, 78, 74 and 70, and all end at the
    // lower edge. The emoji reaches 2 units into the bar, which is painted after it and hides its
    // foot. The bar is 1 narrower than its column, which leaves a gap to the next.
    return over(
      at(x, 0, own, 18, letters(name, { size: 10.5, weight: 600 })),
      at(x, 16, own, 14, letters(ages, { size: 9, weight: 400, color: paint.contentLight })),
      at(x + own / 2 - 17, 50 - index * 4, 34, 34, emoji(thing)),
      at(
        x + 0.5,
        82 - index * 4,
        own - 1,
        height - 82 + index * 4,
        fill(linear([color, `${color}/0.55`], 90), [5, 5, 0, 0]),
      ),
    )
  })
  return over(...columns)(width, height)
}

/** The shares of the three accounts in a family's money, for each stage of life. */
const allocation: Drawing = (width) => {
  // Must match the order of the numbers in shares, since the bars pair them by index. The shares
  // of each stage add up to 100.
  const order = [accounts.flexible, accounts.steady, accounts.growing]
  const legend = order.map(({ title, strong }, index) =>
    at(
      24 + index * 100,
      22,
      90,
      20,
      over(
        at(0, 4, 12, 12, fill(strong, 3)),
        at(18, 0, 72, 20, letters(title, { size: 13, weight: 400, align: 'start' })),
      ),
    ),
  )
  // The rows are 87 apart and 78 high, so 9 stay free between them, and the last one ends at 397.
  const rows = stages.map(({ name, ages, thing, shares }, index) => {
    // Reset for each row, so that every bar starts at its left end.
    let left = 0
    const bar = order.map(({ strong }, part) => {
      // A share of 20 is 47 of the 235 units.
      const [x, own] = [left, (shares[part]! / 100) * 235]
      left += own
      // The 1.5 taken off separates the parts. The last part ends at 233.5, which is the width of
      // the clip that rounds the bar below.
      return at(x, 0, own - 1.5, 20, fill(linear([strong, `${strong}/0.75`], 90)))
    })
    return at(
      12,
      58 + index * 87,
      width - 24,
      78,
      over(
        fill(paint.white, 10),
        at(12, 17, 44, 44, emoji(thing)),
        at(68, 10, 120, 24, letters(name, { size: 15, weight: 600, align: 'start' })),
        at(203, 10, 100, 24, letters(ages, { size: 12, weight: 400, align: 'end', color: paint.contentLight })),
        at(68, 42, 233.5, 20, clipped(5, over(...bar))),
      ),
    )
  })
  // The height is fixed at 417 and not taken from the box, so the entry icDiagnosisTopicC1 has to
  // keep that height.
  return over(fill('#EEF4FF', 12), ...legend, ...rows)(width, 417)
}

const ability = (name: string) => icon(name, paint.planning, 'fill')

/**
 * The first pedestal is drawn only in the upper 141 of its 179 units, which keeps it clear of the
 * covered part. In the selected diagnosis card the arrow starts at 88 and is painted before the
 * card, which ends at 90; the overlap of 2 avoids a gap between them.
 */
export const pictures = [
  picture(
    'icAccountThemeBg',
    375,
    230,
    over(
      fill(linear(['#3F66E0', '#5C86EC', '#7FA4F6'], 60)),
      circle(320, 90, 130, '#FFFFFF14'),
      circle(320, 90, 84, '#FFFFFF14'),
      circle(20, 20, 90, '#FFFFFF0D'),
    ),
  ),
  picture(
    'icAccountThemeCardBg',
    375,
    100,
    clipped(
      [20, 20, 0, 0],
      over(
        fill(linear(['#FFFFFF/0.55', '#FFFFFF/0'], 90)),
        circle(330, -20, 90, '#FFFFFF40'),
        circle(40, -50, 90, '#FFFFFF33'),
      ),
    ),
  ),
  // The page covers the lowest part of this picture.
  picture('icAccountThemeIcon1', 134, 179, at(0, 0, 134, 141, accountThing(accounts.flexible))),
  picture('icAccountThemeIcon2', 140, 153, accountThing(accounts.steady)),
  picture('icAccountThemeIcon3', 141, 145, accountThing(accounts.growing)),
  picture('icAccountThemeTitle1', 120, 34, accountTitle(accounts.flexible)),
  picture('icAccountThemeTitle2', 120, 34, accountTitle(accounts.steady)),
  picture('icAccountThemeTitle3', 120, 34, accountTitle(accounts.growing)),

  picture('icAssetMainCardLhqy', 349, 82, accountCard(accounts.flexible)),
  picture('icAssetMainCardWjzz', 349, 82, accountCard(accounts.steady)),
  picture('icAssetMainCardZqsy', 349, 82, accountCard(accounts.growing)),
  picture(
    'icAssetMainConfigBg',
    351,
    92.5,
    clipped(
      10,
      over(
        fill(linear(['#59AFDB', '#5B79E1', '#5F6FEE'], 10)),
        circle(320, 90, 70, '#FFFFFF1F'),
        ring(320, 90, 100, '#FFFFFF26'),
      ),
    ),
  ),
  marked('icAssetMainDqtz', '当前特征'),
  marked('icAssetMainXzxj', '现状小结'),
  marked('icAssetMainZctd', '资产特点'),
  marked('icAssetMainTzyq', '投资要求'),
  picture(
    'icAssetMainArrow',
    31,
    12,
    stroke('M1.5 6H28.5M23.5 1.5L29 6L23.5 10.5', linear(['#59AFDB/0.3', '#5F6FEE']), 2),
  ),
  picture(
    'icAssetMainEar',
    22,
    15,
    over(
      ...[0.25, 0.5, 1].map((opacity, index) =>
        path(
          `M${index * 7 + 3} ${4 - index * 2}H${index * 7 + 7}L${index * 7 + 4} ${11 + index * 2}H${index * 7}Z`,
          `rgba(63,102,224,${opacity})`,
        ),
      ),
    ),
  ),
  picture('icAssetMainProductMore', 12, 7, stroke('M1.2 1.2L6 5.6L10.8 1.2', '#3370DA', 1.5)),
  picture('icAssetMainResultAchievedBg', 140, 90, goal(['#EDF7FF', '#D3E6FF'], 'check-circle', paint.primaryBlue)),
  picture('icAssetMainResultOptimizedBg', 140, 90, toImprove),
  picture(
    'icAssetMainResultOptimizedSelectedBg',
    140,
    98,
    over(
      path('M60 88H80L71.5 96.5Q70 98 68.5 96.5Z', '#E0A93A'),
      at(0, 0, 140, 90, over(toImprove, frame('#E0A93A', 8, 1.2))),
    ),
  ),

  picture('icDiagnosisTopicA', 284, 36, ribbon('家庭财富管理三大能力')),
  picture('icDiagnosisTopicB', 325, 36, ribbon('财富管理生命周期理论')),
  picture('icDiagnosisTopicC', 290, 36, ribbon('目标资产配置模型')),
  picture('icDiagnosisTopicA1', 24, 24, ability('target')),
  picture('icDiagnosisTopicA2', 24, 24, ability('clock-clockwise')),
  picture('icDiagnosisTopicA3', 24, 24, ability('chart-line-up')),
  picture('icDiagnosisTopicB1', 317, 142, lifeStages),
  picture(
    'icDiagnosisTopicB2',
    44,
    55,
    over(
      path('M22 54L12 38H32Z', '#F38A38'),
      circle(22, 22, 21, '#F38A38'),
      at(3, 3, 38, 38, over(disc(paint.white), inset(3, emoji('man-light')))),
    ),
  ),
  picture('icDiagnosisTopicC1', 335, 417, allocation),
]
