import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { back, button, expect, press, pressAgain, releaseLate, tab, test, type } from './app'

const MEMBERS = '/wd/customerGroup/groupCustomerList/1/1'
const dead = { status: 500, body: {} }

async function openFriends(page: Page) {
  await tab(page, '好友').click()
  await expect(page.getByText(/^已实名\(\d+\)$/)).toBeVisible()
}
async function openGroups(page: Page) {
  await openFriends(page)
  await press(page, '编辑分组')
}
const done = (page: Page) => press(page, '完成')

test('a group is made, filled, renamed and emptied, and the friends tab follows', async ({ page, signIn }) => {
  await signIn()
  await openGroups(page)
  await press(page, '添加分组')
  await page.getByPlaceholder('分组名称').fill('球友')
  await press(page, '确定')

  await press(page, '添加成员')
  const friends = page.getByRole('checkbox')
  await friends.first().click()
  await page.getByText('Y', { exact: true }).click()
  await friends.filter({ hasText: /^杨/ }).first().click()
  // A friend who has been chosen stays chosen while a search shows others.
  await type(page, '搜索好友姓名', '欧阳 ')
  await friends.filter({ hasText: /^欧阳/ }).first().click()
  await expect(page.getByText('已选3人')).toBeVisible()
  await done(page)
  await expect(page.getByText('分组成员(3)')).toBeVisible()
  await page.getByRole('button', { name: /^移除/ }).first().click()
  await page.getByPlaceholder('分组名称').fill('高尔夫球友')
  await done(page)
  await expect(page.getByRole('button', { name: '高尔夫球友' })).toBeVisible()
  await back(page)
  await tab(page, '高尔夫球友').click()
  await expect(page.getByText('已实名(2)')).toBeVisible()

  await press(page, '编辑分组')
  await press(page, '高尔夫球友')
  await page.getByRole('button', { name: /^移除/ }).first().click()
  await press(page, /^移除/)
  await done(page)
  await back(page)
  await expect(page.getByText('已实名(0)')).toBeVisible()
})

test('when the group in front is deleted, the friends tab shows the next', async ({ page, signIn }) => {
  await signIn()
  await openFriends(page)
  await tab(page, '准备养老').click()
  await press(page, '编辑分组')
  await press(page, '准备养老')
  await press(page, '删除分组')
  await press(page, '确定')
  await expect(page.getByRole('button', { name: '准备养老' })).toBeHidden()
  await back(page)
  await expect(page.getByRole('tab', { name: '稳健型家庭', selected: true })).toBeVisible()
  await expect(button(page, /公募存量/)).toBeVisible()
})

test('a group that is deleted late goes from every list', async (app) => {
  const { page, signIn, servers } = app
  const DELETION = '/wd/customerGroup/groupDelete/3'
  await signIn()
  await openGroups(page)
  await press(page, '准备养老')
  await press(page, '删除分组')
  await servers.next(DELETION, { hold: true })
  await press(page, '确定')
  await expect(page.getByText('正在提交...')).toBeVisible()
  await page.keyboard.press('Escape')
  await back(page)
  await back(page)
  await expect(tab(page, '准备养老')).toBeVisible()
  await releaseLate(app, DELETION)
  await expect(tab(page, '准备养老')).toBeHidden()
})

test('a group whose members are not known is not saved', async ({ page, signIn, servers }) => {
  await signIn()
  await openGroups(page)
  await servers.next(MEMBERS, dead)
  await press(page, '重点客户')
  const reload = page.getByRole('button', { name: /点击重新加载/ })
  await expect(reload).toBeVisible()
  await expect(page.getByRole('button', { name: '完成', disabled: true })).toBeVisible()
  await reload.click()
  await expect(page.getByText('分组成员(40)')).toBeVisible()
  await press(page, /^移除/)
  await done(page)
  await expect(page.getByRole('button', { name: '添加分组' })).toBeVisible()
  const [saved] = await servers.requests('/wd/customerGroup/groupUpdate/1')
  assert.equal(saved?.params.userIds?.split(',').length, 39)
})

test('what changes while a group is being saved is saved as well', async ({ page, signIn, servers }) => {
  const SAVE = '/wd/customerGroup/groupUpdate/1'
  await signIn()
  await openGroups(page)
  await press(page, '重点客户')
  await expect(page.getByText('分组成员(40)')).toBeVisible()
  await servers.next(SAVE, { hold: true })
  await press(page, /^移除/)
  await done(page)
  await expect(page.getByText('正在提交...')).toBeVisible()
  await page.keyboard.press('Escape')
  await pressAgain(button(page, /^移除/)) // the list uses the removed row's view for the next one
  await pressAgain(button(page, '完成'))
  await servers.release(SAVE)
  await expect(button(page, '添加分组')).toBeVisible()
  const saves = await servers.requests(SAVE)
  assert.deepEqual(
    saves.map(({ params }) => params.userIds?.split(',').length),
    [39, 38],
  )
})

test('the portrait shows what the servers told, and says what they did not', async ({ page, signIn, servers }) => {
  await signIn()
  await openFriends(page)
  await servers.next('/wd/Personas/labelPercent', dead)
  await press(page, '好友画像')
  await expect(page.getByText('3600', { exact: true })).toBeVisible()

  await servers.next('/wd/Personas/dataOverView', dead)
  await press(page, '网络开小差，点击重新加载')
  await expect(page.getByText('年龄层分布情况')).toBeVisible()
  await expect(page.getByText('--', { exact: true })).toHaveCount(4)
  await tab(page, '定投详情').click()
  await expect(page.getByText('每月', { exact: true })).toBeVisible()
})
