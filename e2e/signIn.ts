import type { Page } from 'playwright-core'
import { samplePassword } from '../server/data/advisors'

export async function signIn(page: Page, phone = '16800000001') {
  await openSignIn(page)
  await submitSignIn(page, phone)
  await page.getByRole('tab', { name: '首页' }).waitFor()
}

/** Fills in the sign-in screen. It must be the first sign-in of that advisor on this phone. */
export async function submitSignIn(page: Page, phone = '16800000001') {
  await page.getByPlaceholder('请输入注册手机号').fill(phone)
  await page.getByPlaceholder('请输入登录密码').fill(samplePassword)
  await page.getByRole('button', { name: '登录', exact: true }).click()
  await page.getByRole('button', { name: '跳过' }).click() // no gesture password
}

/** Opens the sign-in screen as after a restart of the script, when the host knows that nobody is signed in. */
export async function openSignIn(page: Page) {
  await page.goto('/', { waitUntil: 'domcontentloaded' }) // this starts the played host, which forgets its state
  await page.evaluate(() => sessionStorage.setItem('orvela.host.authFlag', 'unlogin'))
  await page.reload()
}
