import { summaryDue } from './assistantWelcome'

test.each([
  ['a Monday that begins a month', new Date(2027, 1, 1), 'month'],
  ['any other first day', new Date(2027, 0, 1), 'month'],
  ['any other Monday', new Date(2027, 0, 4), 'week'],
  ['a Sunday', new Date(2027, 0, 3), null],
])('on %s', (_case, today, due) => expect(summaryDue(today)).toBe(due))
