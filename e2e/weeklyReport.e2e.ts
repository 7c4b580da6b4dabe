/*
 * Drives the weekly report in a browser against servers whose replies can be set and whose
 * requests are recorded. The tests check paging, reloading after failures and reuse of loaded
 * data. Each signs in first, and sets any failing reply before the report opens, as opening starts
 * the requests. The recorded requests show what the screen alone can't: when data was asked for,
 * and how often.
 */
import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { expect, press, pressAgain, test, until } from './app'

const COVER = '/wd/prodCapacityReport/queryProdCapacityIndex'
const RANKINGS = '/wd/prodCapacityReport/listOfFriends'
const SUMMARY = '/wd/prodCapacityReport/weeklySummary'
const TRADE = '/wd/prodCapacityReport/queryWeekTrade'
const PERFORMANCE = '/wd/prodCapacityReport/queryPerformanceList'

const openReport = (page: Page) => page.getByRole('button', { name: /产能周报/ }).click()
/**
 * Visibility isn't enough here, as Playwright also calls a text visible when it is scrolled away.
 * The box counts from the top of the viewport: a page above has a y of zero or less, one below 844
 * or more.
 */
const isInView = (page: Page, text: string) =>
  until(async () => {
    const box = await page.getByText(text, { exact: true }).boundingBox()
    assert.ok(box && box.y > 0 && box.y < 844, `${text} is at ${box?.y}`)
  })

test('the report opens page by page, and begins again at its end', async ({ page, signIn, servers }) => {
  await signIn('16800000005')
  await servers.next(COVER, { status: 500, body: {} })
  await openReport(page)
  await press(page, /服务器繁忙/)
  await expect(page.getByRole('button', { name: '立即查看' })).toBeVisible()

  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 900)
  await isInView(page, '立即查看')
  // The wheel must not get past the cover: the text is still in place, and the rankings are asked
  // for only after the button is pressed.
  assert.equal((await servers.requests(RANKINGS)).length, 0)
  await press(page, '立即查看')
  await isInView(page, '本周关键词')
  assert.equal((await servers.requests(RANKINGS)).length, 1)

  await press(page, '重新查看')
  await isInView(page, '立即查看')
  await press(page, '返回首页')
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible()
})

test('one touch loads all of the report that has failed', async ({ page, signIn, servers }) => {
  const reload = page.getByRole('button', { name: '似乎网络在开小差，点击重新加载' })
  await signIn('16800000005')
  for (const path of [SUMMARY, TRADE, PERFORMANCE]) await servers.next(path, { status: 500, body: {} })
  await openReport(page)
  await press(page, '立即查看')
  await expect(reload).toHaveCount(3)
  // Three buttons match, and a click on a locator with several matches throws, hence first().
  await reload.first().click()
  await expect(reload).toHaveCount(0)
  await expect(page.getByText('交易额(周)')).toBeVisible()
  await expect(page.getByText('本周产能所在机构排名')).toBeVisible()
})

test('the performance of a period is asked for once', async ({ page, signIn, servers }) => {
  await signIn('16800000005')
  await openReport(page)
  for (const name of ['月', '周', '月']) {
    await pressAgain(page.getByRole('tab', { name, exact: true }))
    await expect(page.getByText(`本${name}产能所在机构排名`)).toBeVisible()
  }
  // Three presses but two requests: the second 月 has to be shown from what was loaded before.
  const asked = (await servers.requests(PERFORMANCE)).map(({ params }) => params.dataDimension)
  assert.deepEqual(asked, ['1', '2'])
})
