import assert from 'node:assert/strict'
import { findAdvisorByPhone } from '../server/data/advisors'
import { typedInCustomersOf } from '../server/data/planCustomers'
import { securityPlanOf } from '../server/data/securityPlans'
import { back, button, expect, field, press, pressAgain, releaseLate, test, type, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const FAMILY = '/vq/insurance/generateProgramme01'
const INCOME = '/vq/insurance/generateProgramme04'
const PLAN = '/vq/insurance/generateProgramme05'
const customers = typedInCustomersOf(findAdvisorByPhone('16800000001')!).filter(({ name }) => name)
const newcomer = customers.find((customer) => !securityPlanOf(customer))!
const planned = customers.find((customer) => securityPlanOf(customer)?.node === 5)!

test('a plan is made from what was entered, also after a pause and a refusal', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  const { id: customerId, name: customerName } = newcomer
  const open = () => openScreen(page, 'VQInsuranceAnim', { customerId, customerName, sex: 0 })
  await open()
  await press(page, '开始制定方案')
  await press(page, '下一步(1/5)')
  await press(page, '下一步(2/5)')
  await type(page, '意外险保额', '12.5')
  await press(page, '下一步(3/5)')
  await type(page, '本人税后年收入', '30')
  await type(page, '每月生活支出', '25001')
  await page.getByText('预计持续年限').click()
  await press(page, '确定')
  await press(page, '下一步(4/5)')
  await expect(page.getByText('支出高于收入情况，请减低支出水平')).toBeVisible()
  for (let step = 0; step < 4; step++) await back(page)

  await open()
  await expect(field(page, '本人税后年收入')).toHaveValue('30')
  await back(page)
  await expect(field(page, '意外险保额')).toHaveValue('12.5')
  await press(page, '下一步(3/5)')
  await type(page, '每月生活支出', '5000', '25001')
  await press(page, '下一步(4/5)')
  await type(page, '每月房贷', '5000')
  await page.getByText('剩余年限').first().click()
  await press(page, '确定')
  await type(page, '每月房贷', '2', '5') // 0 for a moment, which must not cost the chosen years
  await servers.next(PLAN, { body: { status: 'fail', message: '测算服务维护中' } })
  await press(page, '开始测算')
  await expect(page.getByText('测算服务维护中')).toBeVisible()
  await expect(page.getByText('测算服务维护中')).toBeHidden()
  await press(page, '开始测算')
  await expect(page.getByText('已有保障：12.5万')).toBeVisible()
  const { inMonthMortgage, mortgageYearLimit } = (await servers.requests(PLAN))[0]?.params ?? {}
  assert.deepEqual([inMonthMortgage, mortgageYearLimit], ['2000', '1'])
  await press(page, '查看保障方案')
  await press(page, '保存方案')
  await expect(page.getByText(/预计买入保额/)).toBeVisible()
})

test('a page that is sent twice leads on once, and what was sent outlives the page', async (app) => {
  const { page, signIn, servers } = app
  await takeNavigation(page)
  await signIn()
  const { id: customerId, name: customerName } = newcomer
  const open = () => openScreen(page, 'VQInsuranceAnim', { customerId, customerName, sex: 0 })
  await open()
  await press(page, '开始制定方案')
  await press(page, '配偶')
  await servers.next(FAMILY, { hold: true })
  await press(page, '下一步(1/5)')
  await until(async () => assert.equal((await servers.requests(FAMILY)).length, 1))
  await page.keyboard.press('Escape')
  await pressAgain(button(page, '下一步(1/5)'))
  await releaseLate(app, FAMILY)
  await press(page, '下一步(2/5)')
  assert.equal((await servers.requests(FAMILY)).length, 1)
  await type(page, '重疾险保费', '1200')

  await page.reload()
  await page.getByRole('tab', { name: '首页' }).waitFor()
  // Opened as new again, the plan keeps its family.
  await open()
  await expect(field(page, '重疾险保费')).toHaveValue('1200')
  await expect(button(page, '配偶')).toBeVisible()
})

test('what is corrected while an answer is awaited is what the plan is made of', async (app) => {
  const { page, signIn, servers } = app
  await takeNavigation(page)
  await signIn()
  const { id: customerId, name: customerName } = newcomer
  await openScreen(page, 'VQInsuranceAnim', { customerId, customerName, sex: 0 })
  await press(page, '开始制定方案')
  await press(page, '下一步(1/5)')
  await press(page, '下一步(2/5)')
  await press(page, /下一步\(3\/5\)/)
  await type(page, '本人税后年收入', '30')
  await type(page, '每月生活支出', '5000')
  await page.getByText('预计持续年限').click()
  await press(page, '确定')
  // The back key closes the hint and not the page below.
  const hint = page.getByText(/合理的保费预算/)
  await press(page, '收入说明')
  await expect(hint).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(hint).toBeHidden()

  await servers.next(INCOME, { hold: true })
  await press(page, '下一步(4/5)')
  await until(async () => assert.equal((await servers.requests(INCOME)).length, 1))
  await page.keyboard.press('Escape')
  await type(page, '本人税后年收入', '0')
  await releaseLate(app, INCOME)
  await pressAgain(button(page, '下一步(4/5)'))
  await expect(button(page, '开始测算')).toBeVisible()
  const sent = (await servers.requests(INCOME)).map(({ params }) => params.inYearIncomeMe)
  assert.deepEqual(sent, ['300000', '3000000'])
})

test('another product and another premium change the plan', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'VQMainPlanDetail', { customerId: planned.id })
  await page.getByText(/预计买入保额/).click()
  await press(page, '查看保障方案')
  await page.getByRole('button', { name: '换产品' }).first().click()
  const chosen = page.getByText('晴护意外险-基础版')
  await expect(chosen).toBeVisible()
  await page.getByRole('button', { name: '选择此产品' }).first().click()
  await expect(page.getByText('产品列表')).toBeHidden()
  await expect(chosen).toBeVisible()

  await press(page, '调整保费')
  await type(page, '调整后年缴保费', '0')
  await press(page, '重新生成方案')
  await expect(page.getByText('调整保费需大于0')).toBeVisible()
  await type(page, '调整后年缴保费', '5000')
  await type(page, '调整后年缴保费', '6', '5')
  await pressAgain(page.getByRole('button', { name: '重新生成方案' }))
  // In the new analysis and in the result below, to which "back" leads.
  await expect(page.getByText('调整后年缴保费：')).toHaveCount(2)
  await press(page, '查看保障方案')
  await expect(page.getByText('6,000元')).toBeVisible()
  await expect(chosen).toBeVisible()
  // The result that was open below has the new plan, and it is the only screen above the customer's plans.
  await back(page)
  await expect(page.getByText('最近更新')).toBeVisible()
})

test('the questions below a result ask anew after another assessment has begun', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  const { id: customerId, name: customerName } = planned
  await openScreen(page, 'VQInsuranceAnim', { customerId, customerName, sex: 0 })
  const steps = ['开始制定方案', '下一步(1/5)', '下一步(2/5)', /3\/5/, '下一步(4/5)', '开始测算', '查看保障方案']
  for (const step of [...steps, '重新测评', '下一步(1/5)']) await press(page, step)
  await expect(button(page, '下一步(2/5)')).toBeVisible()
  await page.goBack()
  await expect(button(page, '重新测评')).toBeVisible()
  await back(page)
  await expect(button(page, '开始制定方案')).toBeVisible()
})
