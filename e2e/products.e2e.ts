import assert from 'node:assert/strict'
import { dividendsOf, noticesOf } from '../server/data/fundPapers'
import { funds } from '../server/data/products'
import { type App, back, button, expect, press, releaseLate, tab, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const SEARCH = '/fund/fundInfoCommonUsed/fundInfoSearch'
const NOTICES = '/fund/jy/notice/findNoticeList'

test('the products tab leads to all funds, whose period holds on every tab', async ({ page, signIn, servers }) => {
  await signIn()
  await tab(page, '产品').click()
  await expect(page.getByText('Corvane平衡')).toBeVisible()
  await tab(page, '热销基金').click()
  await press(page, '查看更多')

  await press(page, '近三月')
  await press(page, '近一年')
  await tab(page, '债券型').click()
  await until(async () => {
    const { params } = (await servers.requests(SEARCH)).at(-1)!
    assert.deepEqual([params.fundType, params.orderType], ['3', '5'])
  })
  await page.getByRole('button', { name: /纯债/ }).first().click()
  await expect(page.getByText('产品档案').last()).toBeVisible()
})

test('a period chosen again begins with its best fund', async ({ page, signIn, servers }) => {
  const ranked = (name: string) => {
    const rows = Array.from({ length: 30 }, (_, place) => ({ fundCode: `${place}`, fundName: `${name}${place + 1}` }))
    return { body: { errorCode: 1, data: { total: 30, rows } } }
  }
  const choose = async (from: string, to: string) => {
    await press(page, from)
    await page.getByRole('dialog').getByText(to).click()
  }
  await takeNavigation(page)
  await signIn()
  for (const name of ['三月', '一年', '三月']) await servers.next(SEARCH, ranked(name))
  await openScreen(page, 'AllFund', { targetIndex: 1 })
  await expect(page.getByText('三月1', { exact: true })).toBeVisible()
  await choose('近三月', '近一年')
  await expect(page.getByText('一年1', { exact: true })).toBeVisible()
  await page.mouse.move(200, 600)
  await page.mouse.wheel(0, 900)
  await expect(page.getByText('一年1', { exact: true })).toBeHidden()
  await choose('近一年', '近三月')
  await expect(page.getByText('三月1', { exact: true })).toBeVisible()
})

test('a search shows what was typed last, and is remembered', async (app) => {
  const { page, signIn, servers } = app
  await takeNavigation(page)
  await signIn()
  await servers.next('/fundmobile/mobile/fundService', { operation: 'PBFD02104', status: 500 })
  await openScreen(page, 'FundSearch', {})
  await page.getByText('似乎网络在开小差，点击重新加载').click()
  await expect(button(page, '养老目标')).toBeVisible()
  const box = page.getByPlaceholder('搜索基金名称/代码')
  await servers.next(SEARCH, { hold: true })
  await box.fill('科技')
  await until(async () => assert.equal((await servers.requests(SEARCH)).length, 1))
  await box.fill('医*疗 ')
  await expect(page.getByRole('button', { name: /医疗健康混合/ }).first()).toBeVisible()
  await releaseLate(app, SEARCH)
  await expect(page.getByRole('button', { name: /科技先锋/ })).toHaveCount(0)

  await servers.next(SEARCH, { status: 500 })
  await box.fill('养老')
  await page.getByText('似乎网络在开小差，点击重新加载').click()
  await expect(page.getByRole('button', { name: /养老目标/ }).first()).toBeVisible()

  await press(page, '取消')
  await openScreen(page, 'FundSearch', {})
  await expect(page.getByText('搜索历史')).toBeVisible()
  await page.getByRole('button', { name: '医疗', exact: true }).click()
  await expect(box).toHaveValue('医疗')
})

const fund = funds.find((each) => dividendsOf(each).length > 20)!

async function openArchives({ page, signIn }: App) {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'FundArchives', { fundCode: fund.code, tabType: '0', fundSaleFlag: '1' })
}

test("a fund's managers load again after a failure, and lead to their other funds", async (app) => {
  const { page, servers } = app
  await servers.next('/fund/fundInfoCommonUsed/fundManagerInfo', { status: 500 })
  await openArchives(app)
  await page.getByText('似乎网络在开小差，点击重新加载').first().click()
  await page
    .getByRole('button', { name: new RegExp(fund.manager) })
    .first()
    .click()
  await expect(page.getByText('在任情况')).toBeVisible()
  await expect(page.getByRole('button', { name: new RegExp(fund.code) })).toBeVisible()
})

test('notices are those of the kind chosen last, dividends come page by page', async (app) => {
  const { page, servers } = app
  await openArchives(app)
  await servers.next(NOTICES, { hold: true })
  await tab(page, '公告').click()
  await tab(page, '发行运作').click()
  const notices = noticesOf(fund)
  const [sale, report] = ['1', '2'].map((kind) => notices.find(({ type }) => type === kind)!)
  await expect(page.getByText(sale!.title).first()).toBeVisible()
  await releaseLate(app, NOTICES)
  await expect(page.getByText(report!.title)).toHaveCount(0)
  await page.getByText(sale!.title).first().click()
  await expect(page.frameLocator('iframe').getByText('特此公告。')).toBeVisible()
  await back(page)

  await tab(page, '分红送配').click()
  const dividends = dividendsOf(fund)
  await page.getByText(dividends[5]!.recordDate).hover()
  await page.mouse.wheel(0, 5000)
  await expect(page.getByText(dividends[20]!.recordDate)).toBeVisible()
})
