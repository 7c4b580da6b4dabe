/*
 * Draws the still lifes for empty lists and the icons, plan scenes and card grounds of the home
 * tab, and exports them with their keys and sizes. The two local helpers cover the repeated
 * layouts: one puts a single emoji on a fixed backdrop, the other puts several emoji on an oval of
 * ground that follows the size of the picture. Larger cards are composed in place from parts of
 * the kit and the scenery module, inside clipped, because their circles and glows reach past the
 * edges. Parts are painted in the order in which they are listed, so what comes later stands in
 * front.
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
  rotated,
} from '../kit'
import { circle, clipped, glow, hills, ring } from '../scenery'

// The home tab, and what stands in for missing content

/** A thing on soft ground, where a list has nothing to show. */
const stillLife =
  (thing: string): Drawing =>
  (width, height) =>
    over(
      circle(60, 46, 42, '#F0F1F6'),
      circle(106, 22, 5, '#E6E7EF'),
      circle(12, 62, 4, '#E6E7EF'),
      circle(20, 18, 3, '#EADBB8'),
      () => `<ellipse cx="60" cy="85" rx="40" ry="6" fill="#E3E4EC"/>`,
      at(26, 14, 68, 68, emoji(thing)),
    )(width, height)

/** People and things of a plan, in the lower right corner of its card. */
const scene = (ground: string, ...things: [string, number, number, number][]): Drawing =>
  over(
    (width, height) => `<ellipse cx="${width / 2}" cy="${height - 9}" rx="${width * 0.48}" ry="8" fill="${ground}"/>`,
    ...things.map(([name, x, y, size]) => at(x, y, size, size, emoji(name))),
  )

/**
 * Still lifes need 120 by 94, since their emoji is placed at 26 to 94 across, around the middle at
 * 60. In a scene each entry reads name, x, y, size, and its order is its depth: the umbrella of
 * icHomeSecurity comes first and so stands behind the three people. The oval there is centred at
 * 87 - 9 = 78 with a half height of 8, so it ends 1 unit above the lower edge. In
 * icHomeWealthAdvisorBg the frame repeats the clip's radius of 10 so that both follow the same
 * corners, and the hills start at 200 and end at 367, the card's height.
 */
export const pictures = [
  picture('icDefaultSofa', 120, 94, stillLife('couch-and-lamp')),
  picture('icDefaultMagnify', 120, 94, stillLife('magnifying-glass-tilted-left')),
  picture('icDefaultTelescope', 120, 94, stillLife('telescope')),
  picture('icDefaultUfo', 120, 94, stillLife('flying-saucer')),

  picture('icHomeNormal', 24, 24, icon('house', paint.content)),
  picture('icHomeSelected', 24, 24, icon('house', paint.primary, 'fill')),
  picture('icHomeNotice', 16, 16, icon('speaker-high', paint.warning, 'fill')),
  picture('icHomeToolMore', 40, 30, icon('squares-four', paint.gold, 'fill')),
  picture('icHomeActivityClose', 15, 15, over(disc('#00000073'), inset(4, icon('x', paint.white, 'bold')))),

  picture(
    'icHomeSecurity',
    99,
    87,
    scene(
      '#DCE6FF',
      ['umbrella', 22, 0, 62],
      ['man-light', 6, 40, 36],
      ['woman-light', 36, 40, 36],
      ['girl-light', 64, 46, 30],
    ),
  ),
  picture(
    'icHomeEducation',
    87,
    101,
    scene('#DCE6FF', ['woman-student-light', 10, 22, 68], ['books', 46, 54, 40], ['pencil', 2, 62, 28]),
  ),
  picture(
    'icHomePension',
    90,
    101,
    scene(
      '#F3E3B8',
      ['sun', 58, 2, 28],
      ['old-man-light', 2, 36, 50],
      ['old-woman-light', 40, 36, 50],
      ['potted-plant', 30, 68, 30],
    ),
  ),
  picture(
    'icHomeFinancial',
    95,
    111,
    scene('#F3E3B8', ['palm-tree', 4, 20, 78], ['money-bag', 48, 58, 44], ['coin', 4, 80, 22], ['coin', 70, 22, 18]),
  ),

  picture('icHomeArticleBg', 95, 81, scene('#F3E3B8', ['newspaper', 14, 6, 66], ['pencil', 56, 38, 34])),
  picture('icHomeVideoBg', 95, 81, scene('#DCE6FF', ['clapper-board', 14, 6, 66], ['play-button', 58, 44, 28])),
  picture(
    'icHomeMiniAd',
    82,
    85,
    over(
      glow(41, 38, 41, '#F3C96B', 0.6),
      at(11, 0, 60, 60, raised(emoji('bank'), '#7A5312', 0.3, 2)),
      at(
        4,
        58,
        74,
        24,
        raised(
          over(
            fill(linear(['#E0765A', '#D0392E']), 12),
            letters('开户指引', { size: 13, color: paint.white, weight: 600 }),
          ),
          '#7A1F17',
          0.3,
          1.5,
        ),
      ),
    ),
  ),
  picture(
    'icHomeTodoBg',
    351,
    112.4,
    clipped(
      [8, 8, 0, 0],
      over(
        fill(linear(['#DCE9FF', '#EEF3FF', '#FFFFFF'], 90)),
        circle(310, 10, 70, linear(['#FFFFFF/0.8', '#FFFFFF/0'], 90)),
        circle(250, -20, 60, linear(['#FFFFFF/0.7', '#FFFFFF/0'], 90)),
      ),
    ),
  ),
  picture(
    'icHomeWealthAdvisorBg',
    355,
    367,
    clipped(
      10,
      over(
        fill(linear(['#4A4D68', '#34364A', '#292B3C'], 80)),
        glow(320, 0, 150, '#F4D7AB', 0.16),
        ring(320, 0, 90, '#F4D7AB2E'),
        ring(320, 0, 130, '#F4D7AB1A'),
        at(0, 200, 355, 167, hills(0.4, 0.2, '#FFFFFF08')),
        frame('#F4D7AB40', 10, 1),
      ),
    ),
  ),
  picture(
    'icHomeHonorBanner',
    351,
    88,
    clipped(
      8,
      over(
        fill(paint.slate),
        glow(290, 44, 80, '#F4D7AB', 0.4),
        at(252, 8, 72, 72, emoji('trophy')),
        at(216, 36, 34, 34, rotated(-12, emoji('sports-medal'))),
        at(
          20,
          18,
          160,
          30,
          letters('荣誉体系', { size: 24, color: linear(['#F6E4B4', '#E4C777'], 15), align: 'start' }),
        ),
        at(20, 50, 180, 20, letters('看见每一份努力', { size: 13, color: '#FFFFFFB3', weight: 400, align: 'start' })),
      ),
    ),
  ),
]
