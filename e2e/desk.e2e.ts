import assert from 'node:assert/strict'
import type { Locator } from 'playwright-core'
import { expect, field, notice, paste, test, type, until } from './app'
import { stops } from './stops'
import { openScreen, takeNavigation } from './tourGuide'

test('beside the phone stand the codes that were sent to it and what the app handed out', async (wide) => {
  const { page, openSignIn, servers } = wide
  await page.setViewportSize({ width: 1280, height: 800 })
  await openSignIn()
  const app = page.frameLocator('iframe')
  await app.getByRole('button', { name: '使用短信验证码登录' }).click()
  await app.getByPlaceholder('请输入注册手机号').fill('16800000001')
  await app.getByPlaceholder('请输入图形验证码').fill(await servers.pictureCode())
  await app.getByRole('button', { name: '获取验证码' }).click()
  await expect(page.getByText('登录验证码')).toBeVisible()

  await app.getByPlaceholder('请输入短信验证码').fill(await servers.textCode())
  await app.getByRole('button', { name: '登录', exact: true }).click()
  await expect(page.getByText('host.onLogin')).toBeVisible()
})

test('an app that ends itself can be started again', async ({ page, openSignIn }) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await openSignIn()
  const app = page.frameLocator('iframe')
  await expect(app.getByPlaceholder('请输入注册手机号')).toBeVisible()
  await page.getByRole('button', { name: 'Back key' }).click()
  await notice(page.frames()[1]!, '再按一次退出Orvela')
  await page.getByRole('button', { name: 'Back key' }).click()
  await page.getByRole('button', { name: 'Start it again' }).click()
  await expect(app.getByText('跳过')).toBeVisible()
})

test('a number keeps its digits when it is corrected or pasted', async ({ page, openSignIn }) => {
  await openSignIn()
  const phone = '请输入注册手机号'
  await type(page, phone, '13800138000')
  await type(page, phone, '39', '38')
  await expect(field(page, phone)).toHaveValue('139 0013 8000')

  await page.keyboard.press('ControlOrMeta+A')
  await paste(page, phone, '+86 138-0013-8000')
  await expect(field(page, phone)).toHaveValue('138 0013 8000')
})

test('a mouse swipes pictures and pulls the button behind a row to light', async ({ page, signIn }) => {
  const left = async (thing: Locator) => Math.round((await thing.boundingBox())!.x)
  const pull = async (thing: Locator, from = 300, to = 200) => {
    const { y, height } = (await thing.boundingBox())!
    await page.mouse.move(from, y + height / 2)
    await page.mouse.down()
    await page.mouse.move(to, y + height / 2, { steps: 5 })
    await page.mouse.up()
  }
  await takeNavigation(page)
  await signIn()
  const banner = page.getByRole('button', { name: '晒创收', exact: true })
  const place = await left(banner)
  await pull(banner)
  await until(async () => assert.equal(await left(banner), place - 366))

  await openScreen(page, 'StarWealthAdvisor', stops.StarWealthAdvisor!)
  await page.getByRole('button', { name: '关闭' }).last().click()
  for (const name of ['四星财富顾问', '三星财富顾问']) {
    const card = page.getByLabel(name)
    await pull(card, 200, 300)
    await until(async () => assert.equal(await left(card), 33)) // in the middle
  }

  await openScreen(page, 'VQMainPlanDetail', stops.VQMainPlanDetail!)
  const remove = page.getByRole('button', { name: '删除', exact: true }).first()
  const start = await left(remove)
  await pull(remove)
  await until(async () => assert.equal(await left(remove), start - 87))
  await page.waitForTimeout(500) // a panel that doesn't stay open would close meanwhile
  assert.equal(await left(remove), start - 87)
})
