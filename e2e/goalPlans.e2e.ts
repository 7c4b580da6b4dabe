import type { Page } from 'playwright-core'
import { findAdvisorByPhone } from '../server/data/advisors'
import { planCustomersOf } from '../server/data/planCustomers'
import { planning } from '../server/data/planning'
import { expect, test } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const advisor = findAdvisorByPhone('16800000001')!
const customers = planCustomersOf(advisor).filter(({ name }) => name)
const unplanned = customers.find((each) => !planning(each))!
const saver = customers.find((each) => planning(each)?.states.freedom === '1')!

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last()

async function type(page: Page, field: string, text: string) {
  const input = page.getByRole('textbox', { name: field, exact: true })
  await input.click()
  await input.fill(text)
  await input.blur()
}

async function turn(page: Page, row: RegExp, key: string, times: number) {
  await button(page, row).click()
  const wheel = page.getByRole('slider').last()
  for (let turned = 0; turned < times; turned++) await wheel.press(key)
  await button(page, '确定').click()
  await expect(wheel).toBeHidden()
}

test('a plan for old age is refused, made, kept and deleted', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'VQMainPlanDetail', { customerId: unplanned.id })
  await button(page, '新增计划').click()
  await button(page, '养老计划').click()
  await button(page, '开始制定方案').click()
  await button(page, '下一步').click()

  await button(page, /^有$/).click()
  await type(page, '开始工作年龄', '17')
  await expect(page.getByText('工作年龄不得低于18岁')).toBeVisible()
  await type(page, '开始工作年龄', '20')
  await type(page, '当前月工资', '9000')
  await turn(page, /^社保所在地/, 'ArrowDown', 2)
  await type(page, '首笔投资', '200000')
  await type(page, '定期投资', '3000')
  await turn(page, /^投资期限/, 'ArrowDown', 14)

  await servers.next('/vq/pension/generatePensionPlan', { body: { status: 'error', message: '方案正在维护' } })
  await button(page, '生成方案').click()
  await expect(page.getByText('方案正在维护')).toBeVisible()
  await expect(page.getByText('方案正在维护')).toBeHidden()
  await button(page, '生成方案').click()
  await button(page, '保存方案').click()

  const card = button(page, `${unplanned.name}的养老计划`)
  await card.click()
  await button(page, '删除方案').click()
  await button(page, '坚持删除').click()
  await expect(button(page, '新增计划')).toBeVisible()
  await expect(card).toBeHidden()
})

test('a single investment stays one when its plan is made anew', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'VQMainPlanDetail', { customerId: saver.id })
  await button(page, /^财务自由/).click()
  await button(page, '重新测评').click()
  await type(page, '首笔投资', '900000')
  await type(page, '定期投资', '0')
  await button(page, '生成方案').click()
  await expect(page.getByText('一次性投资').filter({ visible: true })).toBeVisible()

  await button(page, '重新测评').click()
  await expect(page.getByRole('textbox', { name: '定期投资' })).toHaveValue('0')
  await button(page, '返回').click()
  await expect(page.getByText('900,000.00').filter({ visible: true })).toBeVisible()
})
