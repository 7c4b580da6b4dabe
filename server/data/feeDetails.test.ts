import { findAdvisor } from './advisors'
import { showFeeDetail, showFeeMonth, showTraineeDetail } from './feeDetails'
import { feeMonths, payOf } from './serviceFees'

const sum = (record: object, leftOut: string[] = []) =>
  Object.entries(record)
    .filter(([name]) => !leftOut.includes(name))
    .reduce((total, [, amount]) => total + Number(amount), 0)

/** An advisor who joined before August 2020. */
const months = feeMonths(findAdvisor('100002')!)
const findMonth = (date: string) => months.find(({ month }) => month === date)!

test.each([
  ['the present one', () => months[0]!],
  ['that of 2021', () => findMonth('2021-07')],
])('a month adds up however it is told: %s', (_name, pick) => {
  const fees = pick()
  const told = ['isUseNewData', 'fundServicePretax', 'newTaxCommission']
  expect(sum(showFeeDetail(fees), told)).toBeCloseTo(fees.beforeTax)
  expect(sum(payOf(fees))).toBeCloseTo(fees.beforeTax)
})

test('an early month adds up by kind of business, and each of them in itself', () => {
  const fees = findMonth('2020-07')
  const { kqtCommission, fundCommission, smCommission, jjsCommission } = showFeeMonth(findAdvisor('100002')!, fees)
  expect(sum({ kqtCommission, fundCommission, smCommission, jjsCommission })).toBeCloseTo(fees.received)

  const detail: Record<string, string | number> = showFeeDetail(fees)
  const totals = ['kqtCommission', 'fundCommission', 'smCommission', 'jjsCommission']
  const taxes = Object.keys(detail).filter((name) => name.includes('Taxes'))
  expect(sum(detail, ['isUseNewData', ...totals, ...taxes])).toBeCloseTo(fees.beforeTax)
  expect(taxes.reduce((total, name) => total + Number(detail[name]), 0)).toBeCloseTo(fees.tax)
})

test("a trainee's month adds up", () => {
  const fees = findMonth('2019-10')
  const [inPublic, inPrivate, tax] = showTraineeDetail(fees).values.map(({ items }) =>
    items.reduce((total, { amount }) => total + amount, 0),
  )
  expect(inPublic! + inPrivate!).toBeCloseTo(fees.beforeTax)
  expect(tax).toBeCloseTo(fees.tax)
})
