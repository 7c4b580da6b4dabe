import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'
import { chartDays } from '../server/data/fundResults'
import { funds, newFunds, wallets } from '../server/data/products'
import { type App, expect, releaseLate, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const COURSE = '/fund/fundInfoCommonUsed/fundTrajectoryList'
const fund = funds.find(({ ageInDays, type }) => type === '2' && ageInDays > 2000)!

async function openFund({ page, signIn }: App, fundCode: string) {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'SingleFundDetail', { fundCode })
  await expect(page.getByText('产品档案')).toBeVisible()
}

const chartIn = (place: Page | Locator) => place.locator('svg:has(polyline)').first()
const period = (place: Page | Locator, name: string) => place.getByRole('tab', { name })

/** Draws a finger across a chart of three months to the day at that place, and keeps it there. */
async function touchDay(page: Page, chart: Locator, place: number, isOnItsSide: boolean) {
  const { x, y, width, height } = (await chart.boundingBox())!
  const length = isOnItsSide ? height : width
  const along = 58 + ((place + 0.5) / chartDays(fund, '2').length) * (length - 68)
  const point = (at: number) => (isOnItsSide ? ([x + width / 2, y + at] as const) : ([x + at, y + height / 2] as const))
  await page.mouse.move(...point(along - 60))
  await page.mouse.down()
  await page.mouse.move(...point(along - 40), { steps: 4 })
  await page.mouse.move(...point(along), { steps: 4 })
}

test('a finger on the chart asks for single days, upright and on its side', async (app) => {
  const { page, servers } = app
  await openFund(app, fund.code)
  await period(page, '近3月').click()
  const days = chartDays(fund, '2').map(({ date }) => date)
  const day = days[40]!
  await expect(chartIn(page)).toHaveText(days[0]!.slice(5))

  await touchDay(page, chartIn(page), 40, false)
  await expect(page.getByText(day)).toBeVisible()
  await page.mouse.up()
  await expect(page.getByText(day)).toBeHidden()

  await page.getByRole('button', { name: '全屏' }).click()
  const full = page.getByRole('dialog')
  await touchDay(page, chartIn(full), 40, true)
  await expect(full.getByText(day)).toBeVisible()
  await page.mouse.up()

  // The chart on the page changes to the same period, and both use the data that has been loaded.
  await period(full, '近6月').click()
  await expect(chartIn(full)).toHaveText(chartDays(fund, '4')[0]!.date.slice(5))
  await period(full, '近5年').click()
  await page.goBack()
  await expect(full).toBeHidden()
  await expect(period(page, '近6月').and(page.locator('[aria-selected=true]'))).toBeVisible()
  await period(page, '近1年').click()
  await expect(chartIn(page)).toHaveText(chartDays(fund, '3')[0]!.date)
  assert.deepEqual(
    (await servers.requests(COURSE)).map(({ params }) => params.dateDuring),
    ['3', '2', '4', '7'],
  )
})

test('a chart shows the chosen period, whatever comes late or fails', async (app) => {
  const { page, servers } = app
  await openFund(app, fund.code)
  const firstDay = (code: string) => chartDays(fund, code)[0]!.date.slice(5)
  await expect(chartIn(page)).toBeVisible()

  await servers.next(COURSE, { hold: true })
  await period(page, '近1月').click()
  await until(async () => assert.equal((await servers.requests(COURSE)).length, 2))
  await expect(page.getByText('本产品:')).toBeHidden() // nothing is known of this month yet
  await period(page, '近6月').click()
  await expect(chartIn(page)).toHaveText(firstDay('4'))
  await releaseLate(app, COURSE)
  await expect(chartIn(page)).toHaveText(firstDay('4'))

  await servers.next(COURSE, { status: 500 })
  await period(page, '近3月').click()
  await page.getByText('似乎网络在开小差，请稍后再试哦～').click()
  await expect(chartIn(page)).toHaveText(firstDay('2'))
})

test('a money-market fund shows its yields, and every one of them in its history', async (app) => {
  const { page, servers } = app
  await openFund(app, wallets.cofferly.code)
  await expect(chartIn(page)).toHaveText('%')
  await page.getByRole('tab', { name: '每万份收益' }).click()
  await expect(chartIn(page).filter({ hasNotText: '%' })).toBeVisible()
  assert.equal((await servers.requests('/fund/fundInfoCommonUsed/moneyFundNetValueList')).length, 1)

  await page.getByRole('button', { name: '查看历史业绩及收益' }).click()
  await expect(page.getByText('七日年化收益', { exact: true })).toBeVisible()
})

test('a new fund counts its days down, and asks nobody to buy when they are over', async (app) => {
  const { page, servers } = app
  await openFund(app, newFunds[0]!.code)
  await expect(page.getByText('距离认购期结束还剩下')).toBeVisible()
  await expect(page.getByText('募集期', { exact: true })).toBeVisible()

  const issueEndDate = Date.now() + 5000
  const data = { fundStatus: 1, fundName: '新基金', issueStartDate: 0, issueEndDate }
  await servers.next('/fund/fundInfoCommonUsed/fundDetailInfo', { body: { status: 'success', data } })
  await openScreen(page, 'SingleFundDetail', { fundCode: '1' })
  await expect(page.getByText('验资期', { exact: true })).toBeVisible()
  await expect(page.getByText('为避免基金认购提前结束，请及时购买').filter({ visible: true })).toHaveCount(0)
})
