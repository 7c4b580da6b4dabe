import type { Page } from 'playwright-core'
import { findAdvisorByPhone } from '../server/data/advisors'
import { friendsOf } from '../server/data/friends'
import { customerOf, typedInCustomersOf } from '../server/data/planCustomers'
import { planning } from '../server/data/planning'
import { expect, test } from './app'

const advisor = findAdvisorByPhone('16800000001')!
const customer = typedInCustomersOf(advisor).find((each) => each.name && planning(each)?.states.freedom === '1')!
const friends = friendsOf(advisor).map(customerOf)
const planned = friends.find((friend) => friend.name && planning(friend))!
const unplanned = friends.find((friend) => friend.name && !planning(friend))!

async function openPlanning(page: Page) {
  await page.getByRole('button', { name: '规划', exact: true }).click()
  await page.getByRole('button', { name: '我知道了' }).click()
}
const back = (page: Page) => page.getByRole('button', { name: '返回' }).click()

test('what changes in the plans of a customer shows in the list of plans', async ({ page, signIn, servers }) => {
  await signIn()
  await openPlanning(page)
  await page.getByRole('button', { name: '历史计划' }).click()
  await page.getByRole('button', { name: customer.name }).click()

  const name = page.getByRole('textbox', { name: '好友姓名' })
  await name.fill('欧阳震华')
  await name.blur()
  await expect(page.getByText('姓名修改成功')).toBeVisible()

  const deleteGoal = async () => {
    await page.getByRole('button', { name: '删除', exact: true }).last().click()
    await page.getByRole('button', { name: '坚持删除' }).click()
  }
  // The server accepts the request and keeps the plan.
  await servers.next('/vq/wealth/deleteProgramme', { body: { status: 'success', data: 0 } })
  await deleteGoal()
  const refusal = page.getByText(/网络在开小差/)
  await expect(refusal).toBeVisible()
  await expect(refusal).toBeHidden() // a hasty second press would not count
  await deleteGoal()
  await expect(page.getByText('删除成功')).toBeVisible()

  await back(page)
  const row = page.getByRole('button', { name: '欧阳震华' })
  await expect(row).toBeVisible()
  await row.click()
  await page.getByRole('button', { name: '> 关联已有好友 <' }).click()
  await page.getByRole('button', { name: unplanned.name }).first().click()
  await page.getByRole('button', { name: '修改关联' }).click()
  await expect(page.getByText('> 重新关联 <')).toBeVisible()
  await expect(page.getByText(unplanned.phone.replace(/^(\d{3})(\d{4})/, '$1 $2 '))).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByPlaceholder('输入手机号/用户名搜索好友')).toBeVisible()
})

test('a phone number that has plans already leads to them, and back to the main tabs', async ({ page, signIn }) => {
  await signIn()
  await openPlanning(page)
  await page.getByRole('button', { name: '场景配置' }).click()
  await page.getByRole('button', { name: '安全保障', exact: true }).click()
  await page.getByRole('textbox', { name: '好友姓名' }).fill('小林')
  await page.getByRole('textbox', { name: '手机号码' }).fill(planned.phone)
  await page.getByRole('button', { name: '下一步' }).click()
  await expect(page.getByText('请先选择性别')).toBeVisible()
  await page.getByText('选择', { exact: true }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('button', { name: '下一步' }).click()
  await page.getByRole('button', { name: '查看详情' }).click()
  await expect(page.getByText(planned.name, { exact: true }).first()).toBeVisible()
  await back(page)
  await expect(page.getByRole('button', { name: '场景配置' })).toBeVisible()
})
