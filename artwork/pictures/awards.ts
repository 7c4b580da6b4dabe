/*
 * Lists the pictures of rewards: a gold and a grey version of each privilege, the medals of two
 * series, and a full, half and empty star. The privileges come from a table of name and icon,
 * while medals and stars are written out one by one.
 */
import { disc, icon, inset, medal, over, paint, picture } from '../kit'
import { clipped } from '../scenery'

// The rewards of advisors: privileges, medals and stars

const privileges = {
  Ip: 'microphone-stage',
  Jcgkfw: 'identification-badge',
  Jckzfw: 'exam',
  Jklb: 'first-aid-kit',
  Kf: 'headset',
  Kqsxjb: 'coins',
  Tgq: 'users-three',
  Xyjlb: 'crown',
  Zhsgjl: 'gift',
}

/**
 * In a box of 50 the pale inner disc is 44 wide and the sign 26.
 */
const privilege = (sign: string, color: string) =>
  over(disc(color), inset(3, disc('#FFFFFF2E')), inset(12, icon(sign, paint.white, 'fill')))

const star = (color: string) => icon('star', color, 'fill')

/**
 * The clip gets half of the width but the yellow star the whole, so the star is cut in the middle
 * and not squeezed. In a box of 16 the clip is 8 wide over a star of 16.
 */
const halfStar = over(star(paint.disable), (width, height) =>
  clipped(0, () => star(paint.yellow)(width, height))(width / 2, height),
)

/**
 * A name in the table becomes part of two keys: Ip gives icPrivilegeIp and icPrivilegeIpGrey.
 * Renaming an entry therefore renames both pictures.
 */
export const pictures = [
  ...Object.entries(privileges).flatMap(([name, sign]) => [
    picture(`icPrivilege${name}`, 50, 50, privilege(sign, paint.gold)),
    picture(`icPrivilege${name}Grey`, 50, 50, privilege(sign, paint.greyed)),
  ]),

  picture('icOrvelaDiamondMedal', 47, 63, medal('Diamond', 'star')),
  picture('icOrvelaGoldMedal', 47, 63, medal('Gold', 'star')),
  picture('icOrvelaSilverMedal', 47, 63, medal('Silver', 'star')),
  picture('icOrvelaBroMedal', 47, 63, medal('Bronze', 'star')),
  picture('icRoomDiamondMedal', 47, 63, medal('Diamond', 'storefront')),
  picture('icRoomGoldMedal', 47, 63, medal('Gold', 'storefront')),
  picture('icRoomSilverMedal', 47, 63, medal('Silver', 'storefront')),
  picture('icRoomBronzeMedal', 47, 63, medal('Bronze', 'storefront')),

  picture('icStartFull', 16, 16, star(paint.yellow)),
  picture('icStartHalf', 16, 16, halfStar),
  picture('icStartEmpty', 16, 16, star(paint.disable)),
]
