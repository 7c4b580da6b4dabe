import assert from 'node:assert/strict'
import { back, comeBackTomorrow, expect, press, pressAgain, releaseLate, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

test('what is read stays read, and the next day has reminders of its own', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  const open = () => openScreen(page, 'CustomerDynamic', { index: 0 })
  const tab = page.getByRole('tab', { name: /提醒助手/ })
  const unread = async () => Number(/\d+/.exec((await tab.textContent()) ?? '')?.[0] ?? 0)

  await open()
  await expect(tab).toHaveText(/\d/)
  const before = await unread()
  await page
    .getByRole('button', { name: /定投扣款提醒/ })
    .first()
    .click()
  await expect(page.getByText(/以下为明天执行定投计划的好友信息/)).toBeVisible()
  await back(page)
  await expect(tab).toHaveText(`提醒助手(${before - 1})`)
  await press(page, '全部已读')
  await expect(tab).toHaveText(/提醒助手$/)

  await back(page)
  await open()
  await expect(page.getByRole('button', { name: /定投扣款提醒/ }).first()).toBeVisible()
  await expect(tab).toHaveText(/提醒助手$/)

  const rows = [{ id: 1, title: '今天的提醒' }]
  await servers.next('/wd/recommnd/queryRemindList', { body: { status: 'success', data: { rows } } })
  await comeBackTomorrow(page)
  await expect(page.getByText('今天的提醒')).toBeVisible()
})

test('a late count of unread reminders says nothing after all have been read', async ({ page, signIn, servers }) => {
  const path = '/wd/dynamic/unreadStatistics'
  await takeNavigation(page)
  await signIn()
  await servers.next(path, { hold: true })
  await openScreen(page, 'CustomerDynamic', { index: 0 })
  await press(page, '全部已读')
  await until(async () => assert.equal((await servers.requests(path)).length, 2))
  await releaseLate({ page, servers }, path)
  await expect(page.getByRole('tab', { name: /提醒助手/ })).toHaveText(/提醒助手$/)
})

test('a birthday wish can be shared again, in the words that were sent', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'BirthdayRemind', {})
  const friend = page.getByRole('button', { name: /去送上祝福吧/ }).first()
  const words = page.getByPlaceholder('说点什么。。。')
  const send = page.getByRole('button', { name: '送祝福', exact: true })
  await friend.click()
  await words.fill('生日快乐')
  await send.click()
  await expect(page.getByText('复制链接')).toBeVisible()
  await page.getByText('取消', { exact: true }).click()
  await back(page)
  await pressAgain(friend)
  await expect(words).toHaveValue('生日快乐')
  await send.click()
  await expect(page.getByText('复制链接')).toBeVisible()
  assert.equal((await servers.requests('/wd/MiravoHelperController/doBirthWish')).length, 1)
})

test('a month keeps its own trades, however late the others come', async ({ page, signIn, servers }) => {
  const path = '/wd/MiravoHelperController/getJiaoYiDongTaiPage'
  await takeNavigation(page)
  await signIn('16800000002')
  await servers.next(path, { hold: true })
  await openScreen(page, 'TradeDynamic', {})
  await page.getByRole('button', { name: '全部月份' }).first().click()
  await press(page, '确定')
  const count = page.getByText(/该月共有\d+条动态/).first()
  await expect(count).toBeVisible()
  await releaseLate({ page, servers }, path)
  await expect(count).toBeVisible()
})

test('nothing to sum up yet is no failure', async ({ page, signIn, servers }) => {
  const data = { beginWeekStr: '2099-01-01', beginMonthStr: '2099-01' }
  await takeNavigation(page)
  await signIn()
  await servers.next('/wd/MiravoHelperController/getPartnerBeginWeekAndMonth', { body: { status: 'success', data } })
  await openScreen(page, 'ManageSummary', {})
  await expect(page.getByText('暂无数据')).toBeVisible()
})
