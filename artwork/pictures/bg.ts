/*
 * Draws the large backgrounds of pages and cards, from the login page to the invitation and the
 * examination. Each scene is a stack of layers, with the ground first and texts and symbols after
 * it, so the order of the arguments of over decides what covers what. Shared helpers supply golden
 * orbits, confetti, networks of points and account rows, and the list at the end places them by
 * fixed coordinates in the box of each picture. Some pictures have no ground of their own, such as
 * bgSmartInvestAdvise and bgPartnerMiddle, and let the page show through.
 */
import {
  at,
  type Drawing,
  emoji,
  faded,
  fill,
  frame,
  icon,
  letters,
  linear,
  over,
  paint,
  path,
  picture,
  raised,
  rotated,
  stroke,
} from '../kit'
import { circle, clipped, glow, hills, ring } from '../scenery'

/**
 * Must stay a plain six-digit hex value, because other code adds to it: two alpha digits for rings
 * and frames, or a slash and an opacity inside gradients. In orbits the added digits fall from 55
 * to 18, so the four rings fade from about 33% to 9% as their radius grows. With a step of 46
 * these radii are 46, 92, 138 and 184, and the glow reaches as far as the third ring.
 */
const gold = '#E4D397'
/**
 * Only the solid uses refer to this constant. The transparent versions, as in bgSmartInvestAdvise,
 * spell out the same hex value, so a new color has to be entered there too.
 */
const sky = '#59AFDB'
/**
 * Used for the button bgVqButton. The rings of bgVqEntryNew repeat this hex value with their own
 * alpha digits and do not follow a change here.
 */
const violet = '#5F6FEE'

/** Dark ground under white and gold text: large golden orbits around a corner. */
const orbits = (x: number, y: number, step: number): Drawing =>
  over(
    fill(paint.slate),
    glow(x, y, step * 3, gold, 0.22),
    ...[1, 2, 3, 4].map((turn) => ring(x, y, turn * step, `${gold}${['55', '3A', '28', '18'][turn - 1]}`, 1.2)),
  )

/**
 * Each piece is given as x, y and a turn in degrees, where x and y are the upper left corner of
 * its 9 by 5 box before it is turned. The index runs through the five colors again and again, so
 * the ten pieces of the birthday picture use each color twice. The remainder stays between 0 and
 * 4, which is why the lookup can be marked as present.
 */
const confetti = (pieces: [number, number, number][]): Drawing =>
  over(
    ...pieces.map(([x, y, turn], index) =>
      at(x, y, 9, 5, rotated(turn, fill(['#E0765A', '#3F66E0', '#2FA37C', '#FFFFFF', '#8A6FE8'][index % 5]!, 1.5))),
    ),
  )

/** Points joined by lines, faint enough to read white text on. */
const network = (points: [number, number][]): Drawing =>
  over(
    stroke(`M${points.map((point) => point.join(' ')).join('L')}`, '#FFFFFF1A', 1),
    ...points.map(([x, y], index) => circle(x, y, index % 3 ? 2 : 3.5, '#FFFFFF2E')),
  )

/** A card with a notch at either side, above its last line. */
const ticket = `M16 0H262A16 16 0 0 1 278 16V325A9 9 0 0 0 278 343V376A16 16 0 0 1 262 392
  H16A16 16 0 0 1 0 376V343A9 9 0 0 0 0 325V16A16 16 0 0 1 16 0Z`

/**
 * One row of an account, laid out for a box of 339 by 80. The colored square of 52 has a radius of
 * 26, which makes it a circle, and 14 units above and below it centre it in the height. The emoji
 * of 32 sits in it with 10 units on each side. Both texts start at x 84, and the longer box ends
 * at 314, so a long text has little room to grow.
 */
const account = (title: string, text: string, thing: string, color: string) =>
  over(
    fill('#FFFFFF', 14),
    at(16, 14, 52, 52, over(fill(color, 26), at(10, 10, 32, 32, emoji(thing)))),
    at(84, 14, 200, 28, letters(title, { size: 18, align: 'start', weight: 600 })),
    at(84, 42, 230, 22, letters(text, { size: 13, align: 'start', weight: 400, color: paint.contentLight })),
  )

/**
 * Several scenes depend on sums that must be kept. In bgSplash each range of hills starts lower
 * but ends at 692, as in 250 + 442 and 500 + 192, so no gap opens at the bottom. The account rows
 * of bgDiagnosisTopicNew are 94 apart and 80 high, which leaves 14 between them. The dashed line
 * of bgInviteContent lies at 334, halfway between the ends of the ticket's notches at 325 and 343,
 * so both must move together. The networks start and end outside the picture, so their lines run
 * off its edges.
 */
export const pictures = [
  picture(
    'bgLogin',
    375,
    321,
    over(
      fill(paint.white),
      glow(330, 10, 290, '#F2D285', 0.5),
      glow(40, -30, 190, '#F7E3B4', 0.45),
      circle(330, 10, 120, '#FFFFFF40'),
    ),
  ),
  picture(
    'bgSplash',
    375,
    692,
    over(
      fill(linear(['#F6E6BC', '#FDF6E3', '#FFFFFF'], 90)),
      glow(110, 190, 190, '#FFFFFF', 0.9),
      circle(110, 190, 62, linear(['#E9CB7D', '#F6E5B5'], 60)),
      at(0, 250, 375, 442, hills(0.1, 0.16, linear(['#EBD394', '#F9EFD2'], 90))),
      at(0, 320, 375, 372, hills(0.16, -0.13, linear(['#D9B45C', '#F3E0AE'], 90))),
      at(0, 420, 375, 272, hills(0.14, 0.12, linear(['#5A5D78', '#A6A8BA', '#FFFFFF'], 90))),
      at(0, 500, 375, 192, hills(0.2, -0.14, linear(['#FFFFFF/0.55', '#FFFFFF', '#FFFFFF'], 90))),
    ),
  ),
  picture(
    'bgAssistant',
    375,
    487,
    over(
      fill(linear(['#CFE3FB', '#E6EEFB', paint.background], 90)),
      circle(335, 60, 130, linear(['#FFFFFF/0.7', '#FFFFFF/0'], 120)),
      circle(20, 210, 100, linear(['#FFFFFF/0.6', '#FFFFFF/0'], 60)),
    ),
  ),
  picture(
    'bgBirthday',
    335,
    258,
    over(
      fill(linear(['#FFF1D2', '#FFD896'], 90)),
      circle(168, 300, 200, '#FFFFFF40'),
      circle(168, 300, 140, '#FFFFFF59'),
      at(0, 34, 335, 48, letters('生日快乐', { size: 40, color: linear(['#A5561F', '#D9822B'], 0), spacing: 4 })),
      at(14, 92, 62, 62, rotated(-10, emoji('balloon'))),
      at(262, 84, 56, 56, rotated(12, emoji('balloon'))),
      at(22, 178, 58, 58, emoji('wrapped-gift')),
      at(256, 180, 56, 56, emoji('birthday-cake')),
      confetti([
        [34, 30, 30],
        [60, 62, -20],
        [288, 28, 50],
        [270, 60, 10],
        [92, 18, 70],
        [236, 20, -40],
        [166, 14, 15],
        [94, 178, -30],
        [232, 170, 60],
        [12, 70, 10],
      ]),
    ),
  ),
  picture('bgCorvane', 375, 140, over(orbits(350, 130, 46), at(0, 60, 375, 80, hills(0.5, 0.3, '#FFFFFF0D')))),
  picture('bgDetail', 375, 180, over(orbits(330, 0, 52), at(0, 90, 375, 90, hills(0.5, -0.3, '#FFFFFF0A')))),

  // Planning
  picture(
    'bgDiagnosisTopicNew',
    375,
    695,
    over(
      fill(linear([sky, '#4C7BE3', paint.primaryBlue], 80)),
      circle(340, 90, 150, '#FFFFFF14'),
      circle(20, 330, 120, '#FFFFFF0F'),
      at(28, 104, 319, 46, letters('家庭财富', { size: 40, align: 'start', color: paint.white })),
      at(28, 154, 319, 46, letters('综合管理账户', { size: 40, align: 'start', color: paint.white })),
      at(
        28,
        206,
        319,
        24,
        letters('一家人的钱，分好工再出发', { size: 15, align: 'start', weight: 400, color: '#FFFFFFD9' }),
      ),
      at(207, 236, 150, 150, emoji('house-with-garden')),
      at(30, 290, 62, 62, emoji('man-light')),
      at(86, 290, 62, 62, emoji('woman-light')),
      at(142, 306, 46, 46, emoji('girl-light')),
      at(18, 372, 339, 80, raised(account('灵活取用', '日常开支，随用随取', 'money-bag', '#FFF1EA'))),
      at(18, 466, 339, 80, raised(account('稳健增值', '控制风险，稳步积累', 'shield', '#FFF9E2'))),
      at(18, 560, 339, 80, raised(account('追求收益', '长期投资，分享成长', 'chart-increasing', '#E2EAFF'))),
    ),
  ),
  picture(
    'bgFreedom',
    375,
    1481.5,
    over(
      fill(linear([sky, '#4787EC', '#3665EE', '#3665EE'], 90)),
      circle(330, 130, 170, '#FFFFFF1A'),
      circle(330, 130, 110, '#FFFFFF1A'),
      circle(10, 460, 150, '#FFFFFF0D'),
      circle(390, 800, 180, '#FFFFFF0A'),
    ),
  ),
  picture(
    'bgSmartInvestAdvise',
    375,
    325,
    over(
      circle(330, 70, 120, linear(['#59AFDB/0.4', '#59AFDB/0'], 120)),
      ring(330, 70, 80, '#FFFFFF1F'),
      ring(330, 70, 120, '#FFFFFF14'),
      network([
        [-6, 130],
        [48, 96],
        [112, 128],
        [170, 74],
        [236, 112],
        [296, 52],
        [380, 92],
      ]),
      network([
        [-6, 290],
        [70, 250],
        [150, 300],
        [228, 246],
        [300, 286],
        [382, 236],
      ]),
    ),
  ),
  picture(
    'bgVqEntryNew',
    540,
    812,
    over(
      fill(linear(['#BFE0F6', '#DCE8FD', '#F4F7FF', '#FFFFFF'], 90)),
      glow(270, 340, 260, '#FFFFFF', 0.95),
      ring(270, 340, 130, '#5F6FEE26', 1.5),
      ring(270, 340, 190, '#5F6FEE1C', 1.5),
      ring(270, 340, 255, '#5F6FEE12', 1.5),
      circle(178, 248, 7, '#59AFDB99'),
      circle(436, 430, 9, '#5F6FEE66'),
      circle(150, 487, 6, '#E0A93A99'),
      circle(398, 200, 5, '#E0A93A80'),
      at(0, 560, 540, 252, hills(0.2, 0.1, linear(['#D5E4FF', '#FFFFFF'], 90))),
      at(0, 610, 540, 202, hills(0.2, -0.1, linear(['#FFFFFF/0.7', '#FFFFFF'], 90))),
    ),
  ),
  picture(
    'bgVqButton',
    187,
    87,
    over(
      at(18, 56, 151, 26, glow(75, 13, 13, violet, 0)),
      at(12, 14, 163, 60, fill(linear([sky, violet], 0), 30)),
      at(12, 8, 163, 59, over(fill(linear(['#FFFFFF', '#D4E6FF'], 90), 29.5), frame('#FFFFFF', 29.5, 2))),
    ),
  ),

  // Partners: the page between the pictures is dark slate
  picture(
    'bgPartner',
    375,
    375,
    over(
      orbits(188, 188, 50),
      at(78, 100, 120, 120, emoji('man-office-worker-light')),
      at(178, 100, 120, 120, emoji('woman-office-worker-light')),
      at(146, 212, 84, 84, emoji('handshake')),
    ),
  ),
  picture(
    'bgPartnerTop',
    375,
    260,
    over(
      fill(linear(['#4A4D66', paint.brand, paint.brand], 90)),
      ring(330, 20, 60, `${gold}40`),
      ring(330, 20, 100, `${gold}26`),
      at(12, 126, 351, 126, over(fill(linear(['#4B4E68', '#3A3D53'], 30), 12), frame(`${gold}59`, 12, 1))),
    ),
  ),
  picture('bgPartnerMiddle', 375, 240, over(glow(60, 120, 118, gold, 0.12), ring(20, 120, 112, `${gold}1F`))),
  picture(
    'bgPartnerBottom',
    375,
    180,
    over(
      hills(0.35, 0.2, linear([`${gold}/0.14`, `${gold}/0.02`], 90)),
      hills(0.6, -0.2, linear([`${gold}/0.16`, `${gold}/0.04`], 90)),
    ),
  ),
  picture(
    'bgStudioPartner',
    351,
    193,
    clipped(
      12,
      over(
        fill(linear(['#F9ECC8', '#E3C377'], 25)),
        circle(300, 20, 90, '#FFFFFF33'),
        at(20, 18, 200, 36, letters('寻找合伙人', { size: 28, align: 'start', color: '#5F430F' })),
        at(20, 54, 200, 20, letters('一起经营，一起成长', { size: 13, align: 'start', weight: 400, color: '#7A5A20' })),
        at(244, 2, 92, 92, emoji('handshake')),
        at(10, 88, 331, 95, fill('#FFFFFFE0', 10)),
      ),
    ),
  ),
  picture(
    'bgPartnerTitle',
    188,
    24,
    over(
      letters('同心同行', { size: 16, color: paint.gold, spacing: 2 }),
      at(6, 11.5, 44, 1.2, fill(linear([`${gold}/0`, gold]))),
      at(138, 11.5, 44, 1.2, fill(linear([gold, `${gold}/0`]))),
    ),
  ),

  // The invitation that is saved as a picture
  picture(
    'bgInvestContent',
    375,
    812,
    over(
      orbits(350, 40, 70),
      at(0, 560, 375, 252, hills(0.3, 0.15, '#FFFFFF0A')),
      at(0, 620, 375, 192, hills(0.3, -0.15, `${gold}1F`)),
    ),
  ),
  picture(
    'bgInviteContent',
    278,
    392,
    over(
      path(ticket, linear(['#FFF6DE', '#FFFFFF', '#FFFFFF'], 90)),
      () => `<path d="M16 334H262" stroke="${gold}" stroke-dasharray="5 4"/>`,
    ),
  ),

  // The private-fund examination
  picture(
    'bgPrivateWhiteListEnterMain',
    375,
    300,
    over(
      fill(linear(['#F7E7BF', '#FDF6E4', '#FFFFFF'], 90)),
      circle(330, 70, 120, '#FFFFFF66'),
      circle(20, 190, 90, '#FFFFFF59'),
    ),
  ),
  picture(
    'bgPrivateWhiteListEnterTop',
    200,
    130,
    over(
      glow(100, 72, 66, '#E9CB7D', 0.5),
      at(52, 18, 96, 104, raised(over(fill('#FFFFFF', 10), at(0, 0, 96, 18, fill(paint.gold, [10, 10, 0, 0]))))),
      ...[0, 1, 2].map((line) =>
        at(
          64,
          48 + line * 21,
          72,
          12,
          over(
            at(0, 0, 12, 12, icon('check-circle', '#2FA37C', 'fill')),
            at(18, 4, [54, 40, 48][line]!, 4, fill('#E6E7ED', 2)),
          ),
        ),
      ),
      at(8, 50, 62, 62, emoji('graduation-cap')),
      at(132, 62, 56, 56, emoji('pencil')),
      faded(0.9, at(150, 14, 24, 24, emoji('sparkles'))),
    ),
  ),
]
