/*
 * Checks which addresses count as the app's own, and which fund site belongs to an environment.
 */
import { getZIRivuDomianByOVL, isOwnDomainUrl, OVLDomains, ZIRivuDomains } from './domains'

const own = OVLDomains.Product

// The third and fourth address begin with the text of an own one, yet lead to another host.
test.each([
  [`${own}/wechat/#/a?b=1`, true],
  [`${ZIRivuDomains.Fabuji}?a`, true],
  [`${own}.evil.example/`, false],
  [`${own}@evil.example/`, false],
  [own.replace('https', 'http'), false],
  ['', false],
])('%s is an own address: %s', (url, isOwn) => expect(isOwnDomainUrl(url)).toBe(isOwn))

test('finds the fund site of an environment', () => {
  expect(getZIRivuDomianByOVL(OVLDomains.Fabuji)).toBe(ZIRivuDomains.Fabuji)
  expect(getZIRivuDomianByOVL('https://other.example')).toBe(ZIRivuDomains.Product)
})
