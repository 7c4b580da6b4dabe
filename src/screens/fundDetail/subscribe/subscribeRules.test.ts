import { closePeriodText, countdownParts, offerPeriod, stageOf } from './subscribeRules'

const at = (day: number) => new Date(2030, 2, day).getTime()
const fund = {
  issueStartDate: at(5),
  issueEndDate: at(20),
  establishmentDate: '',
  redeemOpeningDate: '',
  fundClosePeriod: '3月',
}

test.each([
  ['before the first day', {}, 4, null],
  ['on the first day', {}, 5, 1],
  ['after the last', {}, 20, 2],
  ['without a last day', { issueEndDate: null }, 9, null],
  ['established', { establishmentDate: '2030-03-25' }, 30, 3],
  ['open', { establishmentDate: '2030-03-25', redeemOpeningDate: '2030-06-25' }, 30, null],
])('a new fund %s', (_case, change, day, expected) => expect(stageOf({ ...fund, ...change }, at(day))).toBe(expected))

test('dates and times as they are read', () => {
  expect(offerPeriod(fund)).toBe('03月05日~03月20日')
  expect(closePeriodText(fund)).toBe('3个月')
  expect(
    countdownParts(86_400 + 3600 + 61)
      .flat()
      .join(''),
  ).toBe('1天01小时01分01秒')
  expect(countdownParts(59).flat().join('')).toBe('0天00小时00分59秒')
})
