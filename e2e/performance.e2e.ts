import assert from 'node:assert/strict'
import { button, expect, press, releaseLate, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

test('a page that failed loads again, and leads to how a month of fees is made up', async ({
  page,
  signIn,
  servers,
}) => {
  await servers.withoutStarGrade()
  await signIn()
  await page.getByRole('tab', { name: '我的' }).click()
  await servers.next('/wd/achievements/intelligentAssessment', { status: 500 })
  await button(page, /本月新增好友.*\d/)
    .getByText(/^\d+$/)
    .click()
  await press(page, '网络开小差，点击重新加载')

  await expect(page.getByRole('heading', { name: '独立理财师考核预警' })).toBeVisible() // its card has the same button
  await page.getByRole('button', { name: '查看详情' }).nth(1).click()
  const received = page.getByText('实收金额').first().locator('xpath=following-sibling::*')
  const amount = await received.innerText()
  await page.getByRole('button', { name: '查看详情' }).first().click()
  await expect(page.getByText('本月实收服务费').locator('xpath=following-sibling::*')).toHaveText(amount)
  await expect(page.getByRole('heading', { name: '公募基金' })).toBeVisible()
})

test('a series opens on its own tab, with what the month had brought it', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'Performance', {})
  const cell = button(page, /^Dunmore本月投资额/)
  const [, amount] = (await cell.innerText()).split('\n')
  await cell.click()
  await expect(page.getByText('本年Dunmore投资金额')).toBeVisible()
  await expect(
    page
      .getByText(/月Dunmore投资额/)
      .first()
      .locator('xpath=following-sibling::*'),
  ).toHaveText(amount!)
})

test("a month's friends never stand under another month", async (app) => {
  const { page, signIn, servers } = app
  await takeNavigation(page)
  await signIn('16800000002')
  const friends = (userName: string) => ({ body: { errorCode: 1, data: { customerTradingList: [{ userName }] } } })
  await servers.next('/wd/achievements/fapAccountList', { hold: true, ...friends('这月好友') })
  await servers.next('/wd/achievements/fapAccountList', friends('上月好友'))
  await openScreen(page, 'FapAssess', {})
  await press(page, '上个月')
  await expect(page.getByText('上月好友')).toBeVisible()
  await releaseLate(app, '/wd/achievements/fapAccountList')
  await expect(page.getByText('上月好友')).toBeVisible()
})

test('the home tab hands the studio on, whose members are told month by month', async ({ page, signIn, servers }) => {
  await signIn('16800000002')
  await press(page, /工作室管理/)
  await expect(page.getByText('工作室：青禾财富工作室')).toBeVisible()
  for (const _ of ['last month', 'the one before']) await press(page, '上个月')
  const month = page.getByRole('button', { name: /^\d{4}\.\d\d$/ })
  await until(async () => {
    const asked = (await servers.requests('/wd/wdStudio/queryStudioDetailsPage')).map(({ params }) => params)
    const shown = await month.innerText()
    assert.equal(asked.length, 3)
    assert.deepEqual([asked[2]!.teamLeaderUserId, asked[2]!.yearMonthStr], ['100002', shown])
  })
})
