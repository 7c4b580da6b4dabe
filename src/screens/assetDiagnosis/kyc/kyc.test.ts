import { createStore } from 'redux'
import type { KycSettingDetail } from '@/core/requests/kyc'
import { rootReducer } from '@/core/store/rootReducer'
import { setFamilyBudgetListById } from '@/core/store/slices/familyBudgetsByOrderId'
import { setFamilyMemberListById } from '@/core/store/slices/familyMembersByOrderId'
import { setTargetPlansById } from '@/core/store/slices/targetPlans'
import { expiryOf, shownBalance, total, withExpiry, withMoney } from './balanceSheet'
import { budgetFault, shownBudgets, withMoney as withBudget, yearsOf } from './budget'
import { sentStages } from './education'
import { keepAnswers } from './keepAnswers'
import { firstPage, kycPages } from './kycPages'
import { takeIds } from './savedIds'
import { hasFinished, sentTargets } from './targets'

const couple = [0, 1]
const family = [0, 1, 2]

test.each([
  ['nothing saved', null, family, '家庭基本情况'],
  ['all saved', 9, family, '家庭基本情况'],
  ['insurance saved, with a child', 5, family, '子女教育'],
  ['insurance saved, without', 5, couple, '养老计划'],
  ['retirement saved, without a child', 7, couple, '目标计划'],
])('%s: the questions go on where they stopped', (_case, saved, roles, title) => {
  expect(kycPages(roles)[firstPage(saved, roles)]?.title).toBe(title)
})

describe('an order is opened', () => {
  const member = (memberId: string, memberName: string) => ({
    memberId,
    memberName,
    memberSex: '0',
    memberType: memberId,
    memberAge: '',
    workStatus: null,
  })
  const typed = { name: '日常花销', money: '7', continueYears: '1' }
  const saved = { ...typed, money: '9' }
  const open = (loaded: Partial<KycSettingDetail>, isEditable = true) => {
    const store = createStore(rootReducer)
    store.dispatch(setFamilyMemberListById('A', [{ ...member('1', '林婉清'), workStatus: '1' }]))
    store.dispatch(setFamilyBudgetListById('A', [typed]))
    store.dispatch(setTargetPlansById('A', [{ targetType: '1' }]))
    keepAnswers(store, 'A', { orderId: '', kycSettingStep: null, ...loaded }, isEditable)
    const { familyMembersByOrderId, familyBudgetsByOrderId, targetPlans } = store.getState()
    return { members: familyMembersByOrderId.A, budgets: familyBudgetsByOrderId.A, targets: targetPlans.A }
  }

  test('what was typed on pages that were never saved is still there, for who is still in the family', () => {
    const loaded = { kycSettingStep: 1, familyMembers: [member('0', '赵一鸣'), member('1', '配偶')] }
    const { members, budgets, targets } = open(loaded)
    expect(members?.map(({ memberName, workStatus }) => [memberName, workStatus])).toEqual([
      ['赵一鸣', null],
      ['林婉清', '1'],
    ])
    expect([budgets, targets]).toEqual([[typed], [{ targetType: '1' }]])
  })

  test.each([
    ['saved answers', 8, true],
    ['those an expert has', 1, false],
  ])('%s replace it', (_case, kycSettingStep, isEditable) => {
    const { budgets, targets } = open({ kycSettingStep, incomeAndExpenses: [saved] }, isEditable)
    expect([budgets, targets]).toEqual([[saved], []])
  })
})

test.each([
  ['a first amount', ['3'], '0', '1'],
  ['another amount, typed after the old one was deleted', ['', '8'], '12', '12'],
  ['no amount', [''], '12', '0'],
])('%s: money that comes or goes does so for a year at least', (_case, texts, before, after) => {
  const row = { name: '日常花销', money: '5', continueYears: before }
  expect(yearsOf(texts.reduce(withBudget, row))).toBe(after)
})

test('other income alone is not enough, and everybody spends something', () => {
  const faults = [[], ['家庭其他收入'], ['配偶薪酬年收入'], ['配偶薪酬年收入', '日常花销']].map((names) =>
    budgetFault(shownBudgets().map((row) => (names.includes(row.name) ? withBudget(row, '3') : row))),
  )
  expect(faults).toEqual(['家庭收入情况不能为0', '家庭收入情况不能为0', '日常花销不能为0', null])
})

test('debts count with their years, and amounts add up exactly', () => {
  const { assetsList, debtsList } = shownBalance()
  const [house, car] = debtsList
  const debts = [withExpiry(withMoney(house!, '2'), '10'), withExpiry(withMoney(car!, '1'), '3')]
  const assets = assetsList.slice(0, 2).map((row, index) => withMoney(row, ['0.1', '0.2'][index]!))
  expect([total(debts), total(assets), total([])]).toEqual(['23万元', '0.3万元', '0'])
  expect(withMoney(house!, '2').expireYear).toBe('')
  const emptied = withMoney(debts[0]!, '')
  expect([emptied, withMoney(emptied, '3')].map(expiryOf)).toEqual(['0', '10'])
})

test('one finished target takes the others along', () => {
  const house = { targetType: '2', targetName: '买房计划', targetYears: '5', budgetMoney: '0' }
  expect(hasFinished([{}, { ...house, budgetMoney: undefined }])).toBe(false)
  expect(hasFinished([{}, house])).toBe(true)
  const sent = [
    { targetType: '', budgetMoney: '' },
    { id: '', targetType: '2', targetName: '', payType: '1' },
  ]
  expect(sentTargets([{}, house])).toMatchObject(sent)
})

test('the stages of a child travel as a text within the text', () => {
  const stage = { eduLevelType: '1', eduLevelName: '小学', eduLocationType: '1', eduLocationName: '公立学校' }
  const educationStage = [{ ...stage, educationId: '11', forecastAmount: '8000' }]
  expect(JSON.parse(sentStages({ membersEducation: [{ memberId: '2', educationStage }] }))).toEqual([
    { memberId: '2', educationStage: '[{"educationId":"11","forecastAmount":"8000"}]' },
  ])
})

test('answers corrected while they were saved take over the ids, each once', () => {
  const budgets = [{ name: '日常花销', money: '8' }, { name: '赡养父母' }]
  const saved = [
    { id: 5, name: '赡养父母' },
    { id: 6, name: '日常花销', money: '7' },
  ]
  expect(takeIds(budgets, saved)).toEqual([
    { id: 6, name: '日常花销', money: '8' },
    { id: 5, name: '赡养父母' },
  ])

  // Of three products the first has been deleted meanwhile, and another has come.
  const cover = (products: object[]) => [{ memberId: '1', insurances: [{ insuranceType: '3', products }] }]
  const products = [{ id: 2 }, { productName: 'C' }, { productName: 'D' }]
  expect(takeIds(cover(products), cover([{ id: 1 }, { id: 2 }, { id: 3 }]))).toEqual(
    cover([{ id: 2 }, { id: 1, productName: 'C' }, { id: 3, productName: 'D' }]),
  )
})
