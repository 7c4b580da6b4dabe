import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { back, expect, paste, press, pressAgain, releaseLate, tab, test, type } from './app'

const LIST = '/wd/achievements/cusManagement'
const SEARCH = '/wd/WdCustomer/wdCustomersPage'
const inCompliance = '16800000005'

const listOf = (name: string) => ({
  body: { errorCode: 1, data: { total: 1, rows: [{ CUSTOMER_USER_ID: name, USER_CNAME: name }] } },
})
const found = (name: string) => ({
  body: { errorCode: 1, data: { TOTAL: 1, rows: [{ USER_ID: name, REALNAME: name }] } },
})

async function openFriends(page: Page) {
  await tab(page, '好友').click()
  await expect(page.getByText(/^已实名\(\d+\)$/)).toBeVisible()
}

test('friends are filtered and sorted by what was chosen in the panel', async ({ page, signIn, servers }) => {
  await signIn()
  await openFriends(page)
  await press(page, '基金存量最多')
  await press(page, '本月赎回')
  await press(page, '货基存量最多')
  await press(page, '确定')
  await expect(page.getByText(/^本月赎回\(\d+\)$/)).toBeVisible()
  const { TYPE, ORDER_BY, ORDER_WAY } = (await servers.requests(LIST)).at(-1)!.params
  assert.deepEqual([TYPE, ORDER_BY, ORDER_WAY], ['8', '9', '2'])
})

test('the friends of one group never show under another, however late they come', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openFriends(page)
  await servers.next(LIST, { hold: true, ...listOf('迟到的') })
  await servers.next(LIST, listOf('准时的'))
  await tab(page, '重点客户').click()
  await tab(page, '准备养老').click()
  await expect(page.getByRole('button', { name: '准时的' })).toBeVisible()
  await releaseLate(app, LIST)
  await expect(page.getByRole('button', { name: '迟到的' })).toBeHidden()
})

test('after a visit to a friend, their group still shows them', async ({ page, signIn, servers }) => {
  await signIn()
  await openFriends(page)
  await tab(page, '重点客户').click()
  await page
    .getByRole('button', { name: /公募存量/ })
    .first()
    .hover()
  await servers.next(LIST, listOf('第二页的'))
  await page.mouse.wheel(0, 10_000)
  const friend = page.getByRole('button', { name: '第二页的' })
  const detail = page.getByRole('heading', { name: '好友详情' })
  await friend.click()
  await expect(detail).toBeVisible()
  await back(page)
  await expect(detail).toBeHidden()
  await pressAgain(friend) // by now, a list that was loaded anew would end with its first page
  await expect(detail).toBeVisible()
})

test('a friends tab that did not load says so and loads with its groups at a touch', async (app) => {
  const { page, signIn, servers } = app
  const dead = { status: 500, body: {} }
  await servers.next(LIST, dead)
  await servers.next('/wd/customerGroup/getGroupList', dead)
  await signIn()
  await tab(page, '好友').click()
  await press(page, '网络开小差，点击继续加载')
  await tab(page, '重点客户').click()
  await expect(page.getByRole('button', { name: /公募存量/ }).first()).toBeVisible()
})

test('in compliance mode a remark is kept, and no friend opens', async ({ page, signIn, servers }) => {
  await signIn(inCompliance)
  await openFriends(page)
  const remark = page.getByRole('button', { name: /^备注：/ }).first()
  await remark.click()
  await servers.next('/wd/WdCustomer/customerRemarkSave', { status: 500, body: {} })
  const confirm = page.getByRole('button', { name: '确定' })
  await type(page, '编辑备注', '周末 打球')
  await confirm.click()
  // Saving has failed, and the text is still there.
  await expect(page.getByPlaceholder('20字以内')).toHaveValue('周末打球')
  await pressAgain(confirm)
  await expect(remark).toHaveText('备注：周末打球')

  await page
    .getByRole('button', { name: /热力值：/ })
    .first()
    .click()
  await expect(page.getByText('暂无法查看好友详情')).toBeVisible()
})

test('a search shows the friends that were searched for last', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openFriends(page)
  await press(page, '搜索好友姓名或手机号等')
  const field = page.getByPlaceholder('输入好友姓名或手机号码查询')
  const preview = page.getByRole('dialog')
  await paste(page, '输入好友姓名或手机号码查询', '168 9967 7919')
  await expect(preview).toBeVisible()

  await servers.next(SEARCH, { hold: true, ...found('迟到的') })
  await field.press('Enter')
  await expect(preview).toBeHidden()
  await servers.next(SEARCH, found('准时的'))
  await field.fill('欧阳')
  await field.press('Enter')
  await expect(page.getByRole('button', { name: '准时的' })).toBeVisible()
  await releaseLate(app, SEARCH)
  await expect(page.getByRole('button', { name: '迟到的' })).toBeHidden()
  await expect(page.getByText('共 1 条搜索结果')).toBeVisible()
})
