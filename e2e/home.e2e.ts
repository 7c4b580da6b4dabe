import { back, button, comeBackTomorrow, expect, press, pressAgain, tab, test } from './app'

const SAVE = '/wd/tool/iconConfigSave'

test('the tools chosen in the editor stand on the home tab', async ({ page, signIn, servers }) => {
  await signIn()
  await press(page, '更多')
  await page.getByText('编辑', { exact: true }).click()
  await press(page, '添加产品库')
  await expect(page.getByText('首页最多添加 7 个应用')).toBeVisible()
  await press(page, '移除推广链接')
  const done = page.getByText('完成')
  await pressAgain(done) // it is at the same place as "编辑" was
  await expect(page.getByText('首页最少添加 7 个应用')).toBeVisible()
  await press(page, '添加产品库')

  await servers.next(SAVE, { status: 500, body: {} })
  await pressAgain(done)
  // Saving has failed. The choice is still there and can be changed and saved again.
  await press(page, '移除营销线索')
  await press(page, '添加工作室')
  await pressAgain(done)
  await expect(page.getByText('编辑', { exact: true })).toBeVisible()
  await back(page)
  await expect(page.getByRole('button', { name: '产品库' })).toBeVisible()
  await expect(page.getByRole('button', { name: '推广链接' })).toBeHidden()
})

test('the greeting follows the clock', async ({ page, signIn }) => {
  await signIn()
  for (const [time, greeting] of [
    ['08:00', '早上好，'],
    ['19:00', '晚上好，'],
  ]) {
    await page.clock.setSystemTime(new Date(`2030-05-08T${time}:00`))
    await tab(page, '好友').click()
    await tab(page, '首页').click()
    await expect(page.getByText(greeting!, { exact: true })).toBeVisible()
  }
})

const TODOS = '/wd/MiravoHelperController/getToDoToday'
const FIGURES = '/wd/MyPlanner/queryPlannerDataList'

test('found again the next morning, the app tells nothing of the day before', async ({ page, signIn, servers }) => {
  const data = (reply: object) => ({ body: { status: 'success', data: reply } })
  await servers.next(FIGURES, { status: 500, body: {} })
  await servers.next(TODOS, data({ countShengRiTiXing: 41 }))
  await signIn()
  await expect(page.getByText('有41位好友今天生日')).toBeVisible()
  await servers.next(FIGURES, data({ visitorNumsYest: 42 }))
  await tab(page, '我的').click()
  await expect(page.getByText('昨日访客：42人')).toBeVisible()
  await expect(button(page, '点击了解星级财富顾问体系')).toBeVisible()
  await page.keyboard.press('Escape')

  await servers.next(FIGURES, data({ visitorNumsYest: 43 }))
  await comeBackTomorrow(page)
  await expect(page.getByText('昨日访客：43人')).toBeVisible()
  await servers.next(TODOS, data({ countShengRiTiXing: 44 }))
  await tab(page, '首页').click()
  await expect(page.getByText('有44位好友今天生日')).toBeVisible()

  // The next day begins in a place without a network.
  await page.context().setOffline(true)
  const failure = page.waitForEvent('requestfailed', (request) => request.url().endsWith(TODOS))
  await comeBackTomorrow(page)
  await failure
  await servers.next(TODOS, data({ countShengRiTiXing: 45 }))
  await page.context().setOffline(false)
  await expect(page.getByText('有45位好友今天生日')).toBeVisible()
  await expect(button(page, '星级财富顾问')).toBeVisible() // although it couldn't be loaded anew

  await press(page, 'Miravo助手')
  await expect(page.getByText('共计1条')).toBeVisible()
  // The home tab below may ask as well.
  for (let reply = 0; reply < 2; reply++) await servers.next(TODOS, { status: 500, body: {} })
  await comeBackTomorrow(page)
  // Nobody knows whether something is to be done today.
  await expect(page.getByText('试试以下功能去展业吧~', { exact: true })).toBeVisible()
})

test('a copied article is offered once', async ({ page, signIn }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await signIn()
  const comeBack = async () => {
    await tab(page, '好友').click()
    await tab(page, '首页').click()
  }
  const copy = (text: string) => page.evaluate((link) => navigator.clipboard.writeText(link), text)
  await copy('https://articles.example/s/one')
  await comeBack()
  await press(page, '暂不分享')
  await comeBack()
  await copy('https://articles.example/s/two')
  await comeBack()
  // If the first link were offered again, its popup would be here.
  await expect(page.getByText('https://articles.example/s/two')).toBeVisible()
  await press(page, '立即预览')
  await expect(page.getByRole('button', { name: '返回' })).toBeVisible()
})

test('without a server the home tab says so and loads at a touch', async ({ page, signIn, servers }) => {
  await servers.next('/wd/WdNotice/wdNoticePage', { status: 500, body: {} })
  await signIn()
  await press(page, '网络开小差，点击重新加载')
  await expect(page.getByText('系统升级维护通知')).toBeVisible()
})

test('a picture that failed to load is there at the next visit', async ({ page, signIn, servers }) => {
  await servers.withoutStarGrade()
  await page.route('**/pictures/**', (route) => route.abort())
  const failure = page.waitForEvent('requestfailed', (request) => request.url().includes('/pictures/'))
  await signIn()
  const picture = (await failure).url()
  await page.unrouteAll()
  const loaded = page.waitForResponse(picture)
  await tab(page, '我的').click()
  await tab(page, '首页').click()
  await loaded
})
