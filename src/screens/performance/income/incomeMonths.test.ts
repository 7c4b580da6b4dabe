/*
 * Checks which face a month gets on both sides of the first month with receivables, and which fees
 * remain when a permission is missing.
 */
import type { CommissionMonthItem } from '@/core/requests/income'
import { businessFees, faceOf } from './incomeMonths'

/**
 * The four kinds of fees have different amounts, so an amount alone tells which kind it belongs
 * to.
 */
const month: CommissionMonthItem = {
  comminssionDate: '2030-05',
  serviceState: 1,
  monthIncome: 10,
  kqtIncome: 1,
  fundIncome: 2,
  smCommission: 3,
  jjsCommission: 4,
  realCommission: 9,
  receiveCommission: 10,
  isLc: false,
}

// Each case overrides one field of the fixture and keeps the rest.
test.each([
  ['the last month of the old rules', { comminssionDate: '2020-07' }, 'early'],
  ['the first of the new ones', { comminssionDate: '2020-08' }, 'receivables'],
  ['January of a later year', { comminssionDate: '2021-01' }, 'receivables'],
  ['a month that cannot be read', { comminssionDate: '' }, 'early'],
  ['a month without a state', { serviceState: 0 }, 'updating'],
])('%s', (_case, change, expected) => expect(faceOf({ ...month, ...change })).toBe(expected))

test('fees for business that an advisor may not sell make room for the others', () => {
  const amounts = businessFees(month, { hasKqt: false, hasJjs: true }).map(({ amount }) => amount)
  expect(amounts).toEqual([2, 3, 4])
})
