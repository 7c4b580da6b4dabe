import { NETWORK_BUSYNESS } from '../http/errors'
import { type Reply, readTexts, requestData, type Texts } from './requestData'

const giftTexts = [
  'giftsNo',
  'grantTime',
  'giftsCardInfoGrantRecordId',
  'accompanyCardActivatedState',
  'accompanyCardActivatedCode',
  'accompanyCardAbandonTime',
  'accompanyCardEndTime',
  'cleanTeethCardActivatedState',
  'cleanTeethCardNo',
  'cleanTeethCardPassword',
  'cleanTeethCardAbandonTime',
  'cleanTeethCardEndTime',
] as const

/**
 * A gift of two health cards: one for company at a hospital, one for clean teeth. Each has a state, a day until which it
 * can be activated (`AbandonTime`) and one until which it can be used (`EndTime`).
 */
export type HealthGift = Texts<(typeof giftTexts)[number]>

export async function requestTervaleList(): Promise<HealthGift[]> {
  const reply = await requestData<{ rows?: Reply<keyof HealthGift>[] | null }>('/star/tervaleGiftsList')
  return (reply?.rows ?? []).map((gift) => readTexts(gift, giftTexts))
}

export type HealthCardUse = {
  scene: 'PZC' | 'BYWTC'
  code: string
  /** The card's password, where it has one. */
  secret: string
  userId: string
  phoneNum: string
}

/** The token with which the partner's site signs the advisor in to use a card. It must neither be kept nor shown. */
export async function requestTervaleUsingLink({ scene, code, secret, userId, phoneNum }: HealthCardUse) {
  const params = { scene, code, secret, eventType: '0', userId, phoneNum, codeSms: '', app: '1' }
  const token = (await requestData<{ token?: string | null }>('/star/autoLoginToken', params))?.token
  if (!token) throw new Error(NETWORK_BUSYNESS)
  return token
}
