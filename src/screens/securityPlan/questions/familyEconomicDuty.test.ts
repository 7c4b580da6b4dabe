import {
  dutyAnswers,
  familyEconomicDutyOf,
  forFamily,
  restoreDuty,
  withEducationCost,
  withPayment,
} from './familyEconomicDuty'

const none = familyEconomicDutyOf(null)

test('an empty form is sent as nothing owed; only a family with a child pays for education', () => {
  const answers = dutyAnswers(forFamily({ ...none, inEducationCost: '50', realAssets: '80.5' }, false))
  expect(answers).toMatchObject({ inMonthMortgage: '0', mortgageYearLimit: '0', inEduLevelType: '1', inEduCost: '0' })
  expect(answers.realizableAssets).toBe('805000')
  expect(dutyAnswers(forFamily({ ...none, inEducationCost: '50' }, true)).inEduCost).toBe('500000')
})

test.each([
  ['nothing to pay locks the years', '12', '0', '0'],
  ['an amount after that wants new ones', '0', '3000', ''],
  ['another amount keeps them', '12', '3000', '12'],
])('%s', (_case, mortgageYearLimit, amount, years) =>
  expect(withPayment({ ...none, mortgageYearLimit }, 'inMonthMortgage', amount)).toMatchObject({
    inMonthMortgage: amount,
    mortgageYearLimit: years,
  }),
)

test('years forgotten beside an amount can be chosen when the plan is made anew', () => {
  const draft = { inMonthMortgage: '6000', mortgageYearLimit: '0', inParentSupport: '0', parentSupportYearLimit: '0' }
  expect(restoreDuty(draft, false)).toMatchObject({ mortgageYearLimit: '', parentSupportYearLimit: '0' })
})

test('a child that has come since finds the usual cost of its education', () => {
  expect(restoreDuty({ inEduLevelType: '2', inEducationCost: '0' }, true).inEducationCost).toBe('50')
  expect(withEducationCost({ ...none, inEducationCost: '30' }, true).inEducationCost).toBe('30')
})
