import type { HealthGift } from '@/core/requests/healthGifts'
import { cardPage, cardStanding, cardsOf } from './healthCards'

const gift = (accompanyCardActivatedState: string, cleanTeethCardActivatedState: string) =>
  cardsOf({
    accompanyCardActivatedState,
    cleanTeethCardActivatedState,
    accompanyCardAbandonTime: '2030-01-01 23:59:59',
    accompanyCardEndTime: '2031-01-01 23:59:59',
    cleanTeethCardAbandonTime: '2030-02-02 23:59:59',
    cleanTeethCardEndTime: '',
  } as HealthGift).map(cardStanding)

test.each([
  ['0', 'new', '激活过期时间：2030-01-01 23:59', 'new', '激活过期时间：2030-02-02 23:59'],
  ['2', 'expired', '激活过期时间：2030-01-01 23:59', 'used', '使用过期时间：--'],
  ['3', 'expired', '使用过期时间：2031-01-01 23:59', 'expired', '激活过期时间：2030-02-02 23:59'],
  ['9', null, '使用过期时间：2031-01-01 23:59', null, '使用过期时间：--'],
])('code %s means another thing for each card', (code, state, deadline, otherState, otherDeadline) =>
  expect(gift(code, code)).toEqual([
    { state, deadline },
    { state: otherState, deadline: otherDeadline },
  ]),
)

test('only the owner of a card is named with a phone number', () => {
  const page = { domain: 'https://a.example', type: '2', id: '88', userId: '7' }
  expect(cardPage(page)).toBe('https://a.example/wechat/#/star/card?scene=1&id=88&userId=7')
  expect(cardPage({ ...page, phoneNum: '168' })).toBe(`${cardPage(page)}&phoneNum=168`)
})
