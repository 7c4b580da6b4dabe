import assert from 'node:assert/strict'
import { back, button, expect, notice, paste, press, pressAgain, releaseLate, test, until } from './app'

const SEARCH = '/wd/MiravoHelperController/getCustomerAndPrivateProduct'
const SUMMARY = '/wd/MiravoHelperController/getPartnerWeekOrMonthSummary'

test('the assistant finds a friend and remembers it at the next visit', async ({ page, signIn, servers }) => {
  await signIn()
  // A Wednesday, when there is no summary.
  await page.clock.setSystemTime(new Date('2030-05-08T10:00:00'))
  const assistant = page.getByRole('button', { name: 'Miravo助手' })
  const greeting = page.getByText('快点击下方功能按钮或者输入内容开始搜索吧。')
  const found = page.getByRole('button', { name: /欧阳/ }).first()
  const visit = async () => {
    await assistant.click()
    await expect(page.getByText('-点击查看历史消息-')).toBeVisible()
  }
  await visit()
  await expect(greeting).toBeVisible()
  const field = page.getByPlaceholder('输入关键词快速搜索')
  await paste(page, '输入关键词快速搜索', '168 0035 8953')
  await field.press('Enter')
  await expect(found).toBeVisible()

  await servers.next(SEARCH, { status: 500, body: {} })
  await field.fill('诸葛')
  await page.waitForTimeout(600) // the list scrolls to the answer, and the field keeps the focus
  await page.keyboard.press('Enter')
  await notice(page, '服务器繁忙')

  // An answer that comes after the advisor has left the screen is dropped.
  await servers.next(SEARCH, { hold: true })
  await field.fill('司徒')
  await field.press('Enter')
  await until(async () => assert.equal((await servers.requests(SEARCH)).length, 3))
  await back(page)
  await servers.release(SEARCH)

  await visit()
  await expect(found).toBeHidden()
  await page.getByText('-点击查看历史消息-').click()
  await expect(found).toBeVisible()
  await expect(page.getByText('司徒', { exact: true })).toBeVisible()
  await expect(greeting).toHaveCount(1)
  await expect(page.getByRole('button', { name: /司徒/ })).toHaveCount(0)
})

test('a summary that comes after the assistant was closed waits for the next visit', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await page.clock.setSystemTime(new Date('2030-05-06T10:00:00')) // a Monday
  await servers.next(SUMMARY, { hold: true })
  await press(page, 'Miravo助手')
  await until(async () => assert.equal((await servers.requests(SUMMARY)).length, 1))
  await back(page)
  await releaseLate(app, SUMMARY)
  await pressAgain(button(page, 'Miravo助手'))
  await expect(page.getByText('您的上周经营小结已经出炉，赶紧来看吧')).toHaveCount(1)
})
