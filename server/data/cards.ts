/*
 * Builds an advisor's business card on first request and keeps it in shared state under the
 * advisor's id. The kept part holds text fields, social accounts and label ids, and later calls
 * get that same object. The view for the app is put together anew on each call: it spreads the
 * kept fields and adds the name, avatar, accepted certificates and the visit and share counts of
 * the card's clue.
 */
import type { Advisor } from './advisors'
import { showAccepted } from './certificates'
import { findClue } from './clues'
import { friendsOf, stock } from './friends'
import { avatar, picture } from './pictures'
import { state } from './state'

/** The fields of an advisor's business card. Flags that end in HIDE are "1" if the part is visible. */
export type CardField =
  | 'NICK_NAME'
  | 'PHONE_NUM'
  | 'POSITION'
  | 'INTRODUCTION'
  | 'CUSTOMER_NUM'
  | 'MANAGE_TOTAL'
  | 'HEAD_PIC'
  | `${'PIC' | 'LOGO'}_${'LOCAL' | 'SERVER'}_ADDRESS`
  | `${'CREDENTIALS' | 'LOGO' | 'SCALE' | 'STYLE'}_HIDE`
export type SocialField =
  | 'wechatQrcodeServerAddress'
  | 'wechatQrcodeLocalAddress'
  | 'tiktokId'
  | 'wechatId'
  | 'socialHide'
  | 'videoId'
  | 'publicId'
/**
 * The labelIds point into impressionLabels, whose ids are positions counted from 1 across both
 * groups: 1 to 6 are expertise, 7 to 11 traits, so id 8 is the second trait. Reordering that list
 * would change what stored ids mean.
 */
type Card = { fields: Record<CardField, string>; social: Record<SocialField, string>; labelIds: number[] }

/** Type 1 is a field of expertise, 2 a personal trait. */
export const impressionLabels = [
  ...['资产配置', '家庭保障', '教育规划', '养老规划', '基金投资', '私募产品'].map((name) => ({ name, type: 1 })),
  ...['耐心细致', '专业可靠', '乐于分享', '响应及时', '善于倾听'].map((name) => ({ name, type: 2 })),
].map((label, index) => ({ id: index + 1, ...label }))

const cards = state(() => new Map<string, Card>())

export function cardOf(advisor: Advisor): Card {
  const known = cards.value.get(advisor.id)
  if (known) return known
  // MANAGE_TOTAL gives this sum in units of 10,000, rounded and at least 1: 3,456,000 becomes
  // "346", while an advisor without friends gets "1".
  const managed = friendsOf(advisor).reduce((sum, friend) => sum + stock(friend), 0)
  const card: Card = {
    fields: {
      NICK_NAME: '',
      PHONE_NUM: advisor.phone,
      POSITION: '高级理财师',
      INTRODUCTION: `在${advisor.city}陪伴家庭做长期资产配置，欢迎随时聊聊。`,
      CUSTOMER_NUM: String(advisor.friendCount),
      MANAGE_TOTAL: String(Math.max(1, Math.round(managed / 10_000))),
      HEAD_PIC: '',
      PIC_LOCAL_ADDRESS: '',
      PIC_SERVER_ADDRESS: picture('陪伴，让时间更有价值', { subtitle: advisor.studio, width: 1029, height: 576 }),
      LOGO_LOCAL_ADDRESS: '',
      LOGO_SERVER_ADDRESS: '',
      CREDENTIALS_HIDE: '1',
      LOGO_HIDE: '0',
      SCALE_HIDE: '1',
      STYLE_HIDE: '1',
    },
    social: {
      wechatQrcodeServerAddress: `/pictures/qr.png?text=wechat-${advisor.promoCode}`,
      wechatQrcodeLocalAddress: '',
      tiktokId: '',
      wechatId: `orvela-${advisor.promoCode.toLowerCase()}`,
      socialHide: '1',
      videoId: '',
      publicId: advisor.studio,
    },
    labelIds: [1, 3, 8],
  }
  cards.value.set(advisor.id, card)
  return card
}

export function showCard(advisor: Advisor) {
  const { fields, labelIds } = cardOf(advisor)
  // The clue is undefined as long as the card has neither visits nor shares, and both counts then
  // fall back to 0.
  const clue = findClue(advisor, { type: 4, id: advisor.id })
  return {
    ...fields,
    serialnum: advisor.id,
    USER_CNAME: advisor.name,
    headimgurl: avatar(advisor.name),
    impressionLabel: impressionLabels
      .filter(({ id }) => labelIds.includes(id))
      .map(({ id, name }) => ({ LABLE_ID: id, LABLE_NAME: name })),
    credentialsList: showAccepted(advisor),
    PersonalBusinessCardViews: clue?.visits.length ?? 0,
    personalBusinessCardSharingTimes: clue?.shares ?? 0,
  }
}
