import type { SchoolCoinRecord } from '@/core/requests/schoolCoins'
import { coinDeadlines, coinTotal } from './goldCoins'

const grant = (goldGrantState: string, fields: Partial<SchoolCoinRecord> = {}) =>
  ({ goldGrantState, useEffectiveDate: '', goldEffectiveDate: '', ...fields }) as SchoolCoinRecord

test('counts what a bound account has got, or what one would still get', () => {
  const records = Object.entries({ 0: 5, 1: 7, 2: 3, 3: 2 }).map(([state, grantGoldNum]) =>
    grant(state, { grantGoldNum }),
  )
  expect(coinTotal(records, true)).toBe(7)
  expect(coinTotal(records, false)).toBe(10)
})

const goldEffectiveDate = '2030-01-01'
test.each([
  ['1', {}, ['使用有效期至：--']],
  ['0', { goldEffectiveDate }, ['领取有效期至：2030-01-01']],
  ['3', { goldEffectiveDate }, ['领取有效期至：2030-01-01']],
  ['3', {}, []],
])('coins in state %s with %j end %j', (state, fields, expected) =>
  expect(coinDeadlines(grant(state, fields))).toEqual(expected),
)
