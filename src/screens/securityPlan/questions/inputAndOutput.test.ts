import { formAnswers, formFault, formGaps, type InputAndOutput, restoreInputAndOutput } from './inputAndOutput'

const form: InputAndOutput = {
  inYearIncomeMe: '10',
  inYearIncomeMate: '',
  inMonthLivingCost: '8333',
  inIncomeLost: '3',
  inYearLimit: '20',
  insuranceIncomeList: [],
}
const rent = { incomeName: '租金', incomeAmount: '2.5' }

test('the server gets yuan, and nothing of a spouse who is not there', () => {
  const typed = { ...form, inYearIncomeMe: '4.56', inYearIncomeMate: '7', insuranceIncomeList: [rent, rent] }
  expect(formAnswers(typed, false)).toMatchObject({
    inYearIncomeMe: '45600',
    inYearIncomeMate: '0',
    insuranceIncomes: JSON.stringify([
      { incomeName: '租金', incomeAmount: '25000', orderNum: '1' },
      { incomeName: '租金', incomeAmount: '25000', orderNum: '2' },
    ]),
  })
  expect(formAnswers(typed, true).inYearIncomeMate).toBe('70000')
})

test.each([
  ['income that just reaches', {}, null],
  ['a yuan a month too much', { inMonthLivingCost: '8334' }, '支出高于收入情况，请减低支出水平'],
  ['another income that helps', { inMonthLivingCost: '8334', insuranceIncomeList: [rent] }, null],
  ['no income', { inYearIncomeMe: '0', inMonthLivingCost: '0' }, '好友收入情况不能为0'],
])('%s', (_case, change, fault) => expect(formFault({ ...form, ...change }, false)).toBe(fault))

test('what is missing is named in the order of the page', () => {
  const empty = restoreInputAndOutput({})
  expect(formGaps(empty, true)).toEqual([
    '请输入本人税后年收入',
    '请输入配偶税后年收入',
    '请输入每月生活支出',
    '请选择持续年限',
  ])
  expect(formGaps(form, false)).toEqual([])
})
