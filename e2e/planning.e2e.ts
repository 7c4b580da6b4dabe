import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { findAdvisorByPhone } from '../server/data/advisors'
import { friendsOf } from '../server/data/friends'
import { customerOf, typedInCustomersOf } from '../server/data/planCustomers'
import { planning, plansOf } from '../server/data/planning'
import { back, button, expect, field, notice, press, pressAgain, releaseLate, test, type, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const advisor = findAdvisorByPhone('16800000001')!
const customer = typedInCustomersOf(advisor).find((each) => each.name && planning(each)?.states.freedom === '1')!
const friends = friendsOf(advisor).map(customerOf)
const planned = friends.find((friend) => friend.name && planning(friend))!
const unplanned = friends.find((friend) => friend.name && !planning(friend))!

async function openPlanning(page: Page) {
  await press(page, '规划')
  await press(page, '我知道了')
}

test('what changes in the plans of a customer shows in the list of plans', async ({ page, signIn, servers }) => {
  await signIn()
  await openPlanning(page)
  await press(page, '历史计划')
  await press(page, new RegExp(customer.name))

  const deleteGoal = async () => {
    await press(page, '删除')
    await press(page, '坚持删除')
  }
  // The server reports success but doesn't delete the plan.
  await servers.next('/vq/wealth/deleteProgramme', { body: { status: 'success', data: 0 } })
  await deleteGoal()
  const refusal = page.getByText('删除失败!')
  await expect(refusal).toBeVisible()
  await expect(refusal).toBeHidden() // a second press that follows too quickly would be ignored
  await deleteGoal()
  await notice(page, '删除成功')

  // The back key first takes the focus from the field, like a phone that closes its keyboard.
  await type(page, '好友姓名', '欧阳', customer.name!)
  await page.keyboard.press('Escape')
  await expect(field(page, '好友姓名')).toHaveValue('欧阳')
  // The browser's back button closes the screen even if the field has the focus.
  await type(page, '好友姓名', '欧阳震华', '欧阳')
  await page.goBack()
  await press(page, /欧阳震华/)
  await press(page, '> 关联已有好友 <')
  await page.getByRole('button', { name: unplanned.name }).first().click()
  await press(page, '修改关联')
  await expect(page.getByText('> 重新关联 <')).toBeVisible()
  await expect(page.getByText(unplanned.phone.replace(/^(\d{3})(\d{4})/, '$1 $2 '))).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByPlaceholder('输入手机号/用户名搜索好友')).toBeVisible()
})

test('of two names and two friends given while the server is slow, the later one stays', async (app) => {
  const { page, signIn, servers } = app
  const [rename, link] = ['/vq/updatePotentialCustomer', '/vq/associateCustomer']
  const openPlans = () => openScreen(page, 'VQMainPlanDetail', { customerId: customer.id })
  await takeNavigation(page)
  await signIn()
  await openPlans()
  await servers.next(rename, { hold: true })
  for (const name of ['欧阳', customer.name]) {
    await field(page, '好友姓名').fill(name)
    await field(page, '好友姓名').blur()
    await until(async () => assert.ok((await servers.requests(rename)).length > 0))
  }
  await releaseLate(app, rename)
  await until(async () => assert.equal((await servers.requests(rename)).length, 2))
  await servers.next(rename, { status: 500, body: {} })
  await field(page, '好友姓名').fill('欧阳震华')
  await field(page, '好友姓名').blur()
  await notice(page, '服务器繁忙')
  await back(page) // sends the name again
  await notice(page, '姓名修改成功')
  await openPlans()
  await expect(field(page, '好友姓名')).toHaveValue('欧阳震华')

  await field(page, '好友姓名').fill('')
  await field(page, '好友姓名').blur() // the name returns, but isn't saved for the friend that is linked now
  await press(page, '> 关联已有好友 <')
  await servers.next(link, { hold: true })
  const [first, second] = friends.filter((friend) => friend.name && !planning(friend))
  await press(page, new RegExp(`^${first!.name}`))
  await press(page, '修改关联')
  await until(async () => assert.equal((await servers.requests(link)).length, 1))
  await page.keyboard.press('Escape') // closes the loading box
  await press(page, new RegExp(`^${second!.name}`))
  await pressAgain(button(page, '修改关联'))
  await servers.release(link)
  await expect(page.getByText('> 重新关联 <')).toBeVisible()
  const linkedName = page.getByText(second!.name, { exact: true }).filter({ visible: true })
  await expect(linkedName).toBeVisible()
  await back(page)
  await openPlans()
  await expect(linkedName).toBeVisible()
  assert.equal((await servers.requests(rename)).length, 4)
})

test('plans that fail to load anew while one is added can be loaded again', async (app) => {
  const { page, signIn, servers } = app
  const [rename, plans] = ['/vq/updatePotentialCustomer', '/vq/history/planDetail']
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'VQMainPlanDetail', { customerId: customer.id })
  await servers.next(rename, { hold: true })
  await field(page, '好友姓名').fill('欧阳震华')
  await field(page, '好友姓名').blur()
  await press(page, '新增计划')
  await expect(page.getByText('选择新增的计划')).toBeVisible()
  await servers.next(plans, { status: 500, body: {} })
  await releaseLate(app, rename)
  await page.getByText(/点击重新加载/).click()
  await expect(button(page, '新增计划')).toBeVisible()

  // A name that is being typed when they fail is kept, but not saved before it is finished.
  await servers.next(plans, { hold: true, status: 500, body: {} })
  await field(page, '好友姓名').fill('欧阳')
  await field(page, '好友姓名').blur()
  await until(async () => assert.equal((await servers.requests(plans)).length, 4))
  await type(page, '好友姓名', '欧阳震', '欧阳')
  await releaseLate(app, plans)
  await page.getByText(/点击重新加载/).click()
  await expect(field(page, '好友姓名')).toHaveValue('欧阳震')
  assert.equal((await servers.requests(rename)).length, 2)
})

test('a phone number that has plans already leads to them, and back to the main tabs', async ({ page, signIn }) => {
  await signIn()
  await openPlanning(page)
  await press(page, '场景配置')
  await press(page, '安全保障')
  await type(page, '好友姓名', '小林')
  await type(page, '手机号码', planned.phone)
  await press(page, '下一步')
  await expect(page.getByText('请先选择性别')).toBeVisible()
  await page.getByText('选择', { exact: true }).click()
  await press(page, '确定')
  await press(page, '下一步')
  await press(page, '查看详情')
  await expect(page.getByText(planned.name, { exact: true }).first()).toBeVisible()
  await back(page)
  await expect(button(page, '场景配置')).toBeVisible()
})

for (const { kind, card, load, remove } of [
  { kind: 'pension', card: /养老计划/, load: '/vq/pension/memberPensionInfo', remove: '/vq/pension/deletePensionPlan' },
  { kind: 'freedom', card: /^财务自由/, load: '/vq/wealth/shareProgramme', remove: '/vq/wealth/deleteProgramme' },
] as const) {
  test(`a ${kind} plan that loads late never takes the place of another customer's`, async (app) => {
    const { page, signIn, servers } = app
    const [first, second] = typedInCustomersOf(advisor).filter((each) => planning(each)?.states[kind] === '1')
    const plan = plansOf(second!)[kind].find(({ isMade }) => isMade)!
    const openPlan = async (customerId: string) => {
      await openScreen(page, 'VQMainPlanDetail', { customerId })
      await press(page, card)
    }
    await takeNavigation(page)
    await signIn()
    await servers.next(load, { hold: true })
    await openPlan(first!.id)
    await expect(page.getByText(/^加载中/)).toBeVisible()
    await page.keyboard.press('Escape') // closes the loading box,
    await page.keyboard.press('Escape') // and this the plans

    await openPlan(second!.id)
    await expect(button(page, '删除方案')).toBeVisible()
    await releaseLate(app, load)
    await press(page, '删除方案')
    await press(page, '坚持删除')
    await expect(button(page, '新增计划')).toBeVisible()
    const deleted = (await servers.requests(remove)).map(({ params }) => params.planId)
    assert.deepEqual(deleted, [plan.id])
  })
}
