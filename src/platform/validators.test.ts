import { host } from './hostModule'
import {
  checkIncreaseTarget,
  isNewVersion,
  isNumberString,
  isValidMobilePhone,
  isValidNumber,
  isValidPassword,
  validateEmail,
} from './validators'

test.each([
  [
    'phone',
    (value: string) => isValidMobilePhone({ value, ignoreSpace: true }),
    ['138 0013 8000'],
    ['23800138000', '1380013800', ''],
  ],
  ['phone as typed', (value: string) => isValidMobilePhone({ value }), ['13800138000'], ['138 0013 8000']],
  [
    'password',
    (password: string) => isValidPassword({ password }),
    ['abcDEF', 'abc123', '中文中文12'],
    ['abcdef', '((((((', 'aB1'.repeat(6), 'abc12\n', 'aB1'],
  ],
  ['decimal', isNumberString, ['0.00', '-0.5', '012', '-10.0'], ['-0.00', '5.', '.5', '+5', '1e3', '1,000', '']],
  ['number', isValidNumber, ['', '1e3', '12.50'], ['12a', '--']],
  ['e-mail', validateEmail, ['a.b_c9@mail-1.example.com'], ['a..b@x.com', '.a@x.com', 'a@x', 'a@x.c', 'a b@x.com']],
])('%s', (_case, isValid, good, bad) => {
  expect(good.filter((text) => !isValid(text))).toEqual([])
  expect(bad.filter(isValid)).toEqual([])
})

test('versions are compared part by part, as numbers', () => {
  expect(isNewVersion('1.10', '1.9')).toBe(true)
  expect(isNewVersion('1.2.0', '1.2')).toBe(true)
  expect(isNewVersion('1.2', '1.2.0')).toBe(false)
  expect(isNewVersion('2.0', '10.0')).toBe(false)
  expect(isNewVersion('', '1.0')).toBe(false)
})

const plan = {
  increaseType: '0',
  increase: '10',
  aipAccount: '1000',
  inputTarget: '1331',
  aipYears: '10',
  increaseSept: '3',
}
test.each([
  ['the highest amount', {}, null],
  ['above it', { inputTarget: '1500' }, '增额目标不能超过1331元'],
  [
    'above it, growing by an amount',
    { increaseType: '1', increase: '200', inputTarget: '1601' },
    '增额目标不能超过1600元',
  ],
  ['no more than the start', { inputTarget: '1000' }, '增额目标需大于定投金额'],
  ['an unfinished form', { inputTarget: '' }, null],
])('the target of a growing investment: %s', (_case, change, message) => {
  const toast = jest.spyOn(host.module, 'toast').mockClear()
  expect(checkIncreaseTarget({ ...plan, ...change })).toBe(message === null)
  expect(toast.mock.calls.map(([{ message }]) => message)).toEqual(message === null ? [] : [message])
})
