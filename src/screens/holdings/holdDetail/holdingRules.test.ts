/*
 * Checks the texts and colours of a holding's figures, the bank line and the hiding of private
 * funds. The functions are called directly, without drawing anything. The portfolio cases hold
 * only the fields that matter, so missing data is tested along the way.
 */
import { settings } from '@/platform/settings'
import { bankLine, cashFigures, isNeedToHideByProductName, portfolioFigures } from './holdingRules'

/**
 * The same values as in getPriceColor, so a change there has to be repeated here.
 */
const [red, green, grey] = ['#EB4D3D', '#08AD24', '#333333']

test.each([
  [
    'a gain',
    { groupSource: 'ym_group', incomeState: 500, accumulatedProfitRate: 12.3456 },
    ['+500.00', red, '+1,234.56%', red],
  ],
  [
    'a gain whose rate is a loss',
    { groupSource: 'ym_group', incomeState: 500, accumulatedProfitRate: -0.01 },
    ['+500.00', red, '-1.00%', red],
  ],
  ['nothing yet', { groupSource: 'ym_group', accumulatedProfitRate: 'null' }, ['0.00', grey, '0.00%', grey]],
  [
    'a loss at the second provider',
    { groupSource: 'hs_group', incomeState: 9, holdingIncome: '-12.5', holdingIncomeRate: '-0.032' },
    ['-12.5', green, '-3.20%', green],
  ],
  ['no figures', { groupSource: 'hs_group' }, ['--', grey, '--', grey]],
  ['another provider', { incomeState: 5 }, ['5.00', red]],
])('a portfolio with %s', (_case, fund, expected) => {
  const [worth, ...figures] = portfolioFigures({ ...fund, marketValue: '1234.5' })
  expect(worth?.value).toBe('1,234.50')
  // Each figure gives a value and a colour: two figures make four entries, while the unknown
  // provider has no rate and makes two.
  expect(figures.flatMap(({ value, color }) => [value, color])).toEqual(expected)
})

test('cash has no rate, whoever runs it', () => {
  expect(cashFigures({ groupSource: 'ym_group', marketValue: 1 })).toHaveLength(2)
})

test.each([
  [{ BANK_NAME: '青禾银行', BANK_ACCOUNT: '6200990000001234' }, '青禾银行(尾号 1234)'],
  [{ BANK_ACCOUNT: 12 }, '(尾号 12)'],
])('only the end of a card number is shown', (card, expected) => expect(bankLine(card)).toBe(expected))

test('a part of its name hides a private fund', () => {
  // settings is shared, so the added part stays in the list for any later test in this file.
  settings.hiddenPrivateFunds.push('青屿股票')
  expect(['青屿股票精选4号', '松庭指数增强1号', ''].map(isNeedToHideByProductName)).toEqual([true, false, false])
})
