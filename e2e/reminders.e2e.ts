import { expect, test } from './app'
import { openScreen, takeNavigation } from './tourGuide'

test('what is read stays read', async ({ page, signIn }) => {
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
  await page.getByRole('button', { name: '返回' }).last().click()
  await expect(tab).toHaveText(`提醒助手(${before - 1})`)
  await page.getByRole('button', { name: '全部已读' }).click()
  await expect(tab).toHaveText(/提醒助手$/)

  await page.getByRole('button', { name: '返回' }).last().click()
  await open()
  await expect(page.getByRole('button', { name: /定投扣款提醒/ }).first()).toBeVisible()
  await expect(tab).toHaveText(/提醒助手$/)
})

test('a friend is wished well once', async ({ page, signIn }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'BirthdayRemind', {})
  await page
    .getByRole('button', { name: /去送上祝福吧/ })
    .first()
    .click()
  const send = page.getByRole('button', { name: '送祝福', exact: true })
  const wish = page.getByPlaceholder('说点什么。。。')
  await wish.fill('')
  await send.click()
  await expect(page.getByText('请填写生日祝福语')).toBeVisible()
  await wish.fill('生日快乐')
  await send.click()
  await expect(page.getByText('复制链接')).toBeVisible()
  await page.getByText('取消', { exact: true }).click()
  await expect(page.getByText('复制链接')).toBeHidden()
  await send.click()
  await expect(page.getByText('您已经祝福过此好友')).toBeVisible()
})
