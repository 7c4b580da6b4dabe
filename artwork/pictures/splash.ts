/*
 * Draws the start-up logo, three short slogans and two full-screen guide pages. Each guide page
 * stacks a title, a line of text, a phone and some loose tiles on a glowing ground. The phones
 * show small imitation screens, `friends` and `plan`, which are built from text labels and boxes
 * at fixed positions. Those screens assume the inner size that `phone` leaves them, so the frame
 * and the screens have to change together.
 */
import {
  appIcon,
  at,
  type Drawing,
  disc,
  emoji,
  fill,
  icon,
  inset,
  letters,
  linear,
  over,
  paint,
  picture,
  raised,
} from '../kit'
import { circle, clipped, glow, heading, ring } from '../scenery'

// Start-up: the words over the opening picture, and the two pages of the first-run guide

const label = (
  x: number,
  y: number,
  width: number,
  text: string,
  size: number,
  color: string,
  weight: 400 | 600 = 400,
) => at(x, y, width, size + 4, letters(text, { size, color, weight, align: 'start' }))

/**
 * The guide gives the phone 214 by 440, and the inset of 7 leaves a screen of 200 by 426. The clip
 * rounds off the square corners of the screen's own fills, and the background fill shows wherever
 * the screen draws nothing.
 */
const phone = (screen: Drawing): Drawing =>
  raised(over(fill('#2B2D3C', 34), inset(7, clipped(28, over(fill(paint.background), screen)))), '#313345', 0.22, 8)

/**
 * `y` is the top of a row 50 high, and the hairline at 49.5 closes it from inside, so rows placed
 * 50 apart join without a gap. The name box ends at x 130 while the amount box begins at 100; they
 * stay apart only because one text starts at the left and the other ends at the right, so both
 * must be short. A change without a leading plus, even a zero, gets the negative colour.
 */
const friend = (y: number, face: string, name: string, kind: string, amount: string, change: string) =>
  at(
    0,
    y,
    200,
    50,
    over(
      fill(paint.white),
      at(12, 10, 30, 30, over(disc('#F5ECD8'), inset(4.5, emoji(face)))),
      label(50, 9, 80, name, 11.5, paint.title, 600),
      label(50, 26, 80, kind, 8.5, paint.subtitle),
      at(100, 9, 88, 16, letters(amount, { size: 11, weight: 600, align: 'end' })),
      at(
        100,
        26,
        88,
        12,
        letters(change, {
          size: 8.5,
          weight: 400,
          align: 'end',
          color: change.startsWith('+') ? paint.positive : paint.negative,
        }),
      ),
      at(50, 49.5, 150, 0.5, fill(paint.line)),
    ),
  )

/**
 * The first row starts at 156, below the summary that ends at 148, and the fifth ends at 406. That
 * leaves 20 of the 426 units of the screen, so a sixth row would be cut off.
 */
const friends: Drawing = over(
  at(0, 0, 200, 78, fill(paint.white)),
  label(14, 26, 80, '好友', 17, paint.title, 600),
  at(164, 29, 16, 16, icon('magnifying-glass', paint.content)),
  label(14, 54, 40, '公募', 11, paint.title, 600),
  label(52, 54, 40, '私募', 11, paint.contentLight),
  label(90, 54, 60, '核心客户', 11, paint.contentLight),
  at(18, 74, 14, 2, fill(paint.gold, 1)),
  at(
    8,
    86,
    184,
    62,
    over(
      fill(paint.slate, 8),
      label(12, 10, 90, '存量规模(元)', 8.5, '#D5D7E0'),
      label(12, 28, 110, '32,846,190', 16, paint.white, 600),
      label(124, 10, 60, '存量客户(人)', 8.5, '#D5D7E0'),
      label(124, 28, 60, '218', 16, '#E4D397', 600),
    ),
  ),
  friend(156, 'man-light', '欧阳震华', '稳健型', '1,286,400', '+12,864.20'),
  friend(206, 'woman-light', '林婉清', '平衡型', '862,150', '+3,020.11'),
  friend(256, 'man-beard-light', '赵一鸣', '积极型', '540,000', '-1,206.45'),
  friend(306, 'old-woman-light', '司马文', '稳健型', '318,776', '+860.00'),
  friend(356, 'woman-curly-hair-light', '陈思远', '保守型', '120,500', '+88.12'),
)

/**
 * Positions are those of the whole screen, with no box of its own. The name's box is 10 + 4 = 14
 * high, like the value's, which keeps both on one line. Callers place steps 28 apart, so the rule
 * at `y` + 21 leaves 7 before the next.
 */
const step = (y: number, name: string, value: string) =>
  over(
    label(20, y, 80, name, 10, paint.contentLight),
    at(100, y, 80, 14, letters(value, { size: 11, weight: 600, align: 'end' })),
    at(20, y + 21, 160, 0.5, fill(paint.line)),
  )

/**
 * The advice card spans y 122 to 178 and laps over the blue header that ends at 150, so it must
 * follow the header. The progress bar is not computed from the percentage: 116 of 160 is about
 * 72%, and both have to be edited together.
 */
const plan: Drawing = over(
  at(0, 0, 200, 150, fill(paint.planning)),
  circle(176, 20, 60, '#FFFFFF1F'),
  at(0, 24, 200, 20, letters('养老计划', { size: 13, weight: 600, color: paint.white })),
  label(16, 60, 140, '预计您的养老金缺口', 9.5, '#FFFFFFE6'),
  label(16, 76, 140, '186.40', 27, paint.white, 600),
  label(112, 90, 40, '万元', 11, paint.white),
  at(
    8,
    122,
    184,
    56,
    over(
      fill(paint.white, 10),
      at(10, 12, 32, 32, emoji('robot')),
      at(50, 10, 124, 36, fill('#EEF3FF', 8)),
      label(58, 12, 116, '从现在开始准备', 10, paint.title, 600),
      label(58, 28, 116, '每月只需3,000元', 9.5, paint.primaryBlue),
    ),
  ),
  at(8, 186, 184, 164, fill(paint.white, 10)),
  label(20, 196, 100, '投资计划', 12, paint.title, 600),
  step(222, '首笔投资', '50,000 元'),
  step(250, '每月定投', '3,000 元'),
  step(278, '投资期限', '20 年'),
  at(20, 314, 160, 6, fill('#E3EAFB', 3)),
  at(20, 314, 116, 6, fill(linear(['#7ECBFF', '#6080EF']), 3)),
  label(20, 326, 80, '目标完成度', 9, paint.contentLight),
  at(100, 326, 80, 13, letters('72%', { size: 10, weight: 600, color: paint.primaryBlue, align: 'end' })),
  at(
    12,
    366,
    176,
    32,
    over(fill(paint.planning, 16), letters('生成方案', { size: 12, weight: 600, color: paint.white })),
  ),
)

/** Things around the phone, each on a small white tile. */
const tile = (x: number, y: number, size: number, thing: string) =>
  at(
    x,
    y,
    size,
    size,
    raised(over(fill(paint.white, size * 0.28), inset(size * 0.2, emoji(thing))), '#313345', 0.16, 5),
  )

/**
 * A page of the guide. Its lowest part is free for the dots and the button, and its edges are white like the screen.
 */
const page = (title: string, text: string, ink: string, light: string, ...things: Drawing[]) =>
  over(
    fill(paint.white),
    glow(188, 400, 187, light, 0.95),
    ring(188, 400, 150, `${light}99`, 1.5),
    at(0, 74, 375, 44, letters(title, { size: 31, color: ink })),
    at(0, 124, 375, 24, letters(text, { size: 16, weight: 400, color: paint.contentLight })),
    ...things,
  )

/**
 * Three characters of 27 with a spacing of 2 take about 87 of the 88 units, so a longer text needs
 * a smaller size or a wider picture.
 */
const words = (key: string, text: string) =>
  picture(
    key,
    88,
    30,
    letters(text, { size: 27, color: linear(['#7A5312', '#4A330A'], 20), align: 'start', spacing: 2 }),
  )

/**
 * The tiles are passed after the phone because they lap over its edges: the cake spans x 28 to 90,
 * and the phone begins at 80. The light colour must be six-digit hex, since `page` appends alpha
 * digits to it, while the ink may also be a gradient.
 */
export const pictures = [
  picture(
    'icSplashLogoNew',
    106,
    38,
    over(
      at(0, 4, 30, 30, appIcon),
      at(37, 0, 69, 38, letters('Orvela', { size: 20, align: 'start', color: paint.brand })),
    ),
  ),
  words('icSplashText1', '更专业'),
  words('icSplashText2', '更贴心'),
  words('icSplashText3', '更长久'),
  picture(
    'icSplashGuideOne',
    375,
    812,
    page(
      '每位好友，都在心上',
      '资产、动态、生日，一目了然',
      heading,
      '#F6E3B0',
      at(80, 184, 214, 440, phone(friends)),
      tile(28, 250, 62, 'birthday-cake'),
      tile(286, 330, 66, 'chart-increasing'),
      tile(24, 480, 58, 'bell'),
    ),
  ),
  picture(
    'icSplashGuideTwo',
    375,
    812,
    page(
      '智能规划，一键生成',
      '教育、养老、财富自由，心中有数',
      linear(['#3F7FD6', '#5F6FEE'], 10),
      '#CFE0FF',
      at(80, 184, 214, 440, phone(plan)),
      tile(24, 290, 64, 'graduation-cap'),
      tile(288, 250, 62, 'house-with-garden'),
      tile(290, 470, 60, 'sailboat'),
    ),
  ),
]
