import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { findAdvisorByPhone, samplePassword } from '../server/data/advisors'
import { moveTo, ordersOf } from '../server/data/expertOrders'
import { findPlanCustomer } from '../server/data/planCustomers'
import { type App, back, button, expect, field, notice, press, pressAgain, releaseLate, test, type, until } from './app'

const advisor = findAdvisorByPhone('16800000001')!
const begunOrder = ordersOf(advisor).find(({ status }) => status === '0')!
const customer = findPlanCustomer(begunOrder.customerId)!.name
const SAVE = '/zjwz/kyc/addKycSetting'
const ARCHIVE = '/zjwz/customer/addCustomerProfile'

const nextButton = (page: Page) => button(page, '下一步')
const next = (page: Page) => nextButton(page).click()
/** Waits for a question of the robot on the visible page. */
const asks = (page: Page, question: string) => expect(page.getByText(question).filter({ visible: true })).toBeVisible()

async function openPlanning(page: Page, entry: string) {
  await page.getByRole('button', { name: '规划', exact: true }).click()
  await press(page, '我知道了')
  await press(page, entry)
}
async function beginArchive(page: Page) {
  await field(page, '客户姓名').fill('欧阳震华')
  await field(page, '手机号码').fill('16899990001')
  await page.getByText('选择', { exact: true }).click()
  await press(page, '确定')
  await next(page)
}
/** Sends a page while the server answers slowly, and closes the loading box. */
async function sendSlowly({ page, servers }: App, path: string, send: () => Promise<void>) {
  const before = (await servers.requests(path)).length
  await servers.next(path, { hold: true })
  await send()
  await until(async () => assert.equal((await servers.requests(path)).length, before + 1))
  await page.keyboard.press('Escape')
}
async function choose(page: Page) {
  await page.getByText('请选择', { exact: true }).filter({ visible: true }).first().click()
  await press(page, '确定')
  await expect(page.getByRole('button', { name: '确定' })).toBeHidden()
}

test('a family is asked about in several sittings', async ({ page, signIn, servers }) => {
  await signIn()
  await openPlanning(page, '资产配置')
  await beginArchive(page)

  await asks(page, '请选择好友的家庭情况')
  await press(page, '配偶')
  await next(page)
  await press(page, '编辑')
  await type(page, '配偶姓名', '林婉清', '配偶')
  await back(page)
  await press(page, '儿子')
  await pressAgain(nextButton(page))
  // The values that were typed before the son was added are still there.
  await expect(page.getByText('林婉清')).toBeVisible()
  for (let member = 0; member < 3; member++) await choose(page)
  await next(page)

  await asks(page, '请输入好友家庭收支明细')
  await type(page, '本人薪酬年收入', '36.5')
  await page.getByText('日常花销').click() // moves to another field at the moment when both change
  await type(page, '日常花销', '12')
  await servers.next(SAVE, { status: 500, body: {} })
  await next(page)
  await notice(page, '服务器繁忙')
  await expect(page.getByText(/服务器繁忙/)).toBeHidden()
  await next(page)
  await asks(page, '请输入客户资产明细')
  await type(page, '房产', '320')
  await servers.next(SAVE, { body: { errorCode: -2, message: '登录已失效' } })
  await next(page)

  // After the next sign-in the questions go on where they ended, with the answers that weren't saved.
  await page.getByPlaceholder('请输入注册手机号').fill('16800000001')
  await page.getByPlaceholder('请输入登录密码').fill(samplePassword)
  await press(page, '登录')
  await page.getByRole('button', { name: '规划', exact: true }).click()
  await press(page, '检视订单')
  await press(page, /欧阳震华.*KYC进行中/)
  await press(page, '继续KYC内容')
  await asks(page, '请输入客户资产明细')
  await expect(field(page, '房产')).toHaveValue('320')
})

test('late answers open nothing elsewhere, make no second order and skip no page', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openPlanning(page, '资产配置')
  await sendSlowly(app, ARCHIVE, () => beginArchive(page))
  await page.keyboard.press('Escape')
  await expect(button(page, '检视订单')).toBeVisible()
  await releaseLate(app, ARCHIVE)
  await pressAgain(button(page, '资产配置'))
  await beginArchive(page)

  await asks(page, '请选择好友的家庭情况')
  await sendSlowly(app, SAVE, () => next(page))
  await pressAgain(nextButton(page))
  await releaseLate(app, SAVE)
  await asks(page, '请输入好友相关信息')
  await expect(page.getByText('工作状况')).toBeVisible()
  assert.equal((await servers.requests(SAVE)).length, 1)

  // Corrections during a save are sent with the next press.
  await choose(page)
  await next(page)
  await type(page, '本人薪酬年收入', '36.5')
  await type(page, '日常花销', '12')
  await sendSlowly(app, SAVE, () => pressAgain(nextButton(page)))
  await type(page, '日常花销', '', '2')
  await releaseLate(app, SAVE)
  await expect(field(page, '日常花销')).toHaveValue('1')
  await pressAgain(nextButton(page))
  await asks(page, '请输入客户资产明细')
  // The row has the id from the first reply, so it isn't added again.
  const sent = (await servers.requests(SAVE)).at(-1)!.params.incomeAndExpenses!
  assert.match(sent, /"id":"\d+","name":"日常花销","money":"1"/)
})

test('a begun order goes on, and once it is finished the customer gets another one', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openPlanning(page, '资产配置')
  await beginArchive(page)
  await asks(page, '请选择好友的家庭情况')
  await next(page)
  await asks(page, '请输入好友相关信息')

  const openAgain = async () => {
    await page.keyboard.press('Escape')
    await pressAgain(button(page, '资产配置'))
    await beginArchive(page)
  }
  await servers.next('/zjwz/ZjwzOrder/getConfigDetail', { status: 500, body: {} })
  await openAgain()
  await press(page, '网络开小差，点击重新加载')
  await asks(page, '请输入好友相关信息')

  moveTo(ordersOf(advisor)[0]!, '6')
  await openAgain()
  await asks(page, '请选择好友的家庭情况')
  await next(page)
  await asks(page, '请输入好友相关信息')
  const orders = (await servers.requests(SAVE)).map(({ params }) => params.orderId)
  assert.deepEqual(orders, ['', ''])
})

test('a page that is left while it is saved holds the new answers when it is opened again', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openPlanning(page, '检视订单')
  await press(page, new RegExp(`${customer}.*KYC进行中`))
  const openBudget = async () => {
    await pressAgain(button(page, '继续KYC内容'))
    await asks(page, '请输入客户资产明细')
    await back(page)
    await asks(page, '请输入好友家庭收支明细')
  }
  await openBudget()
  await type(page, '日常花销', '7', '12')
  await sendSlowly(app, SAVE, () => next(page))
  // The years stay, although the field was empty between the two amounts.
  assert.match((await servers.requests(SAVE))[0]!.params.incomeAndExpenses!, /"money":"7","continueYears":"30"/)
  await page.keyboard.press('Escape')
  const reopened = openBudget()
  await expect(page.getByText('家庭基本情况').filter({ visible: true })).toBeVisible()
  await releaseLate(app, SAVE)
  await reopened
  await expect(field(page, '日常花销')).toHaveValue('7')
})

test('of two experts asked, the later one gets the order', async (app) => {
  const { page, signIn } = app
  const CHOOSE = '/zjwz/ZjwzOrder/doChooseExpert'
  await signIn()
  await openPlanning(page, '检视订单')
  await press(page, /未选择专家/)
  await press(page, '选择专家')
  await press(page, /顾知夏/)
  await sendSlowly(app, CHOOSE, () => press(page, '是'))
  await press(page, /周砚书/)
  await pressAgain(button(page, '是'))
  await releaseLate(app, CHOOSE)
  await press(page, '我知道了')
  await expect(button(page, /未接单.*周砚书/)).toBeVisible()
})

test('what is known of a family goes to an expert', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openPlanning(page, '检视订单')
  await press(page, new RegExp(`${customer}.*KYC进行中`))
  await press(page, '继续KYC内容')
  await asks(page, '请输入客户资产明细')
  await next(page)
  await asks(page, '请输入好友现有保障情况')
  await press(page, /^配偶/)
  await press(page, '增加重疾险产品')
  await type(page, '重疾险1保额', '50')
  await next(page)
  await asks(page, '请输入好友子女信息')
  const [insurances] = (await servers.requests(SAVE)).filter(({ params }) => params.step === '5')
  assert.match(insurances!.params.membersInsurance!, /"productType":"3","premiumCoverage":"50","premiumAmount":"0"/)

  await type(page, '家庭收入增长率', '5')
  await type(page, '其他教育规划', '夏令营')
  await choose(page)
  await next(page)
  await asks(page, '请输入好友养老信息')
  for (const spouse of [/^自己/, /^配偶/]) {
    await press(page, spouse)
    await type(page, '预计准备多少年的养老金', '25')
    await type(page, '退休资金预计回报', '4')
  }
  await next(page)

  await asks(page, '是否需要制定目标计划')
  await press(page, '是')
  await choose(page)
  await type(page, '目标1时间', '5')
  await type(page, '目标1预算金额', '300000')
  await press(page, '分期')
  await type(page, '目标1首付比例', '30')
  await expect(field(page, '目标1首付比例')).toHaveValue('30')
  // "否" only counts once it is saved.
  await press(page, '否')
  await page.keyboard.press('Escape')
  await pressAgain(button(page, '继续KYC内容'))
  await asks(page, '是否需要制定目标计划')
  await sendSlowly(app, SAVE, () => next(page))
  await press(page, '否')
  await releaseLate(app, SAVE)
  await pressAgain(nextButton(page))
  await asks(page, '请选择计划优先级')
  const targets = (await servers.requests(SAVE)).slice(-2).map(({ params }) => params.targetPlans)
  assert.match(targets[0]!, /"payStageRate":"30"/)
  assert.equal(targets[1], '[]')
  await press(page, '提交订单')
  await press(page, '确认继续')
  await press(page, /顾知夏/)
  await press(page, '是')
  await press(page, '我知道了')
  await expect(page.getByRole('button', { name: new RegExp(`${customer}.*未接单.*顾知夏`) })).toBeVisible()
})

test('the answers that an expert has can only be read, and the report is accepted', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openPlanning(page, '检视订单')
  await press(page, /待确认/)
  await press(page, '查看KYC内容')
  await asks(page, '请选择好友的家庭情况')
  await next(page)
  await asks(page, '请输入好友相关信息')
  await next(page)
  assert.equal(await field(page, '日常花销').isEditable(), false)
  assert.equal((await servers.requests(SAVE)).length, 0)
  await page.keyboard.press('Escape')

  await press(page, '确认接收方案')
  await servers.next('/zjwz/ZjwzOrder/doConfirmReceiveScheme', { body: { status: 'error', message: '订单已失效' } })
  await press(page, '确认接收方案')
  await expect(page.getByText('订单已失效')).toBeVisible()
  await expect(page.getByText('订单已失效')).toBeHidden()
  await press(page, '确认接收方案')
  await expect(page.getByText('订单完成')).toBeVisible()
})

test('an order that nobody has taken is withdrawn, and a refusal is told', async ({ page, signIn, servers }) => {
  await signIn()
  await openPlanning(page, '检视订单')
  await press(page, /未接单/)
  await servers.next('/zjwz/ZjwzOrder/doCancelExpert', { body: { status: 'error', message: '专家已接单' } })
  await press(page, '撤单')
  await expect(page.getByText('专家已接单')).toBeVisible()
  await expect(page.getByText('专家已接单')).toBeHidden()
  await press(page, '撤单')
  await expect(page.getByRole('button', { name: '选择专家' })).toBeVisible()
})
