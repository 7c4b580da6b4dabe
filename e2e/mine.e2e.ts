import type { Page } from 'playwright-core'
import { expect, press, test } from './app'

const guide = (page: Page) => page.getByRole('button', { name: '点击了解星级财富顾问体系' })
const openTab = (page: Page) => page.getByRole('tab', { name: '我的' }).click()

test('each advisor is guided to the star grades once', async ({ page, signIn }) => {
  await signIn()
  await openTab(page)
  await guide(page).click()
  await page.goBack()
  await expect(page.getByRole('button', { name: '星级财富顾问', exact: true })).toBeVisible()
  await expect(guide(page)).toBeHidden()

  await signIn('16800000005')
  await openTab(page)
  await expect(guide(page)).toBeVisible()
})

test('signing out needs no server', async ({ page, signIn, servers }) => {
  await servers.withoutStarGrade()
  await signIn()
  await openTab(page)
  await press(page, '退出登录')
  for (const path of ['/wechat/api/auth/logout', '/fundmobile/mobile/logout']) {
    await servers.next(path, { status: 500, body: {} })
  }
  await press(page, '确认退出')
  await expect(page.getByRole('button', { name: '登录', exact: true })).toBeVisible()
})

test('a new version shows at once where it can be had', async ({ page, signIn, servers }) => {
  await servers.withoutStarGrade()
  await signIn()
  await openTab(page)
  const about = page.getByRole('button', { name: '关于我们' })
  await about.click()
  await expect(page.getByText('New', { exact: true })).toBeHidden()
  const versionData = JSON.stringify({ application: { upgrade: 1, appVersion: '9.0.0' } })
  await page.evaluate((news) => window.phone?.raise('on_check_version', { versionData: news }), versionData)
  await expect(page.getByText('New', { exact: true })).toBeVisible()
  await page.goBack()
  await expect(about.getByLabel('有新版本')).toBeVisible()
})

test('the signed agreements load again after a failure, and open', async ({ page, signIn, servers }) => {
  await servers.withoutStarGrade()
  await signIn()
  await openTab(page)
  await servers.next('/wd/AgreeManager/querySignContract', { status: 500, body: {} })
  await press(page, '已签协议')
  await press(page, '网络开小差，点击重新加载')
  await press(page, /理财师居间协议/)
  await expect(page.getByRole('heading', { name: '理财师居间协议' })).toBeVisible()
})
