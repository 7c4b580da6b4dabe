import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { findAdvisorByPhone } from '../server/data/advisors'
import { friendsOf } from '../server/data/friends'
import { expect, notice, press, pressAgain, releaseLate, tab, test, type, until } from './app'
import { openScreen, takeNavigation, watchReplies } from './tourGuide'

const INFO = '/wd/WdCustomer/customerInfoNew'
const TRANS_INFO = '/wd/WdCustomer/wdCustomerTransInfo'
const VISITS = '/wd/WdCustomer/customerVisitRecords'
const REMARK = '/wd/WdCustomer/customerRemarkSave'

const unverified = friendsOf(findAdvisorByPhone('16800000001')!).find(({ isVerified }) => !isVerified)!

const firstFriend = (page: Page) => page.getByRole('button', { name: /公募存量/ }).first()
async function openFirstFriend(page: Page) {
  await tab(page, '好友').click()
  await firstFriend(page).click()
}

test('a friend holds what the list says, and a remark stays until it is saved', async ({ page, signIn, servers }) => {
  await signIn()
  await tab(page, '好友').click()
  const [, amount] = /公募存量：([\d,.]+)/.exec((await firstFriend(page).textContent()) ?? '') ?? []
  assert.ok(amount)
  await firstFriend(page).click()
  await tab(page, '持有资产').click()
  await expect(page.getByText(`Tavric基金${amount}`)).toBeVisible()

  const edit = page.getByText('编辑', { exact: true })
  await edit.click()
  const field = page.getByPlaceholder('请输入备注信息(20字以内)')
  const confirm = page.getByRole('button', { name: '确定' })
  await type(page, '编辑备注', '周末打球')
  await servers.next(REMARK, { status: 500, body: {} })
  await confirm.click()
  await notice(page, '服务器繁忙')
  const saved = page.getByText('备注：周末打球').last() // the list below shows it, too
  await expect(saved).toBeHidden()
  await pressAgain(edit)
  await expect(field).toHaveValue('周末打球')
  await confirm.click()
  await expect(saved).toBeVisible()
  await page.goBack()
  await expect(firstFriend(page)).toHaveText('备注：周末打球')
})

test('a remark saved on a slow line is there when the friend is opened again', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openFirstFriend(page)
  await page.getByText('编辑', { exact: true }).click()
  await type(page, '编辑备注', '周末打球')
  await servers.next(REMARK, { hold: true })
  await press(page, '确定')
  await until(async () => assert.equal((await servers.requests(REMARK)).length, 1))
  await page.keyboard.press('Escape') // closes the loading box
  await page.goBack()

  // This reading began before the remark was saved, and arrives after it.
  await servers.next(INFO, { hold: true, body: { errorCode: 1, data: { remark: '周一联系' } } })
  await pressAgain(firstFriend(page))
  await releaseLate(app, REMARK)
  await releaseLate(app, INFO)
  await expect(page.getByText('好友信息')).toBeVisible()
  await expect(page.getByText('备注：周末打球').last()).toBeVisible()
})

test('a friend without a fund account has nothing, and no part says that the network failed', async (app) => {
  const { page, signIn, servers } = app
  const refused = { times: 3, body: { errorCode: 0, message: '该好友未开通基金账户，请先开户' } }
  await takeNavigation(page)
  await signIn()
  const settled = watchReplies(app)
  await servers.next('/wd/WdCustomer/queryCustomerInvestPlans', refused)
  await servers.next('/wd/achievements/holdDetailSummary', refused)
  await openScreen(page, 'CustomerDetail', { userId: unverified.id })
  await expect(page.getByText('好友信息')).toBeVisible()
  await settled()
  await expect(page.getByText('数据实时更新')).toBeVisible()
  for (const name of ['服务记录', '定投计划']) {
    await press(page, new RegExp(`^${name}`))
    await expect(page.getByText('暂无数据').filter({ visible: true })).toBeVisible()
    await page.goBack()
  }
})

test('a friend that did not load loads at a touch, and two taps open one screen', async ({ page, signIn, servers }) => {
  await signIn()
  await servers.next(TRANS_INFO, { status: 500, body: {} })
  await openFirstFriend(page)
  await press(page, /服务器繁忙/)
  await page.getByRole('button', { name: '交易记录' }).dblclick()
  await expect(page.getByText('好友信息')).toBeHidden()
  await page.goBack()
  await expect(page.getByText('好友信息')).toBeVisible()
})

test('further visits come at the end, and at a touch when they did not load', async ({ page, signIn, servers }) => {
  const visits = (from: number, to: number) => ({
    body: {
      errorCode: 1,
      data: {
        total: 12,
        rows: Array.from({ length: to - from + 1 }, (_, index) => ({
          VIEW_DATE: '2030-05-10',
          VIEW_TIME: '08:00',
          NEWSPAPER_TYPE: 3,
          TITLE: `文章${from + index}`,
          NEWSPAPER_ID: String(from + index),
        })),
      },
    },
  })
  await signIn()
  await servers.next(VISITS, visits(1, 10))
  await openFirstFriend(page)
  await tab(page, '用户画像').click()
  await expect(page.getByText('文章10')).toBeVisible()

  await servers.next(VISITS, { status: 500, body: {} })
  await servers.next(VISITS, visits(11, 12))
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 5000)
  await press(page, '网络开小差，点击继续加载')
  await expect(page.getByText('文章12')).toBeVisible()
  await expect(page.getByText('暂无更多内容')).toBeVisible()
  const pages = (await servers.requests(VISITS)).map(({ params }) => params.PAGE_NO)
  assert.deepEqual(pages, ['1', '2', '2'])
})

test('a page that leads on to another friend leaves nothing of the one before', async ({ page, signIn, servers }) => {
  const visit = {
    VIEW_DATE: '2030-05-10',
    VIEW_TIME: '08:00',
    NEWSPAPER_TYPE: 3,
    TITLE: '看过的文章',
    NEWSPAPER_ID: '1',
  }
  await signIn()
  await servers.next(VISITS, { body: { errorCode: 1, data: { total: 1, rows: [visit] } } })
  await openFirstFriend(page)
  await tab(page, '用户画像').click()
  await page.getByText('看过的文章').click()
  await servers.next(INFO, { body: { errorCode: 1, data: { realName: '王小明', certification: 1 } } })
  const lead = `Orvela.gotoCustomerDetail('{"userId":"2000010002"}')`
  await until(() => page.frames().at(-1)!.evaluate(lead))
  await expect(page.getByText('王小明')).toBeVisible()
  await expect(page.getByText('好友信息')).toBeVisible()
})
