import { colors } from '@/res/colors'
import {
  amountInput,
  conversionUnit,
  convertNumberToChinese,
  formatBankCard,
  formatBigMoney,
  formatDecimalAMount,
  formatHighAMount,
  formatIdCard,
  formatLargeAmountInput,
  formatMobilePhone,
  formatMoney,
  formatRealHighAMount,
  formatSmallAmountInput,
  formatWan,
  getFirstName,
  getSymbolAndColorByCurPrice,
  inputFilter,
  nameConvert,
  phoneNumberConvert,
  removeZeroOfText,
  switchNumberTextColor,
} from './formatters'
import { wanToYuan } from './money'

test.each([
  ['groups and decimals', formatMoney(1234567.891), '1,234,567.89'],
  ['a text with groups', formatMoney('-1,234.5', { fraction: 0 }), '-1,235'],
  ['no minus before nothing', formatMoney(-0.001), '0.00'],
  ['an unknown amount is not 0', [formatMoney(''), formatMoney(null), formatMoney('- -')], ['--', '--', '--']],
  [
    'tidied decimals',
    ['1,200.00', '12.50', '100', '10.05'].map(formatDecimalAMount),
    ['1,200', '12.5', '100', '10.05'],
  ],
  ['a prefilled field', [removeZeroOfText('1,200.50'), removeZeroOfText('--')], ['1200.5', '']],
  ['万 to yuan, exactly', [wanToYuan('4.56'), wanToYuan(1.005)], [45600, 10050]],
  ['yuan to 万, exactly', [formatHighAMount('12345'), formatHighAMount(300000)], ['1.2345', '30']],
  [
    'whole 万, halves away from zero',
    [125_000, -125_000, null].map((yuan) => formatWan(yuan, { fraction: 0 })),
    ['13', '-13', '--'],
  ],
  ['people in 万', [conversionUnit('12000人'), conversionUnit(undefined)], ['1.20', '--']],
  [
    'the unit that reads best',
    [9999, 15000, 1.2e8].map((yuan) => Object.values(formatBigMoney(yuan)).join('')),
    ['9,999元', '1.5万', '1.2亿'],
  ],
  ['no cover', formatRealHighAMount(0), '0万'],
])('amounts: %s', (_case, shown, expected) => expect(shown).toEqual(expected))

test.each([
  ['0.00000001', '0.00', colors.zero],
  ['+5', '0.00', colors.zero],
  ['-0.001', '-0.00', colors.negative],
  ['1.239', '+1.24', colors.positive],
])('the sign and colour of %s', (price, symbolValue, curColor) =>
  expect(getSymbolAndColorByCurPrice(price)).toEqual({ symbolValue, curColor }),
)

test('only an exact zero is coloured as one', () => {
  expect(['abc', '-', '0.00', null, '-0.01', 0.001].map(switchNumberTextColor)).toEqual([
    colors.zero,
    colors.zero,
    colors.zero,
    colors.zero,
    colors.negative,
    colors.positive,
  ])
})

test.each([
  [0, '零'],
  [11, '十一'],
  [110, '一百一十'],
  [1010, '一千零一十'],
  [10010, '一万零一十'],
  [120000, '十二万'],
  [100000001, '一亿零一'],
  [110000000, '一亿一千万'],
  [1000000000, '十亿'],
  [123456789, '一亿二千三百四十五万六千七百八十九'],
])('%d in Chinese', (number, text) => expect(convertNumberToChinese(number)).toBe(text))

test.each([
  ['a name of two', nameConvert('王芳'), '王*'],
  ['a compound surname', nameConvert('司马相如'), '司马*如'],
  ['a long name', nameConvert('阿里木江'), '阿*江'],
  [
    'a surname of three characters',
    [getFirstName('欧阳修'), getFirstName('欧阳'), getFirstName('null')],
    ['欧阳', '欧', 'null'],
  ],
  ['a phone number', [formatMobilePhone('13800138000'), formatMobilePhone('1380')], ['138 0013 8000', '138 0']],
  [
    'a hidden phone number',
    [phoneNumberConvert(13800138000), phoneNumberConvert('1380013800')],
    ['138 **** 8000', '1380013800'],
  ],
  ['a bank card', formatBankCard('6222021234567890123'), '6222 0212 3456 7890 123'],
  ['an identity card', formatIdCard('11010119900307123x'), '110101 1990 0307 123X'],
])('people: %s', (_case, shown, expected) => expect(shown).toEqual(expected))

test.each([
  ['an amount', ['.5', '0123.456', '1..2.3', '12.'].map(amountInput), ['', '0.45', '1.23', '12.']],
  ['yuan', ['05', '1,234.567', '0.'].map(formatSmallAmountInput), ['5', '1234.56', '0.']],
  ['万, down to the yuan', formatLargeAmountInput({ value: '4.56789' }), '4.5678'],
  [
    'a whole number',
    [inputFilter('1,234,567.00'), inputFilter('007'), inputFilter('00'), inputFilter('', true)],
    ['1234567', '7', '00', '0'],
  ],
])('typed: %s', (_case, kept, expected) => expect(kept).toEqual(expected))
