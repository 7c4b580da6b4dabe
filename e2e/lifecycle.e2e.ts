import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { expect, press, releaseLate, tab, test, until } from './app'

const LABEL_FRIENDS = '/wd/SensorsExportUserController/getLifecycleOperationUserPage'
const WARNED_FRIENDS = '/wd/SensorsExportUserController/getLostWarningOperationUserPage'
const SHARE = '/wd/SensorsStrategyShareController/doShare'

const friend = (name: string) => ({
  body: { errorCode: 1, data: { total: 1, rows: [{ userId: name, userCname: name }] } },
})
async function openAdviser(page: Page) {
  await tab(page, '好友').click()
  await press(page, '智能投顾')
}

test('a strategy opens from a friend, and its share counts once', async ({ page, signIn, servers }) => {
  await signIn()
  await openAdviser(page)
  await tab(page, '成长期').click()
  await page.getByRole('button', { name: '去维系', exact: true }).first().click()
  const strategy = page.getByRole('button', { name: /已被分享/ }).first()
  const [, name, shares] = /(\S+)\s+已被分享(\d+)次/.exec((await strategy.textContent()) ?? '') ?? []
  await strategy.dblclick()
  await expect(page.frameLocator('iframe').getByText(name!).first()).toBeVisible()

  await page.goBack()
  await expect(strategy).toHaveText(`已被分享${Number(shares) + 1}次`)
  assert.equal((await servers.requests(SHARE)).length, 1)
})

test('friends of one label or group never show under another, however late they come', async (app) => {
  const { page, signIn, servers } = app
  const showsOnlyTheLatest = async (path: string) => {
    // The friends with the first label have been requested.
    await until(async () => assert.equal((await servers.requests(path)).length, 1))
    await servers.next(path, { hold: true, ...friend('迟到的') })
    await servers.next(path, friend('准时的'))
    await tab(page, '成长期').click()
    await tab(page, '成熟期').click()
    await expect(page.getByRole('button', { name: '准时的' })).toBeVisible()
    await releaseLate(app, path)
    await expect(page.getByRole('button', { name: '迟到的' })).toBeHidden()
  }
  await signIn()
  await openAdviser(page)
  await showsOnlyTheLatest(LABEL_FRIENDS)
  await press(page, /好友流失预警/)
  await showsOnlyTheLatest(WARNED_FRIENDS)
})

test('an adviser that did not load loads at a touch, and its chart shows one stage', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await servers.next('/wd/SensorsCustomerLabelController/getLifecycleLabelList', { status: 500, body: {} })
  await openAdviser(page)
  await press(page, '网络开小差，点击重新加载')
  await expect(page.getByText('新手期好友')).toBeVisible()

  const { x, y, width } = (await page.getByLabel('生命周期分布').boundingBox())!
  const column = (index: number) => [x + width * (0.1 + 0.2 * index), y + 50] as const
  await page.mouse.click(...column(4))
  await expect(page.getByText('流失期好友')).toBeVisible()
  // No tap, as the finger leaves the column.
  await page.mouse.move(...column(1))
  await page.mouse.down()
  await page.mouse.move(...column(2), { steps: 4 })
  await page.mouse.up()
  await expect(page.getByText('流失期好友')).toBeVisible()
})

test('what a friend did lately shows list by list', async ({ page, signIn, servers }) => {
  await signIn()
  await tab(page, '好友').click()
  await page
    .getByRole('button', { name: /公募存量/ })
    .first()
    .click()
  await expect(page.getByText('好友信息')).toBeVisible()
  const { USER_ID } = (await servers.requests('/wd/WdCustomer/customerInfoNew'))[0]!.params
  const behavior = `/wd/WdCustomer/customerBehaviorAnalysis/${USER_ID}`
  const views = (productName: string) => [{ productName, viewCounts: '2' }]
  await servers.next(behavior, { status: 500, body: {} })
  await servers.next(behavior, {
    body: {
      errorCode: 1,
      data: { viewNum: views('看过的'), investNum: views('想定投的'), redeemNum: views('想赎回的') },
    },
  })
  await tab(page, '行为分析').click()
  await press(page, '网络开小差，点击重新加载')
  await expect(page.getByText('想定投的')).toBeVisible()
  await tab(page, '尝试赎回').click()
  await expect(page.getByText('想赎回的')).toBeVisible()
  await expect(page.getByText('想定投的')).toBeHidden()
  await expect(page.getByText('看过的')).toBeVisible()
})
