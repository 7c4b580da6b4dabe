import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'
import { findAdvisorByPhone } from '../server/data/advisors'
import { friendsOf } from '../server/data/friends'
import { purchasesOf } from '../server/data/privateHoldings'
import { expect, pressAgain, releaseLate, test, until } from './app'
import { type Params, stops } from './stops'
import { openScreen, takeNavigation } from './tourGuide'

const RECORDS = '/wd/tradeRecord/groupRecord/list'

const friends = friendsOf(findAdvisorByPhone('16800000001')!)
const investor = friends.find((friend) =>
  friend.holdings.some(({ product }) => product.kind === 'private' && purchasesOf(friend, product).length > 1),
)!

/** The amounts after the label in each of the elements, in cents. */
const amounts = async (elements: Locator, label: string) =>
  (await elements.allTextContents()).map((text) =>
    Number(
      text
        .slice(text.indexOf(label) + label.length)
        .match(/^[\d,]+\.\d\d/)![0]
        .replace(/[,.]/g, ''),
    ),
  )
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

test('private funds add up, from the friend to the single purchase', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'CustomerDetail', { userId: investor.id, idCardNo: investor.idCard })
  const tile = page.getByRole('button', { name: /^私募基金\s*\d/ })
  const [total] = await until(async () => {
    const found = await amounts(tile, '私募基金')
    assert.ok(found[0])
    return found
  })
  await tile.click()

  const funds = page.getByRole('button', { name: /当前市值\(元\)/ })
  await expect(funds.first()).toBeVisible()
  assert.equal(sum(await amounts(funds, '当前市值(元)')), total)

  const fund = funds.filter({ hasText: /共[2-9]笔/ }).first()
  const [worth] = await amounts(fund, '当前市值(元)')
  await fund.click()
  const purchases = page.getByRole('button', { name: /^当前市值\s*\d/ })
  await expect(purchases.first()).toBeVisible()
  assert.equal(sum(await amounts(purchases, '当前市值')), worth)

  const [first] = await amounts(purchases.first(), '当前市值')
  await purchases.first().click()
  await expect(page.getByText('净值走势')).toBeVisible()
  await expect(page.getByText((first! / 100).toLocaleString('en', { minimumFractionDigits: 2 })).last()).toBeVisible()
})

test('trade records say when they failed, and never show what was asked before', async (app) => {
  const { page, signIn, servers } = app
  const answer = (groupName: string) => ({ body: { errorCode: 1, data: [{ orderNo: '1', groupName }] } })
  const choose = async (option: string) => {
    await pressAgain(page.getByRole('button', { name: /^(交易类型|赎回)$/, expanded: false }))
    await page.getByRole('dialog').getByText(option, { exact: true }).click()
  }
  await takeNavigation(page)
  await signIn()
  await servers.next(RECORDS, { status: 500, body: {} })
  await servers.next(RECORDS, answer('全部记录'))
  await openScreen(page, 'TradeRecordList', { customerId: investor.id })
  await page.getByText('网络开小差，点击重新加载').click()
  await expect(page.getByText('全部记录')).toBeVisible()

  await servers.next(RECORDS, { hold: true, ...answer('赎回记录') })
  await servers.next(RECORDS, answer('定投记录'))
  await choose('赎回')
  await expect(page.getByText('全部记录')).toBeHidden()
  await choose('定投')
  await expect(page.getByText('定投记录')).toBeVisible()
  await releaseLate(app, `/fundmobile/rest${RECORDS}`)
  await expect(page.getByText('定投记录')).toBeVisible()
  await expect(page.getByText('赎回记录')).toBeHidden()
})

const saver = friends.find(({ plans }) =>
  ['running', 'ended'].every((state) => plans.some((plan) => plan.state === state)),
)!
const PLANS = '/wd/WdCustomer/queryCustomerInvestPlans'
const FUND = '/fund/fundInfoCommonUsed'
const besides: [screen: string, params: Params, paths: string[], beside: (page: Page) => Locator][] = [
  [
    'SubscriptionDetails',
    stops.SubscriptionDetails!,
    ['/fund/privateFund/productDetail', '/fund/onlinePriFund/queryPerformance'],
    (page) => page.locator('svg:has(polyline)'),
  ],
  ['AipPlanList', { customerId: saver.id, type: 'now' }, [PLANS, PLANS], (page) => page.getByText(/^历史定投/)],
  [
    'SingleFundDetail',
    stops.SingleFundDetail!,
    [`${FUND}/fundDetailInfo`, `${FUND}/fundTradeRule`],
    (page) => page.getByText(/(开放|暂停)赎回/),
  ],
]

test('one touch loads again all that has failed on a screen', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  for (const [screen, params, paths, beside] of besides) {
    for (const path of paths) await servers.next(path, { status: 500 })
    await openScreen(page, screen, params)
    await page.getByText('网络开小差，点击重新加载').filter({ visible: true }).click()
    await expect(beside(page).filter({ visible: true }).first()).toBeVisible()
  }
})
