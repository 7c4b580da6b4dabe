import { hashPassword, matchesPasswordHash } from './passwordHash'

jest.mock('./secureRandom', () => ({ secureRandom: jest.requireActual('node:crypto').randomBytes }))

test('the same password is stored as another text each time, and found again', () => {
  const [one, other] = [hashPassword('14789'), hashPassword('14789')]
  expect(one).not.toBe(other)
  expect(one).not.toContain('14789')
  expect([one, other].map((stored) => matchesPasswordHash(stored, '14789'))).toEqual([true, true])
  expect([one, '', '14789', 'scrypt:'].map((stored) => matchesPasswordHash(stored, '1478'))).not.toContain(true)
})
