/*
 * Pins down the rules that turn raw product fields into lists, texts and colours, including when a
 * period, a theme or a risk figure is left out. The rules are pure functions, so the tests need no
 * rendering and no mocks.
 */
import type { PrivateProductDetail } from '@/core/requests/privateProducts'
import {
  calcurateMoney,
  drawdownColor,
  formatLockTime,
  generateProductThemes,
  generateRateList,
  hasRiskFigures,
  latestNetValues,
  showRate,
} from './privateProductRules'

/**
 * The cast lets a test name just the fields its rule reads; the others are undefined at run time.
 */
const detailOf = (part: Partial<PrivateProductDetail>) => part as PrivateProductDetail

// Period 2 drops out for its empty name and period 3 for its empty rate. "0" and "--" are
// non-empty strings and therefore stay.
test('lists the periods that have a name and a return, the shorter sixth before the fifth', () => {
  const names = { showDuringType1: '近1月', showDuringType2: '', showDuringType3: '近6月' }
  const rates = { increaseRate1: '0', increaseRate2: '1.2', increaseRate3: '', increaseRate5: '--', increaseRate6: '7' }
  const detail = detailOf({ ...names, ...rates, showDuringType5: '成立以来', showDuringType6: '近3年' })
  expect(generateRateList(detail).map(({ title, rate }) => title + rate)).toEqual(['近1月0', '近3年7', '成立以来--'])
})

test('leaves out a theme without its introduction', () => {
  const detail = { themeTitle1: '亮点', themeIntroduce1: '', themeTitle2: '经理', themeIntroduce2: '<p>甲</p>' }
  expect(generateProductThemes(detailOf(detail))).toEqual([{ title: '经理', introduce: '<p>甲</p>' }])
})

test.each([
  [2, '6', '锁定期：6月'],
  [0, '', '锁定期：无'],
  [0, '0', '锁定期：无'],
  [undefined, '6', '锁定期：--'],
])('a lock of type %p and length "%s" reads %s', (type, time, expected) =>
  expect(formatLockTime(type, time)).toBe(expected),
)

// It takes more than two values and at least one that differs from the first. Five such values are
// cut to four, while two values or five equal ones give an empty list.
test.each([
  ['five', [1.5, 1.4, 1.3, 1.2, 1.1], 4],
  ['three', [1, 1.1, 1], 3],
  ['two', [1, 1.1], 0],
  ['equal', [1, 1, 1, 1, 1], 0],
])('of %s net values shows so many', (_case, values, shown) =>
  expect(latestNetValues(values.map((netValue, valueDate) => ({ netValue, valueDate })))).toHaveLength(shown),
)

test.each([
  ['12', '+12.00%'],
  ['0.004', '+0.00%'],
  ['-3.456', '-3.46%'],
  ['-0.004', '-0.00%'],
  ['0', '0.00%'],
  ['--', '--'],
  ['待公布', '--'],
])('shows a return of %s as %s', (rate, text) => expect(showRate(rate).text).toBe(text))

// Ten thousand itself already reads in 万元, because the smaller unit is kept for amounts strictly
// below it.
test.each([
  [1_000_000, '100.00万元'],
  [10_000, '1.00万元'],
  [9999.5, '9999.50元'],
  [0, '--'],
  [null, '--'],
])('%p yuan to begin with read %s', (yuan, text) => expect(calcurateMoney(yuan)).toBe(text))

test.each([
  ['', '', '0', false],
  ['', '', '1.2', true],
  ['12.3%', '', '', true],
])('risk figures "%s", "%s", "%s": %p', (maxRetracement, volatility, sharpeRatio, expected) =>
  expect(hasRiskFigures(detailOf({ maxRetracement, volatility, sharpeRatio }))).toBe(expected),
)

// Number("12.3%") is NaN, which is neither above nor below zero, so the text ends up with the
// colour of "0".
test('colours a drawdown by its sign only where it is a plain number', () => {
  const [fall, rise, none, text] = ['-12.3', '5', '0', '12.3%'].map(drawdownColor)
  expect(new Set([fall, rise, none]).size).toBe(3)
  expect(text).toBe(none)
})
