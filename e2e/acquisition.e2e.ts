import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { back, expect, notice, press, releaseLate, tab, test, type, until } from './app'

const handedOut = (page: Page, kind: string) =>
  page.evaluate((wanted) => window.phone?.readHandedOut().findLast((record) => record.kind === wanted)?.data, kind)

test('a video that is passed on becomes a clue', async ({ page, signIn }) => {
  await signIn()
  await press(page, /视频中心/)
  await press(page, /分红方式选哪个/)
  await press(page, '一键获客')
  await expect(page.getByText('分享话术已复制')).toBeVisible()
  await press(page, '微信好友')
  await until(async () => {
    const { webpageUrl } = (await handedOut(page, 'wechat.shareWebpage')) as { webpageUrl: string }
    assert.match(
      webpageUrl,
      /videocenter\/detail\?id=V13&serialnum=SYA001&shareId=[\w-]+&utm_source=APP&utm_medium=shop/,
    )
  })
  await page.goBack()
  await back(page)
  await press(page, '营销线索')
  await press(page, /分红方式选哪个/)
  await expect(page.getByText('暂无数据')).toBeVisible() // nobody has opened it yet
})

test('a poster opens as itself where its tag is narrowed down, and is saved', async ({ page, signIn, servers }) => {
  const open = async () => {
    await press(page, '获客海报')
    await tab(page, '家庭规划').click()
    await press(page, '养老储备')
    await press(page, '养老这件事')
    await expect(page.getByRole('button', { name: '养老这件事' })).toBeVisible()
  }
  const made = async () => (await servers.requests('/wd/haibao/newMakePoster')).length
  await signIn()
  await open()
  const saved = page.waitForEvent('download')
  await press(page, '保存')
  await saved
  await notice(page, '保存海报到相册成功')
  assert.equal(await made(), 2)

  // Posters are made by their place in the library, where another one may stand when it has loaded anew.
  await back(page)
  await back(page)
  await open()
  assert.equal(await made(), 4)
})

test('a message setting turns back when the servers refuse it, and for nothing else', async ({
  page,
  signIn,
  servers,
}) => {
  const gateway = '/fundmobile/mobile/service'
  await signIn()
  await press(page, '推广链接')
  await tab(page, '消息设置').click()
  const [users, fee] = ['名下新增注册用户', '每月服务费'].map((name) => page.getByRole('switch', { name }))
  await expect(fee!).toBeVisible()
  await servers.next(gateway, { status: 500, body: {} })
  await fee!.click()
  await notice(page, '服务器繁忙')
  assert.equal(await fee!.getAttribute('aria-checked'), 'true')

  await fee!.click()
  await notice(page, '更新成功')
  assert.equal(await fee!.getAttribute('aria-checked'), 'false')

  await servers.next(gateway, { operation: 'SHOP0003', hold: true })
  await users!.click()
  await until(async () => assert.equal(await users!.getAttribute('aria-checked'), 'false'))
  await page.keyboard.press('Escape') // closes the loading box, so that another setting can be changed meanwhile
  await fee!.click()
  await until(async () => assert.equal(await fee!.getAttribute('aria-checked'), 'true'))
  await servers.release(gateway)
  await notice(page, '更新成功')
  await notice(page, '更新成功')
  const { RE_FLAG, YJ_FLAG } = (await servers.requests(gateway)).findLast(({ params }) => params.RE_FLAG)!.params
  assert.deepEqual([RE_FLAG, YJ_FLAG], ['0', '1'])
})

test('scrolling over a switch leaves it alone, and drawing it aside turns no page', async ({ page, signIn }) => {
  await signIn()
  await press(page, '推广链接')
  await tab(page, '消息设置').click()
  const fee = page.getByRole('switch', { name: '每月服务费', checked: true })
  await fee.hover() // waits until the page has come in
  const place = await fee.boundingBox()
  const draw = async (right: number, down: number) => {
    await fee.hover()
    await page.mouse.down()
    await page.mouse.move(place!.x + 25 + right, place!.y + 15 + down, { steps: 5 })
    await page.mouse.up()
  }
  await draw(0, 14)
  await draw(30, 0) // to the side on which it is already
  await notice(page, '更新成功')
  assert.deepEqual(await fee.boundingBox(), place)
})

test('an emptied search of the library stays empty when a late answer comes', async ({ page, signIn, servers }) => {
  const search = '/wd/dataManager/searchByKeyWord'
  await signIn()
  await press(page, '更多')
  await press(page, '资料库')
  await press(page, /请输入文件名/)
  const field = page.getByPlaceholder('请输入文件名或文件夹进行搜索')
  await type(page, '请输入文件名或文件夹进行搜索', '产品 ')
  await press(page, '搜索')
  await expect(page.getByText('共4条搜索结果')).toBeVisible()
  await servers.next(search, { hold: true })
  await field.press('Enter')
  await field.fill('')
  await releaseLate({ page, servers }, search)
  await expect(page.getByText(/条搜索结果/)).toBeHidden()
})

test('the back key closes an article’s picture and leaves the article open', async ({ page, signIn }) => {
  await signIn()
  await press(page, /获客文章/)
  await press(page, /定投的微笑曲线是怎么回事/)
  await page.frameLocator('iframe').locator('img').click()
  const viewer = page.getByRole('dialog')
  await expect(viewer).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(viewer).toBeHidden()
  await expect(page.getByRole('heading', { name: '文章详情' })).toBeVisible()
})

test('the month of a studio that did not load loads at a touch', async ({ page, signIn, servers }) => {
  await signIn()
  await press(page, '更多')
  await servers.next('/wd/partner/teamPlanToal', { status: 500, body: {} })
  await press(page, /工作室/)
  await press(page, '似乎网络在开小差，点击重新加载')
  await expect(page.getByText(/月总共新增好友：[1-9]/)).toBeVisible()
})
