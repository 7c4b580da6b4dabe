import type { Advisor } from './advisors'
import { day, moment } from './days'
import { dice } from './random'
import { risesOf, yearlyGifts } from './starGrades'
import { state } from './state'

/**
 * Health gifts of the star programme. Each has two cards: one for a companion at the hospital and one for dental care.
 */
export type CardKind = 'accompany' | 'teeth'
type HealthCard = { state: string; number: string; password: string; activateBy: string; useBy: string }
export type HealthGift = { id: string; number: string; daysAgo: number; cards: Record<CardKind, HealthCard> }

/** The states of an advisor's cards at the start, beginning with the newest gift. The app explains the codes. */
const firstStates = [
  ['0', '0'],
  ['1', '0'],
  ['5', '1'],
  ['1', '2'],
  ['3', '5'],
  ['2', '3'],
] as const

function firstGifts(advisor: Advisor): HealthGift[] {
  const given = risesOf(advisor).flatMap(({ star, daysAgo }) =>
    Array.from({ length: yearlyGifts[star]! - yearlyGifts[star - 1]! }, () => daysAgo),
  )
  return given.map((daysAgo, index) => {
    const chance = dice(`gift ${advisor.id} ${index}`)
    const [accompany, teeth] = firstStates[index % firstStates.length]!
    const card = (state: string, prefix: string): HealthCard => {
      const isOver = state === '2' || state === '3'
      return {
        state,
        number: `${prefix}${chance.int(10_000_000, 99_999_999)}`,
        password: String(chance.int(100_000, 999_999)),
        activateBy: moment(isOver ? 20 : daysAgo - 365, '23:59:59'),
        useBy: state === '0' ? '' : moment(isOver ? 12 : daysAgo - 540, '23:59:59'),
      }
    }
    return {
      id: `${advisor.id}${String(index + 1).padStart(2, '0')}`,
      number: `TJ${day(daysAgo).replaceAll('-', '')}${advisor.id.slice(-3)}${index + 1}`,
      daysAgo,
      cards: { accompany: card(accompany, 'PZ'), teeth: card(teeth, 'JY') },
    }
  })
}

const gifts = state(() => new Map<string, HealthGift[]>())

export function giftsOf(advisor: Advisor): HealthGift[] {
  const known = gifts.value.get(advisor.id) ?? firstGifts(advisor)
  gifts.value.set(advisor.id, known)
  return known
}

export const hasWaitingCard = (advisor: Advisor) =>
  giftsOf(advisor).some(({ cards }) => Object.values(cards).some((card) => card.state === '0'))

/** Accepts a card that isn't activated yet, for the advisor or for the friend who got it. */
export function takeCard(card: HealthCard, isForFriend: boolean) {
  if (card.state !== '0') return
  card.state = isForFriend ? '5' : '1'
  card.useBy = moment(-365, '23:59:59')
}

export const showGift = ({ id, number, daysAgo, cards: { accompany, teeth } }: HealthGift) => ({
  giftsNo: number,
  grantTime: moment(daysAgo),
  giftsCardInfoGrantRecordId: id,
  accompanyCardActivatedState: accompany.state,
  accompanyCardActivatedCode: accompany.number,
  accompanyCardAbandonTime: accompany.activateBy,
  accompanyCardEndTime: accompany.useBy,
  cleanTeethCardActivatedState: teeth.state,
  cleanTeethCardNo: teeth.number,
  cleanTeethCardPassword: teeth.password,
  cleanTeethCardAbandonTime: teeth.activateBy,
  cleanTeethCardEndTime: teeth.useBy,
})
