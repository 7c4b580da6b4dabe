/*
 * Draws the icons of the advisor's own tab, of contact accounts, sharing, marketing and customer
 * lists, nearly all of them one kit icon in a theme colour. Helpers cover the repeated forms: a
 * list icon of constant size, a coloured tile, a round gold button and a pair of tab icons. The
 * exported list gives each its key and size, and the insets are absolute, so a larger picture
 * enlarges the icon and not its margin.
 */
import { at, type Drawing, disc, fill, type IconWeight, icon, inset, over, paint, picture } from '../kit'

// The advisor's own tab, ways to reach people, and sharing

/** An icon in the usual size of lists. It is centred, since its box may be narrower than the icon with its margins. */
const sign =
  (name: string): Drawing =>
  (width, height) =>
    at(width / 2 - 9.75, height / 2 - 9.75, 19.5, 19.5, icon(name, paint.primary))(width, height)

/**
 * The inset of 3.5 leaves 13 units for the icon in a tile of 20.
 */
const account = (name: string, color: string) => over(fill(color, 6), inset(3.5, icon(name, paint.white, 'fill')))

/** A round button of a share sheet. */
const target = (name: string, weight: IconWeight = 'fill') =>
  over(disc(paint.gold), inset(11, icon(name, paint.white, weight)))

/**
 * Returns two pictures, so the list has to spread the result. The keys are built from the prefix:
 * 'icMe' gives icMeNormal and icMeSelected.
 */
const tab = (key: string, name: string) => [
  picture(`${key}Normal`, 24, 24, icon(name, paint.content)),
  picture(`${key}Selected`, 24, 24, icon(name, paint.primary, 'fill')),
]

/**
 * List icons keep their 19.5 units in a smaller box: at 16 by 18 the icon starts at -1.75, -0.75.
 * The eye of icMarketingLook is shifted by -3 for the same reason, as 12 / 2 - 18 / 2 centres a
 * square of 18 in a height of 12.
 */
export const pictures = [
  ...tab('icProduct', 'chart-pie-slice'),
  ...tab('icMe', 'user-circle'),

  picture('icMePact', 16, 18, sign('file-text')),
  picture('icMeLogin', 17, 20, sign('lock-key')),
  picture('icMeNews', 18, 16, sign('chat-dots')),
  picture('icMeNotice', 18, 20, sign('bell')),
  picture('icMeHelp', 19, 20, sign('question')),
  picture('icMeAbout', 16, 19, sign('info')),
  picture('icMeCancelAccount', 18, 19, icon('user-minus', paint.primary)),
  picture('icMeSignOut', 17, 18, sign('sign-out')),
  picture('icMeQrcode', 24, 24, icon('qr-code', paint.white)),

  picture('icPersonWechat', 20, 20, account('chats-circle', '#2FA37C')),
  picture('icPersonVideo', 20, 20, account('play-circle', '#E0A93A')),
  picture('icPersonWechatPublic', 20, 20, account('broadcast', '#3F66E0')),
  picture('icPersonTito', 20, 20, account('music-notes', paint.brand)),
  picture('icPersonQrcode', 16, 16, icon('qr-code', paint.content)),
  picture('icPersonINew', 16, 16, icon('info', paint.subtitle)),

  picture('icShare', 24, 24, icon('share-network', paint.title)),
  picture('icShareGoldWxSection', 48, 48, target('chats-circle')),
  picture('icShareGoldWxSection2', 48, 48, target('chats-circle')),
  picture('icShareGoldWxSectionNew', 49, 49, target('chats-circle')),
  picture('icShareGoldWxTimeline', 48, 48, target('aperture', 'bold')),
  picture('icShareGoldWxTimeline2', 48, 48, target('aperture', 'bold')),
  picture('icShareGoldWxTimeLineNew', 49, 49, target('aperture', 'bold')),
  picture('icShareGoldDowloadSectionNew', 49, 49, target('download-simple', 'bold')),
  picture('icShareLinkCopy', 48, 48, target('link-simple', 'bold')),

  picture('icMarketingLook', 18, 12, at(0, -3, 18, 18, icon('eye', paint.subtitle))),
  // Also the share button of a title bar, which paints it white
  picture('icMarketingShare', 18, 18, icon('share-network', paint.subtitle)),
  picture('icMarketingTime', 14, 14, icon('clock', paint.subtitle)),
  picture('icMarketingShareTitleIcon', 20, 20, over(disc(paint.gold), inset(4, icon('check', paint.white, 'bold')))),

  picture('icIconCustomerCheck', 20, 20, over(disc(paint.gold), inset(4, icon('check', paint.white, 'bold')))),
  picture('icIconCustomerHelp', 16, 16, icon('question', paint.subtitle)),
  picture('icIconCustonerSearch', 20, 20, icon('magnifying-glass', paint.content)),

  picture('icPrivateAll', 44, 44, over(disc(paint.gold), inset(11, icon('squares-four', paint.white, 'fill')))),
  picture('icPrivateMember', 36, 36, over(disc('#FAF0D8'), inset(8, icon('users', paint.primary, 'fill')))),
  picture('icPrivateAmount', 36, 36, over(disc('#FAF0D8'), inset(8, icon('coins', paint.primary, 'fill')))),
  picture('icPrivateAnswerSheet', 16, 16, icon('squares-four', paint.primary)),
  picture('icPrivateEmail', 20, 20, icon('envelope-simple', paint.primary)),
]
