import { newInvestment } from '../investment/investmentPlan'
import { drawingOf, newGoal, savingFault, termsOf } from './freedomGoal'

const goal = { ...newGoal, currentAge: '30', startingAge: '50', endAge: '60', annualAmount: '5000' }

test.each([
  ['all there', {}, true],
  ['an age missing', { endAge: '' }, false],
  ['drawing from today on', { startingAge: '30' }, false],
  ['no year of drawing', { endAge: '50' }, false],
  ['too old already', { currentAge: '99', startingAge: '100', endAge: '101' }, false],
])('%s', (_case, change, isPossible) => expect(drawingOf({ ...goal, ...change }) !== null).toBe(isPossible))

test.each([
  ['nothing at all', { inDingTouAmount: '0', inDingTouPeriod: '9' }, null],
  ['too little, before the term is chosen', { inDingTouAmount: '999' }, '定投金额请输入大于1000的金额'],
  ['no term', { inDingTouAmount: '1000' }, ''],
])('of an investment of %s the server hears, or not', (_case, change, fault) =>
  expect(savingFault({ ...newInvestment, inFirstInvestAmount: '0', ...change })).toBe(fault),
)

test('years to invest end with the drawing', () => {
  expect([termsOf('0', goal).at(-1), termsOf('0', newGoal), termsOf('1', newGoal).at(-1)]).toEqual([30, [], 50])
})
