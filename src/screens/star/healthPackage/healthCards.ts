import type { HealthGift } from '@/core/requests/healthGifts'
import { concatUrlParams } from '@/platform/urls'

export const HealthCardType = { Accompany: '1', CleanTeeth: '2' } as const
export type HealthCardType = (typeof HealthCardType)[keyof typeof HealthCardType]

export type HealthCard = {
  type: HealthCardType
  name: string
  status: string
  activateBy: string
  useBy: string
  cardNo: string
  password: string
  /** Both cards of a gift have the gift's id. */
  id: string
  giftsNo: string
}

export const cardName = (type: string) => (type === HealthCardType.Accompany ? '陪诊卡' : '洁牙卡')

export const cardsOf = (gift: HealthGift): HealthCard[] => [
  {
    type: HealthCardType.Accompany,
    name: cardName(HealthCardType.Accompany),
    status: gift.accompanyCardActivatedState,
    activateBy: gift.accompanyCardAbandonTime,
    useBy: gift.accompanyCardEndTime,
    cardNo: gift.accompanyCardActivatedCode,
    password: '',
    id: gift.giftsCardInfoGrantRecordId,
    giftsNo: gift.giftsNo,
  },
  {
    type: HealthCardType.CleanTeeth,
    name: cardName(HealthCardType.CleanTeeth),
    status: gift.cleanTeethCardActivatedState,
    activateBy: gift.cleanTeethCardAbandonTime,
    useBy: gift.cleanTeethCardEndTime,
    cardNo: gift.cleanTeethCardNo,
    password: gift.cleanTeethCardPassword,
    id: gift.giftsCardInfoGrantRecordId,
    giftsNo: gift.giftsNo,
  },
]

export type CardState = 'new' | 'active' | 'used' | 'expired' | 'given'
export const stateNames = { new: '未激活', active: '已激活', used: '已使用', expired: '已过期', given: '已转赠' }

/** The state and the deadline for each of the server's codes, which differ between the two cards. */
const states: Record<HealthCardType, Record<string, [state: CardState, deadline: 'activateBy' | 'useBy']>> = {
  [HealthCardType.Accompany]: {
    0: ['new', 'activateBy'],
    1: ['active', 'useBy'],
    2: ['expired', 'activateBy'],
    3: ['expired', 'useBy'],
    4: ['expired', 'useBy'],
    5: ['given', 'useBy'],
  },
  [HealthCardType.CleanTeeth]: {
    0: ['new', 'activateBy'],
    1: ['active', 'useBy'],
    2: ['used', 'useBy'],
    3: ['expired', 'activateBy'],
    4: ['expired', 'useBy'],
    5: ['given', 'useBy'],
  },
}

/** A code of a later version gives no state. */
export function cardStanding(card: HealthCard): { state: CardState | null; deadline: string } {
  const [state, deadline] = states[card.type][card.status] ?? [null, 'useBy']
  const label = deadline === 'activateBy' ? '激活过期时间：' : '使用过期时间：'
  return { state, deadline: label + (card[deadline].slice(0, 16) || '--') }
}

type CardPage = { domain: string; type: string; id: string; userId: string; phoneNum?: string }

/** The page on which a card is activated by its owner or accepted by a friend. Only the owner's has a phone number. */
export const cardPage = ({ domain, type, id, userId, phoneNum }: CardPage) =>
  concatUrlParams({
    url: `${domain}/wechat/#/star/card`,
    params: { scene: type === HealthCardType.Accompany ? 0 : 1, id, userId, phoneNum },
  })
