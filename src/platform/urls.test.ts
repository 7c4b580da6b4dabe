import { concatUrlParams, escapeUrlValue } from './urls'

test.each([
  ['a page behind the #', 'https://a.example/wechat/#/page', 'https://a.example/wechat/#/page?name=%E6%9E%97&id=1'],
  ['a page that has a query', 'https://a.example/#/page?x=1', 'https://a.example/#/page?x=1&name=%E6%9E%97&id=1'],
  ['a query before the #', 'https://a.example/?v=2#/page', 'https://a.example/?v=2#/page?name=%E6%9E%97&id=1'],
  ['an empty query', 'https://a.example/p?', 'https://a.example/p?name=%E6%9E%97&id=1'],
])('%s', (_case, url, expected) => {
  expect(concatUrlParams({ url, params: { name: '林', none: undefined, id: 1 } })).toBe(expected)
})

test('an ordinary value stays as it is, one that would break the link does not', () => {
  expect(escapeUrlValue('林婉清(A-1)')).toBe('林婉清(A-1)')
  expect(escapeUrlValue('a&b=1#x +100%')).toBe('a%26b=1%23x%20%2B100%25')
})
