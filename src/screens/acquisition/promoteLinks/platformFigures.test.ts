import { getScaleAndRegisterUser } from './platformFigures'

test.each([
  ['halves go up', { accumulatedScale: 250_000_000, accumulatedRegisterUser: 15_000 }, { scale: 3, users: 2 }],
  ['each unknown has its own', { accumulatedScale: null, accumulatedRegisterUser: 15_000 }, { scale: 490, users: 2 }],
])('%s', (_case, shop, shown) => expect(getScaleAndRegisterUser(shop)).toEqual(shown))
