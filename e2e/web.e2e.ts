import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { expect, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const picture = {
  name: 'a.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
}

/** Opens a web page as a notification does. */
async function openPage(page: Page, address: string) {
  await page.evaluate((path) => {
    const url = new URL(path, window.location.origin).href
    window.phone?.tapNotification({ customContent: JSON.stringify({ actionCode: '0', url }) })
  }, address)
  await expect(webPage(page).getByRole('heading').first()).toBeVisible()
}
const webPage = (page: Page) => page.locator('iframe').filter({ visible: true }).last().contentFrame()
const back = (page: Page) => page.getByRole('button', { name: '返回', exact: true }).filter({ visible: true }).click()

/** The latest thing of its kind that the app gave to the phone. */
const handedOut = (page: Page, kind: string) =>
  until(async () => {
    const records = await page.evaluate(() => window.phone?.readHandedOut() ?? [])
    const record = records.findLast((each) => each.kind === kind)
    assert.ok(record, `Nothing handed out: ${kind}`)
    return JSON.stringify(record.data)
  })

/** Opens a page with a button for each function of the bridge. */
async function openBridge(page: Page, address = '/wechat/#/bridge') {
  await openPage(page, address)
  const call = (name: string) =>
    webPage(page)
      .getByRole('button', { name: new RegExp(` ${name}$`) })
      .click()
  return { call, answer: webPage(page).getByRole('status') }
}

test('a page of ours speaks, shares and uploads through the app', async ({ page, signIn }) => {
  await signIn()
  const { call, answer } = await openBridge(page)
  await call('toast')
  await expect(page.getByText('来自页面的提示')).toBeVisible()
  await call('showLoading')
  await expect(page.getByText('加载中..')).toBeVisible()
  await expect(page.getByText('加载中..')).toBeHidden() // dismissLoading has closed it

  await call('isWXAppInstalled')
  await expect(answer).toHaveText('isWXAppInstalled → true')
  await call('shareWebpage')
  await page.getByRole('button', { name: '微信好友' }).click()
  assert.match(await handedOut(page, 'wechat.shareWebpage'), /稳健起航.*promoCode=/)
  await call('toGoShare')
  await page.getByRole('button', { name: '复制链接' }).click()
  assert.match(await handedOut(page, 'copy'), /weekNews\?id=1&shareId=\w+/)
  await call('shareWebViewScreenshot')
  await page.getByRole('button', { name: '查看大图' }).click()
  await back(page)
  await back(page)

  for (const upload of ['uploadAvatar', 'uploadPhoto']) {
    await call(upload)
    const choosing = page.waitForEvent('filechooser')
    await page.getByText('从相册选取').click()
    await (await choosing).setFiles(picture)
    await expect(answer).toHaveText(new RegExp(`${upload}.* → "/uploads/`))
  }
})

test('a page of ours opens what the app has, and leaves', async ({ page, signIn }) => {
  await signIn()
  const { call, answer } = await openBridge(page)
  await call('addShareButton')
  await expect(page.getByRole('button', { name: '分享', exact: true })).toBeVisible()
  await call('setRightButton')
  await page.getByRole('button', { name: '说明' }).click()
  await expect(page.getByRole('heading', { name: '业绩说明' })).toBeVisible()
  await back(page)

  await call('previewOrDownloadFile')
  await expect(page.getByRole('heading', { name: '产品说明书' })).toBeVisible()
  await page.goBack()
  await call('downloadFile')
  assert.match(await handedOut(page, 'openUrl'), /\.xlsx/)
  await call('appFunction')
  await until(async () => assert.match(await handedOut(page, 'openUrl'), /tel:4/))
  for (const name of ['.pdf', 'gotoCustomerDetail', 'gotoPersonalCard', 'gotoEditPersonalCard']) {
    await call(name)
    await expect(answer).toBeHidden()
    await page.goBack()
  }
  await call('openExternalPage')
  await expect(webPage(page).getByText('clinic.example/policy')).toBeVisible()
  await back(page)
  for (const name of ['goBack', 'onFaceAuthSuccess']) {
    await (await openBridge(page, `/wechat/?${name}#/bridge`)).call(name)
    await expect(answer).toHaveText('openExternalPage') // the page below is unchanged
  }

  await call('refreshVqHealthClinicAuth')
  await expect(webPage(page).getByText('clinic.example/holdings')).toBeVisible()
  await (await openBridge(page)).call('login')
  await expect(page.getByPlaceholder('请输入注册手机号')).toBeVisible()
})

test('a page of others can do nothing in our browser, and little in its own', async ({ page, signIn, servers }) => {
  const home = page.getByRole('tab', { name: '首页' })
  const press = (name: string) => webPage(page).getByRole('button', { name }).click()
  await signIn()
  await openPage(page, 'https://clinic.example/policy')
  await press('显示提示')
  await back(page)
  await expect(home).toBeVisible()
  await expect(page.getByText('来自合作方的提示')).toBeHidden()

  await (await openBridge(page)).call('openExternalPage')
  await until(async () =>
    assert.ok(
      await webPage(page)
        .locator('body')
        .evaluate(() => 'Orvela' in window),
    ),
  )
  await press('显示提示')
  await expect(page.getByText('来自合作方的提示')).toBeVisible()
  await expect(page.getByRole('button', { name: '分享', exact: true })).toBeVisible() // appears late
  await press('回到公司的页面')
  await expect(page.getByRole('heading', { name: '业绩说明' })).toBeVisible()
  await back(page)

  await servers.next(encodeURI('/documents/保单明细.xlsx'), {
    status: 404,
    body: '<table><tr><td>404</td></tr></table>',
  })
  await press('预览 Excel')
  await page.getByText('网络开小差，点击重新加载').click()
  await page.getByRole('tab', { name: '投顾 组合' }).click()
  const sheet = page.frameLocator('iframe[srcdoc*="风险等级"]')
  await expect(sheet.getByRole('cell', { name: '风险等级' })).toBeVisible()
})

test('a notice that did not arrive loads at a touch', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'NoticeList', {})
  await servers.next('/fundmobile/mobile/service', { operation: '1500003', status: 500, body: {} })
  await page.getByRole('button', { name: '系统升级维护通知' }).first().click()
  await page.getByText('网络开小差，点击重新加载').click()
  await expect(webPage(page).getByText('维护期间受影响的功能')).toBeVisible()
})

test('Back closes what covers a page before it turns the page', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openPage(page, '/wechat/#/bridge')
  const pause = () => page.waitForTimeout(500) // the browser needs a moment after each change of its history
  const follow = async (address: string) => {
    await pause()
    await webPage(page)
      .locator('body')
      .evaluate((_body, url) => window.location.assign(url), address)
  }
  const goBack = async () => {
    await pause()
    await page.goBack()
  }
  const bridge = page.getByRole('heading', { name: '页面与应用' })
  const statement = page.getByRole('heading', { name: '业绩说明' })
  await follow('#/shop/perfStatement')
  await expect(statement).toBeVisible()
  await openScreen(page, 'About', {})
  await expect(statement).toBeHidden()
  await goBack()
  await expect(statement).toBeVisible()
  await goBack()
  await expect(bridge).toBeVisible()
  await goBack()
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible()
})

test('Back leaves a page of another site whose links were followed', async ({ page, signIn }) => {
  await page.route('https://other.test/*', (route) =>
    route.fulfill({ contentType: 'text/html', body: `<h1>${route.request().url()}</h1><a href="/two">on</a>` }),
  )
  await signIn()
  await openPage(page, 'https://other.test/one')
  await webPage(page).getByRole('link').click()
  await expect(webPage(page).getByText('/two')).toBeVisible()
  await page.evaluate(() => window.history.back())
  await expect(webPage(page).getByText('/one')).toBeVisible()
  await page.waitForTimeout(500) // the browser needs a moment after each change of its history
  await page.evaluate(() => window.history.back())
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible()
})

const SCRIPTED = '<h1>正文</h1><script>try { parent.stolen = parent.localStorage.length } catch {}</script>'
const texts: [screen: string, params: object, path?: string, data?: unknown][] = [
  ['WikiDetail', { title: '百科', articleId: '1', htmlContent: SCRIPTED }],
  ['AgreementPage', { agreementType: '0' }, '/wd/WdSignAgreeController/getElectronicAgreeTemplate', SCRIPTED],
  [
    'GuestArticleDetail',
    { articleId: 'A1' },
    '/wd/materialLibraryController/queryArticleDetails',
    { content: SCRIPTED },
  ],
]

test('a script in a text that the servers send reaches nothing of the app', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  for (const [screen, params, path, data] of texts) {
    if (path) await servers.next(path, { body: { errorCode: 1, data } })
    await openScreen(page, screen, params)
    await expect(webPage(page).getByRole('heading', { name: '正文' })).toBeVisible()
    assert.equal(await page.evaluate(() => 'stolen' in window), false, screen)
  }
})

test('a document shows whatever its address looks like, and Back returns to the page', async ({ page, signIn }) => {
  await signIn()
  await openBridge(page)
  const body = webPage(page).locator('body')
  await body.evaluate(() => window.location.assign('/documents/A.pdf?v=2'))
  await expect(page.locator('iframe[title=PDF]')).toBeVisible()
  await back(page)
  await expect(webPage(page).getByRole('heading', { name: '页面与应用' })).toBeVisible()
})

test('a file that is not there says so, and loads at a touch', async ({ page, signIn, servers }) => {
  await signIn()
  const { call } = await openBridge(page)
  await servers.next(encodeURI('/documents/产品说明书.pdf'), { status: 404, body: 'Not found' })
  await call('previewOrDownloadFile')
  await page.getByText('网络开小差，点击重新加载').click()
  await expect(page.locator('iframe[title=PDF]')).toBeVisible()
})
