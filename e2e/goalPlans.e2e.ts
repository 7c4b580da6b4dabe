import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { findAdvisorByPhone } from '../server/data/advisors'
import { planCustomersOf } from '../server/data/planCustomers'
import { planning, plansOf } from '../server/data/planning'
import { back, button, expect, field, press, releaseLate, test, type, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const advisor = findAdvisorByPhone('16800000001')!
const customers = planCustomersOf(advisor).filter(({ name }) => name)
const unplanned = customers.find((each) => !planning(each))!
const beginner = customers.find((each) => planning(each)?.states.education === '0')!
const saver = customers.find((each) => planning(each)?.states.freedom === '1')!

async function answer(page: Page, name: string, text: string, old?: string) {
  await type(page, name, text, old)
  await field(page, name).blur()
}

async function turn(page: Page, row: RegExp, key: string, times: number) {
  await press(page, row)
  const wheel = page.getByRole('slider').last()
  for (let turned = 0; turned < times; turned++) await wheel.press(key)
  await press(page, '确定')
  await expect(wheel).toBeHidden()
}

test('a plan for old age is begun, left, refused, made, kept and deleted', async (app) => {
  const { page, signIn, servers } = app
  const [GAP, YIELD] = ['/vq/pension/pensionGap', '/vq/pension/pensionYield']
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'VQMainPlanDetail', { customerId: unplanned.id })
  await press(page, '新增计划')
  await press(page, '养老计划')
  await press(page, '开始制定方案')
  await servers.next(GAP, { hold: true })
  await press(page, '下一步')
  await until(async () => assert.equal((await servers.requests(GAP)).length, 1))
  await page.keyboard.press('Escape')
  await releaseLate(app, GAP)
  await press(page, '关闭')
  await press(page, /完善计划/)

  await press(page, /^有$/)
  await answer(page, '开始工作年龄', '17')
  await expect(page.getByText('工作年龄不得低于18岁')).toBeVisible()
  await answer(page, '开始工作年龄', '20')
  await answer(page, '当前月工资', '9000')
  await turn(page, /^社保所在地/, 'ArrowDown', 2)
  await answer(page, '首笔投资', '105000')
  await answer(page, '定期投资', '3000')
  await press(page, /^定投频次/)
  await page.keyboard.press('Escape') // closes the wheel; the answers stay
  await servers.next(YIELD, { body: { status: 'error', message: '测算服务维护中' } })
  await turn(page, /^投资期限/, 'ArrowDown', 14)
  await press(page, '我知道了')
  await press(page, '生成方案') // the button is still grey, and a press calculates the return again
  await until(async () => assert.equal((await servers.requests(YIELD)).length, 2))
  await servers.next(YIELD, { hold: true })
  await answer(page, '首笔投资', '3', '1')
  await answer(page, '首笔投资', '2', '3')
  await servers.release(YIELD)

  await servers.next('/vq/pension/generatePensionPlan', { body: { status: 'error', message: '方案正在维护' } })
  await press(page, '生成方案')
  await expect(page.getByText('方案正在维护')).toBeVisible()
  await expect(page.getByText('方案正在维护')).toBeHidden()
  await press(page, '生成方案')
  await expect(page.getByText('205,000.00').filter({ visible: true })).toBeVisible()
  await press(page, '保存方案')

  const card = button(page, new RegExp(`^${unplanned.name}的养老计划`))
  await card.click()
  await press(page, '删除方案')
  await press(page, '坚持删除')
  await expect(button(page, '新增计划')).toBeVisible()
  await expect(card).toBeHidden()
})

test('late replies neither undo the name of a child nor change a cost that is being typed', async (app) => {
  const { page, signIn, servers } = app
  const [SAVE, COSTS] = ['/vq/children/saveEduInfo', '/vq/children/multiEduLocationList']
  const [plan] = plansOf(beginner).education
  const params = { customerId: beginner.id, customerName: beginner.name, schedule: 1, planId: plan!.id }
  const open = () => openScreen(page, 'VQEducationAnim', { params })
  await takeNavigation(page)
  await signIn()
  await open()
  await servers.next(SAVE, { hold: true })
  await answer(page, '子女名字', '欧阳小宝', `${beginner.name}的子女`)
  await until(async () => assert.equal((await servers.requests(SAVE)).length, 1))
  await back(page)
  await open()
  await expect(page.getByText('子女教育', { exact: true }).filter({ visible: true })).toBeVisible()
  await releaseLate(app, SAVE)
  await expect(field(page, '子女名字')).toHaveValue('欧阳小宝')

  const cost = await field(page, '大学预估费用').inputValue()
  await servers.next(COSTS, { hold: true })
  await turn(page, /^出生日期/, 'ArrowDown', 1)
  await page.keyboard.press('Escape') // closes the loading box
  await type(page, '大学预估费用', '12', cost)
  await releaseLate(app, COSTS)
  await page.keyboard.type('000')
  await expect(field(page, '大学预估费用')).toHaveValue(cost)
})

test('a single investment stays one when its plan is made anew', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'VQMainPlanDetail', { customerId: saver.id })
  await press(page, /^财务自由/)
  await button(page, '查看现金流明细表').scrollIntoViewIfNeeded()
  await press(page, '重新测评')
  await answer(page, '首笔投资', '9', '2')
  await page.getByRole('switch', { name: '增额定投' }).click()
  await answer(page, '定期投资', '5', '4')
  await expect(field(page, '定投金额达到')).toBeVisible()
  await answer(page, '定期投资', '0', '5000')
  await press(page, '生成方案')
  await expect(page.getByText('一次性投资').filter({ visible: true })).toBeVisible()
  const goal = page.getByText('您的目标', { exact: true })
  await until(async () => assert.ok((await goal.boundingBox())!.y > 0, 'The new plan opens somewhere in its middle'))

  await press(page, '重新测评')
  await expect(page.getByRole('textbox', { name: '定期投资' })).toHaveValue('0')
  await back(page)
  await expect(page.getByText('900,000.00').filter({ visible: true })).toBeVisible()
})
