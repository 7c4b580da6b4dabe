import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { expect, notice, press, pressAgain, tab, test, until } from './app'

const INFO = '/wd/WdCustomer/customerInfoNew'
const TRANS_INFO = '/wd/WdCustomer/wdCustomerTransInfo'
const VISITS = '/wd/WdCustomer/customerVisitRecords'
const REMARK = '/wd/WdCustomer/customerRemarkSave'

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
  await field.fill('周末打球')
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
