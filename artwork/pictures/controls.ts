/*
 * Draws the buttons, state marks, labels and list helpers, along with the larger pictures for
 * sharing articles and the steps of a fund. Small helpers turn an icon name into a finished
 * picture or a pair of them, and the exported list collects the results. Everything is built while
 * the module loads, so constants must be declared before the first call that reaches them. The
 * guide for sharing is a single large drawing whose parts are aligned by hand.
 */
import {
  at,
  type Drawing,
  disc,
  emoji,
  fill,
  frame,
  icon,
  inset,
  letters,
  linear,
  over,
  paint,
  picture,
  raised,
  stroke,
} from '../kit'
import { circle, hills, ring } from '../scenery'

// Buttons, marks and small helpers of lists and forms

const square = (key: string, size: number, draw: Drawing) => picture(key, size, size, draw)

/** A round mark for a state, such as done or failed. */
const mark = (name: string, color: string) => over(disc(color), inset(4, icon(name, paint.white, 'bold')))

/** A label in the right upper corner of a card. */
const cornerLabel = (text: string, color: string) =>
  over(fill(color, [0, 8, 0, 10]), letters(text, { size: 12, color: paint.white, weight: 600 }))

/**
 * Returns two pictures, outlined for the normal state and filled for the selected one, so the list
 * has to spread the result. The suffixes are added to the key: icCustomer gives icCustomerNormal
 * and icCustomerSelected.
 */
const tab = (key: string, name: string) => [
  square(`${key}Normal`, 24, icon(name, paint.content)),
  square(`${key}Selected`, 24, icon(name, paint.primary, 'fill')),
]

// A white tile's icon: a gold sign with a light golden body
const tile = (key: string, name: string) => square(key, 27, icon(name, paint.primary, 'duotone'))

// Instructions for sharing an article, with a drawing of a phone

const textLines = (x: number, y: number, widths: number[]) =>
  widths.map((width, index) => at(x, y + index * 13, width, 6, fill('#E6E7ED', 3)))

/**
 * One entry of the share sheet. The tile of 38 is centred in the width of 44, and its inset of 9
 * leaves 20 for the icon. One color serves both icon and label, which lets the guide highlight a
 * single entry.
 */
const sheetAction = (x: number, y: number, name: string, label: string, color: string = paint.contentLight) =>
  at(
    x,
    y,
    44,
    62,
    over(
      at(3, 0, 38, 38, over(fill('#F6F6F9', 10), inset(9, icon(name, color)))),
      at(0, 44, 44, 12, letters(label, { size: 10, weight: 400, color })),
    ),
  )

/**
 * Calls circleWith, which is declared below it. This works because pointer first runs in
 * sharingGuide, after both constants exist; moving the guide above circleWith would throw an error
 * on loading.
 */
const pointer = (x: number, y: number, step: string) =>
  circleWith(x, y, 11, letters(step, { size: 13, color: paint.white, weight: 600 }))

/**
 * Here x and y are the centre, not the corner as with at. A radius of 11 around 257, 103 gives a
 * box of 22 that starts at 246, 92.
 */
const circleWith = (x: number, y: number, radius: number, draw: Drawing) =>
  at(x - radius, y - radius, radius * 2, radius * 2, over(disc(paint.warning), draw))

/**
 * Laid out for 314 by 484. The phone begins at x 28 and is 258 wide, and its border of 7 leaves a
 * screen from 35 to 279. The share sheet fills exactly that width and ends at 453, the lower edge
 * of the screen. The ring and the first pointer share the centre of the menu icon at x 257; the
 * frame and the second pointer share x 184, the middle of the link entry. Moving one of these
 * means moving its partners.
 */
const sharingGuide: Drawing = over(
  fill(paint.background, 20),
  at(28, 24, 258, 436, raised(over(fill('#313345', 30), inset(7, fill(paint.white, 24))), '#313345', 0.2, 5)),
  at(121, 36, 72, 10, fill('#313345', 5)),
  at(46, 62, 18, 18, icon('x', paint.content)),
  at(100, 62, 114, 18, letters('文章详情', { size: 13, weight: 600 })),
  at(246, 60, 22, 22, icon('dots-three', paint.title, 'bold')),
  ring(257, 71, 17, paint.warning, 2),
  pointer(257, 103, '1'),
  at(50, 106, 150, 12, fill('#C9CAD4', 4)),
  at(50, 126, 96, 8, fill('#E6E7ED', 4)),
  at(50, 148, 214, 92, over(fill(linear(['#F7E7BF', '#EBD08C'], 30), 8), at(76, 18, 60, 60, emoji('newspaper')))),
  ...textLines(50, 254, [214, 214, 196, 208, 120]),
  at(35, 316, 244, 137, over(fill('#F0F1F5', [14, 14, 24, 24]), inset(10, fill(paint.white, 12), 12))),
  sheetAction(52, 342, 'chat-circle', '发送好友'),
  sheetAction(107, 342, 'star', '收藏'),
  sheetAction(162, 342, 'link-simple', '复制链接', paint.warning),
  sheetAction(217, 342, 'text-aa', '字体'),
  at(160, 336, 48, 66, frame(paint.warning, 10, 2)),
  pointer(184, 420, '2'),
)

/**
 * Some boxes are larger than what they show. The button of btnInviteShare is 50 high in a picture
 * of 66.5, which leaves 13.5 below it for the shadow. The dashed border of icAddPersonalStyle
 * starts at 0.5 and is 342 wide, so its stroke of 1 stays inside the 343. The empty checkbox
 * icCustomerUncheck is a frame with a radius of half its size, hence a circle. The last entries
 * can call fundProcess before its declaration because function declarations are hoisted.
 */
export const pictures = [
  square('btnCustomerAdd', 20, mark('plus', paint.gold)),
  square('btnCustomerDelete', 20, mark('minus', paint.positive)),
  picture(
    'btnInviteShare',
    225,
    66.5,
    at(
      6,
      3,
      213,
      50,
      raised(
        over(fill(paint.gold, 25), letters('分享给好友', { size: 18, color: '#4A330A', weight: 600 })),
        '#000000',
        0.3,
        4,
      ),
    ),
  ),

  square('iconSuccess', 18, mark('check', '#2FA37C')),
  square('iconProcess', 18, mark('clock', '#E0A93A')),
  square('iconChedan', 18, mark('arrow-u-up-left', paint.placeholderGrey)),
  picture(
    'iconPrivateWhiteListPassTest',
    180,
    130,
    over(
      circle(90, 66, 60, '#FBF1D9'),
      at(46, 20, 88, 88, emoji('trophy')),
      at(6, 20, 44, 44, emoji('party-popper')),
      at(138, 66, 34, 34, emoji('sparkles')),
    ),
  ),
  picture(
    'iconPrivateWhiteListUnPassTest',
    180,
    130,
    over(
      circle(90, 66, 60, '#ECECF1'),
      at(46, 22, 84, 84, emoji('open-book')),
      at(112, 14, 44, 44, emoji('light-bulb')),
      at(22, 68, 42, 42, emoji('pencil')),
    ),
  ),

  square('icAdd', 30, icon('plus', paint.placeholderGrey)),
  picture(
    'icAddPersonalStyle',
    343,
    192,
    over(
      fill('#F9F9FB', 8),
      () =>
        `<rect x=".5" y=".5" width="342" height="191" rx="7.5" fill="none" stroke="#C9CAD4" stroke-dasharray="6 5"/>`,
      at(149, 56, 45, 45, icon('camera-plus', paint.primary, 'light')),
      at(0, 112, 343, 22, letters('上传个人风采照片', { size: 14, weight: 400, color: paint.contentLight })),
    ),
  ),
  picture(
    'icAddPlanBtn',
    140,
    44,
    over(
      fill(paint.planning, 22),
      at(24, 12, 20, 20, icon('plus', paint.white, 'bold')),
      at(48, 0, 70, 44, letters('新增计划', { size: 16, color: paint.white, weight: 600, align: 'start' })),
    ),
  ),

  picture('icAppointRaise', 54, 22, cornerLabel('发售中', linear(['#C69B3A', '#DDB964']))),
  picture('icAppointProcessing', 54, 22, cornerLabel('运作中', paint.planning)),
  picture('icAppointFully', 54, 22, cornerLabel('已募满', linear(['#8E90A2', '#ABADBB']))),

  square('icClose', 20, icon('x', paint.title)),
  // With a margin, since a narrow box would cut off their sides
  square('icCloseBlue', 15, inset(1, icon('x', paint.primaryBlue, 'bold'))),
  square('icCloseOrange', 15, inset(1, icon('x', paint.warning, 'bold'))),

  ...tab('icCustomer', 'users'),
  square('icCustomerEdit', 20, icon('pencil-simple-line', paint.primary)),
  square('icCustomerFilter', 20, icon('sliders-horizontal', paint.content)),
  square('icCustomerInvest', 20, icon('chart-line-up', paint.primary)),
  square('icCustomerPicture', 20, icon('image', paint.content)),
  square('icCustomerUncheck', 20, frame(paint.placeholderGrey, 10, 1.5)),
  picture(
    'icCustomerHeaderBg',
    375,
    200,
    over(
      fill(paint.slate),
      ring(330, 30, 60, '#E4D39740'),
      ring(330, 30, 110, '#E4D39726'),
      at(0, 110, 375, 90, hills(0.5, 0.3, '#FFFFFF0D')),
    ),
  ),

  picture('icArticleArrowRight', 11, 12, stroke('M1.5 6H9.3M5.8 2.4L9.5 6L5.8 9.6', paint.primary, 1.6)),
  picture('icArticleGuidelines', 314, 484, sharingGuide),
  picture(
    'icArticleShareTopIcon',
    353,
    107,
    over(
      fill(linear(['#F9ECCB', '#F1D999'], 15)),
      circle(300, 20, 80, '#FFFFFF4D'),
      at(0, 60, 353, 47, hills(0.45, 0.4, '#FFFFFF66')),
      at(0, 70, 353, 37, hills(0.5, -0.35, paint.white)),
      at(25, 18, 200, 36, letters('好文分享', { size: 28, align: 'start', color: '#6B4A12' })),
      at(262, 12, 64, 64, emoji('newspaper')),
    ),
  ),
  picture(
    'icArticleShareBottomIcon',
    353,
    118,
    over(
      at(0, 56, 353, 62, hills(0.4, 0.3, linear(['#F9ECCB', '#F1D999'], 15))),
      at(0, 74, 353, 44, hills(0.5, -0.35, '#FFFFFF59')),
      // The app shows the QR code beside these texts.
      at(25, 10, 173, 22, letters('长按识别二维码', { size: 14, align: 'end', weight: 600 })),
      at(
        25,
        32,
        173,
        18,
        letters('阅读更多精选文章', { size: 12, align: 'end', weight: 400, color: paint.contentLight }),
      ),
    ),
  ),

  square('icAssistant', 44, emoji('robot')),
  square('icAssistantAdd', 28, icon('plus-circle', paint.content)),
  tile('icAssistantPoster', 'image-square'),
  tile('icAssistantLink', 'link-simple'),
  tile('icAssistantCard', 'identification-card'),
  tile('icAssistantPrivateFund', 'package'),

  // Funds
  square(
    'icFundChartFullBtn',
    39,
    inset(5, raised(over(disc(paint.white), inset(7, icon('corners-out', paint.content))), '#313345', 0.2, 2)),
  ),
  square('icFundDetailZixun', 16, icon('newspaper', paint.primary, 'fill')),
  square('icFundHeadTopIcon', 16, icon('push-pin', '#E4D397', 'fill')),
  ...[1, 2, 3].map((stage) => picture(`icFundProcess${stage}`, 351, 16, fundProcess(stage))),
]

/** Four steps across the width. The app writes their names below. The line to the next step fades out. */
function fundProcess(stage: number): Drawing {
  // The centres of the steps. The first and last are also the ends of the grey line below, 14 and
  // 14 + 309 = 323, so they must change together.
  const steps = [14, 108, 215, 323]
  // Alpha digits and an opacity are added to the first color, so it must remain a six-digit hex
  // value.
  const [done, open] = ['#58B99A', '#DCDDE4']
  // The stage counts the finished steps and must be 1 to 3, since it is also the index of the next
  // step. For stage 2 the green line runs from 14 to 215, the steps at 14 and 108 are green, and
  // those at 215 and 323 stay grey. The circles come last and cover the line, whose middle is at
  // their centre, y 8.
  return over(
    at(14, 7, 309, 2, fill(open)),
    at(14, 7, steps[stage]! - 14, 2, fill(linear([done, done, `${done}/0.25`]))),
    ...steps.map((x, index) =>
      index < stage ? over(circle(x, 8, 7, `${done}40`), circle(x, 8, 4.5, done)) : circle(x, 8, 4.5, open),
    ),
  )
}
