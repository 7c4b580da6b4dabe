import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { back, expect, press, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const STOCK = '/lcsDataBoard/queryLcsStockData'
const TEAMS = '/lcsDataBoard/queryManagerRangeTeam'
const CLIENTS = '/lcsDataBoard/queryManagerRangeBigClientList'

const openBoard = (page: Page) => page.getByRole('button', { name: '数据看板' }).first().click()
const showsFigure = (page: Page, text: string) =>
  until(async () => {
    const figures = await page
      .locator('input:visible')
      .evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value))
    assert.ok(figures.includes(text), `${text} is not among ${figures}`)
  })

test('the figures of the stock chart follow the finger', async ({ page, signIn, servers }) => {
  const month = (name: string, fhuoStockAmount: number) => ({ dataDate: `2030-${name}-28`, fhuoStockAmount })
  const monthList = [month('01', 100), month('02', 200), month('03', 300)]
  await signIn('16800000003')
  await servers.next(STOCK, { status: 500, body: {} })
  await servers.next(STOCK, { body: { errorCode: 1, data: { monthList } } })
  await openBoard(page)
  await page.getByText('似乎网络在开小差').click()

  await showsFigure(page, '公募：300.00')
  await showsFigure(page, '2030-03 新增规模')
  const chart = (await page.getByRole('img', { name: '柱状图' }).boundingBox())!
  await page.mouse.move(chart.x + 10, chart.y + 90)
  await page.mouse.down()
  await showsFigure(page, '公募：100.00')
  await page.mouse.move(chart.x + chart.width / 2 + 20, chart.y + 90, { steps: 5 })
  await showsFigure(page, '公募：200.00')
  await page.mouse.up()
  await showsFigure(page, '公募：300.00')

  await page.getByRole('tab', { name: '季度' }).last().click()
  await expect(page.getByText('暂无数据')).toBeVisible()
})

test('who is both leader and institutional advisor sees each board in its own right', async (app) => {
  const { page, signIn, servers } = app
  await signIn('16800000003')
  await openBoard(page)
  await expect(page.getByText('投顾姓名：陆砚清')).toBeVisible()
  await press(page, '负责人看板')
  await expect(page.getByText('理财负责人：陆砚清')).toBeVisible()
  await press(page, /^团队/)

  await press(page, '存量规模')
  await page.getByRole('dialog').getByText('当月新增投资规模').click()
  await press(page, '从多到少')
  await page.getByRole('dialog').getByText('从少到多').click()
  await until(async () => {
    const asked = (await servers.requests(TEAMS)).map(({ params }) => params)
    assert.deepEqual(asked, [
      { loginType: '1', sortRule: '1', sortOrder: '1' },
      { loginType: '1', sortRule: '2', sortOrder: '1' },
      { loginType: '1', sortRule: '2', sortOrder: '2' },
    ])
  })

  await back(page)
  await press(page, '投顾看板')
  await press(page, /^大客户/)
  await press(page, '全部')
  await page.getByRole('dialog').getByText('私募').click()
  await until(async () => {
    assert.deepEqual(
      (await servers.requests(CLIENTS)).map(({ params }) => params),
      [{ type: '' }, { type: '2' }],
    )
  })
  await page.getByRole('button', { name: /黑钻/ }).first().click()
  await expect(page.getByText('资产信息')).toBeVisible()
})

test('a list in another order begins at its top', async ({ page, signIn, servers }) => {
  const teams = (name: string) => {
    const data = Array.from({ length: 30 }, (_, place) => ({ id: place, shopmngTeamname: `${name}${place + 1}` }))
    return { body: { errorCode: 1, data } }
  }
  await takeNavigation(page)
  await signIn('16800000002')
  for (const name of ['大队', '小队', '大队']) await servers.next(TEAMS, teams(name))
  await openScreen(page, 'ManageRangeTeam', { permissionType: 2 })
  await press(page, '从多到少')
  await page.getByRole('dialog').getByText('从少到多').click()
  await expect(page.getByText('小队1', { exact: true })).toBeVisible()
  await page.mouse.move(200, 600)
  await page.mouse.wheel(0, 3000)
  await expect(page.getByText('小队1', { exact: true })).toBeHidden()
  // This order has been loaded before and is shown at once.
  await press(page, '从少到多')
  await page.getByRole('dialog').getByText('从多到少').click()
  await expect(page.getByText('大队1', { exact: true })).toBeVisible()

  await press(page, '存量规模')
  await page.getByRole('dialog').getByText('存量客户数').waitFor()
  await page.goBack()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByText('大队1', { exact: true })).toBeVisible()
})
