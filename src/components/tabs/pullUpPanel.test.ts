import { opens, staysOpen } from './pullUpPanel'

// Offsets in hundredths of the height: 0 is open, 100 closed.
test.each([
  ['an open panel pulled down a little', staysOpen, 20, 0, true],
  ['an open panel pulled down further', staysOpen, 30, 0, false],
  ['an open panel flung down', staysOpen, 10, 1500, false],
  ['an open panel pushed up', staysOpen, -15, -300, true],
  ['the button pulled up a little', opens, 80, 0, false],
  ['the button pulled up further', opens, 70, 0, true],
  ['the button flung up', opens, 90, -1500, true],
])('%s', (_case, isOpenAfter, offset, velocity, isOpen) => expect(isOpenAfter(offset, velocity, 100)).toBe(isOpen))
