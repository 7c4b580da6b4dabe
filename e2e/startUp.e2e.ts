import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { type App, back, button, expect, notice, press, tab, test, until } from './app'
import { signIn as signInAt, submitSignIn } from './signIn'
import { openScreen, takeNavigation } from './tourGuide'

const homeTab = (page: Page) => page.getByRole('tab', { name: '首页', selected: true })
const phoneField = (page: Page) => page.getByPlaceholder('请输入注册手机号')
const webPage = (page: Page) => page.getByRole('heading', { name: '市场概况' })

const pageAddress = '/wechat/#/shop/weekNews'
const tapNotification = (page: Page) =>
  page.evaluate((path) => {
    const action = { actionCode: '0', url: window.location.origin + path }
    window.phone?.tapNotification({ customContent: JSON.stringify(action) })
  }, pageAddress)

/** Opens the app again, not for the first time, and presses a button of the opening pictures. */
async function startAgain(page: Page, button: RegExp | string = /^跳过/) {
  await page.evaluate(() => {
    localStorage.setItem('async:@TwoGuideViewed', '1')
    window.phone?.restartHost()
  })
  await page.getByRole('button', { name: button }).click()
}

/** Checks that there is no screen below: going back only offers to leave the app, and a reload changes nothing. */
async function isOutermost({ page }: App, shown: ReturnType<typeof homeTab>) {
  await expect(shown).toBeVisible()
  await page.goBack()
  await notice(page, '再按一次退出Orvela')
  await page.reload({ waitUntil: 'commit' })
  await notice(page, '资源加载成功')
  await expect(shown).toBeVisible()
}

test('the first start goes through the guide to the sign-in screen, and back into neither', async (app) => {
  const { page } = app
  await page.goto('/')
  const skip = page.getByRole('button', { name: /^跳过/ })
  await expect(skip).toBeVisible()
  await page.goBack() // the opening pictures ignore it
  await skip.click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.goBack() // so does the guide
  await page.mouse.move(300, 400)
  await page.mouse.down()
  await page.mouse.move(100, 400, { steps: 4 })
  await page.mouse.up()
  await page.getByRole('button', { name: '立即体验' }).click()
  await isOutermost(app, phoneField(page))
  await startAgain(page)
  await expect(phoneField(page)).toBeVisible()
})

test('an advisor who was signed in comes back to the tabs, or through the lock', async (app) => {
  const { page, signIn } = app
  await signIn()
  await startAgain(page)
  await isOutermost(app, homeTab(page))

  await page.evaluate(() => localStorage.setItem('async:@UseLocalAuthentiation?userId=100001', '1'))
  const answerFingerWith = async (biometricResult: string) => {
    const answers = { biometricKinds: ['fingerprint'], isBiometricEnrolled: true, biometricResult }
    await page.evaluate((text) => localStorage.setItem('orvela.deviceAnswers', text), JSON.stringify(answers))
    await startAgain(page)
  }
  await answerFingerWith('success')
  await expect(homeTab(page)).toBeVisible()
  await answerFingerWith('user_cancel')
  await page.getByText('其它账号登录').click()
  await isOutermost(app, phoneField(page))
})

test('without a session or without servers the advisor signs in again', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await servers.next('/wd/perm/permissionList', { status: 500, body: {} })
  await startAgain(page)
  await expect(phoneField(page)).toBeVisible()

  await signIn('16800000002')
  await page.context().clearCookies()
  await startAgain(page)
  await isOutermost(app, phoneField(page))
})

test('a page of the advisor before is gone when the session ends, and after the next sign-in', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await tapNotification(page)
  await expect(webPage(page)).toBeVisible()
  await servers.next('/wd/banner/getOpeningViewBanner', { body: { errorCode: -2, errorMessage: '登录超时' } })
  await page.evaluate(() => window.phone?.raise('return_to_app'))
  await expect(phoneField(page)).toBeVisible()
  await expect(webPage(page)).toBeHidden()
  await isOutermost(app, phoneField(page))
  await signIn('16800000002')
  await isOutermost(app, homeTab(page))
})

test('who signs in in another tab is signed in everywhere', async ({ page, signIn }) => {
  await signIn()
  await page.evaluate(() => localStorage.setItem('async:@TwoGuideViewed', '1'))
  await page.getByRole('tab', { name: '我的' }).click()
  await expect(page.getByText('沈予安', { exact: true }).first()).toBeVisible()
  await signInAt(await page.context().newPage(), '16800000002')
  await expect(homeTab(page)).toBeVisible()
  await page.getByRole('tab', { name: '我的' }).click()
  await expect(page.getByText('程若溪', { exact: true }).first()).toBeVisible()
})

test('a notification that was tapped before the sign-in opens once after it', async (app) => {
  const { page, openSignIn } = app
  await openSignIn()
  await expect(phoneField(page)).toBeVisible()
  await tapNotification(page)
  await expect(webPage(page)).toBeHidden()
  await submitSignIn(page)
  await expect(webPage(page)).toBeVisible()
  await page.goBack()
  await isOutermost(app, homeTab(page))
})

test('the opening banner of the last run leads to its page once the tabs are there', async (app) => {
  const { page, signIn } = app
  const banner = page.waitForResponse(/getOpeningViewBanner/)
  await signIn('16800000002')
  await (await banner).finished()
  await startAgain(page, '点击查看本周资讯')
  await expect(webPage(page)).toBeVisible()
  await page.goBack()
  await isOutermost(app, homeTab(page))
})

test('what was missing because the app began without a network is there at the next visit', async (app) => {
  const { page, openSignIn, servers } = app
  const lastOfSignIn = '/wd/WdSignAgreeController/getNeedSignAgreeMap'
  await openSignIn()
  await servers.next(lastOfSignIn, { hold: true })
  const signedIn = submitSignIn(page)
  await until(async () => assert.equal((await servers.requests(lastOfSignIn)).length, 1))
  await page.route('**/fundmobile/**', (route) => route.abort())
  await servers.release(lastOfSignIn)
  await signedIn
  await expect(button(page, '网络开小差，点击重新加载')).toBeVisible()
  await tab(page, '好友').click()
  const grade = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/star/detail'))
  await tab(page, '我的').click()
  await grade // if it came after all, the guide to it would cover the tabs
  await page.unrouteAll()

  await tab(page, '好友').click()
  await expect(tab(page, '重点客户')).toBeVisible()
  await tab(page, '首页').click()
  await expect(button(page, '星级财富顾问')).toBeVisible()
  await expect(page.getByText('系统升级维护通知')).toBeVisible()
  await expect(button(page, '规划')).toBeVisible()
  await tab(page, '我的').click()
  await expect(page.getByText('沈予安', { exact: true })).toBeVisible()
  await page.keyboard.press('Escape') // the guide to the star grades
  await press(page, '帮助中心')
  await back(page)
  const sent = async (path: string) => (await servers.requests(path)).length
  // The token brings the push messages.
  await until(async () => assert.deepEqual([await sent(lastOfSignIn), await sent('/tpns/saveToken')], [2, 1]))
})

test('maintenance covers everything and lets the advisor do nothing but leave', async ({ page, servers }) => {
  await servers.next('/check-custom', { body: { tipMessage: '', blockMessage: '系统升级中，预计 6:00 恢复' } })
  await page.goto('/')
  await expect(page.getByText('系统升级中，预计 6:00 恢复')).toBeVisible()
  await page.getByRole('button', { name: '暂时离开' }).click()
  await page.waitForURL('about:blank')
  await page.goBack()
  await expect(page.getByRole('button', { name: /^跳过/ })).toBeVisible()
})

test('a list that an earlier build kept in another form breaks no screen', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'HelpCenter', {})
  await expect(page.getByText('热门问题')).toBeVisible()
  const KEPT = 'async:redux-persisted@root/helpCenterMenuAndHotList'
  await until(async () => assert.match(await page.evaluate((key) => localStorage.getItem(key)!, KEPT), /title/))
  await page.evaluate((key) => localStorage.setItem(key, '{"lists":["as they were"]}'), KEPT)
  await page.reload()
  await expect(homeTab(page)).toBeVisible()
  await openScreen(page, 'HelpCenter', {})
  await expect(page.getByText('热门问题')).toBeVisible()
})
