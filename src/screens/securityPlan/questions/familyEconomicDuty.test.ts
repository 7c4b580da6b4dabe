import { dutyAnswers, familyEconomicDutyOf, forFamily, restoreDuty, withEducationCost } from './familyEconomicDuty'

const none = familyEconomicDutyOf(null)

test('an empty form is sent as nothing owed; only a family with a child pays for education', () => {
  const answers = dutyAnswers(forFamily({ ...none, inEducationCost: '50', realAssets: '80.5' }, false))
  expect(answers).toMatchObject({ inMonthMortgage: '0', mortgageYearLimit: '0', inEduLevelType: '1', inEduCost: '0' })
  expect(answers.realizableAssets).toBe('805000')
  expect(dutyAnswers(forFamily({ ...none, inEducationCost: '50' }, true)).inEduCost).toBe('500000')
})

test.each([
  ['an amount of 0 has no years', '0', '12', '0'],
  ['another amount has those that were chosen', '3000', '12', '12'],
  ['years forgotten beside an amount can be chosen when the plan is made anew', '3000', '0', ''],
])('%s', (_case, inMonthMortgage, mortgageYearLimit, years) =>
  expect(forFamily(restoreDuty({ inMonthMortgage, mortgageYearLimit }, false), false)).toMatchObject({
    inMonthMortgage,
    mortgageYearLimit: years,
  }),
)

test('a child that has come since finds the usual cost of its education; a deleted cost stays deleted', () => {
  expect(restoreDuty({ inEduLevelType: '2', inEducationCost: '0' }, true).inEducationCost).toBe('50')
  expect(restoreDuty({ inEduLevelType: '2', inEducationCost: '' }, true).inEducationCost).toBe('')
  expect(withEducationCost({ ...none, inEducationCost: '30' }, true).inEducationCost).toBe('30')
})
