import { expect, press, test } from './app'

const TASKS = '/wd/taskCenter/getTakeEffectTask'

test('points that were claimed on the fund site are there on the way back', async ({ page, signIn, servers }) => {
  await signIn()
  await servers.next(TASKS, { status: 500, body: {} })
  await press(page, /任务中心/)
  await press(page, '似乎网络在开小差，点击重新加载')
  await page.getByRole('button', { name: '待领取' }).first().click()
  const site = page.frameLocator('iframe')
  await site.getByRole('button', { name: '全部领取' }).click()
  await expect(site.getByText('积分已到账')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('button', { name: '已领取' }).first()).toBeVisible()
  await expect(page.getByRole('button', { name: '前往领取积分' })).toBeHidden()
})
