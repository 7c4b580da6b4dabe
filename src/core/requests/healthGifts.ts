import { NETWORK_BUSYNESS } from '../http/errors'
import { list, record, requestData, text } from './requestData'

/** A gift of two health cards: one for company at a hospital, one for clean teeth. */
const readGift = record({
  giftsNo: text,
  grantTime: text,
  giftsCardInfoGrantRecordId: text,
  accompanyCardActivatedState: text,
  accompanyCardActivatedCode: text,
  /** The last day to activate the card. */
  accompanyCardAbandonTime: text,
  /** The last day to use the card. */
  accompanyCardEndTime: text,
  cleanTeethCardActivatedState: text,
  cleanTeethCardNo: text,
  cleanTeethCardPassword: text,
  cleanTeethCardAbandonTime: text,
  cleanTeethCardEndTime: text,
})
export type HealthGift = ReturnType<typeof readGift>

export const requestTervaleList = async () =>
  record({ rows: list(readGift) })(await requestData('/star/tervaleGiftsList')).rows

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
