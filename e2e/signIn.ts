import type { Page } from 'playwright-core'
import { samplePassword } from '../server/data/advisors'

export async function signIn(page: Page, phone = '16800000001') {
  await openSignIn(page)
  await submitSignIn(page, phone)
  await page.getByRole('tab', { name: '首页' }).waitFor()
}

/** On the sign-in screen, with the first sign-in of that advisor on this phone. */
export async function submitSignIn(page: Page, phone = '16800000001') {
  await page.getByPlaceholder('请输入注册手机号').fill(phone)
  await page.getByPlaceholder('请输入登录密码').fill(samplePassword)
  await page.getByRole('button', { name: '登录', exact: true }).click()
  await page.getByRole('button', { name: '跳过' }).click() // no gesture password
}

/** As after a restart of the app's script: the host then knows already that nobody is signed in. */
export async function openSignIn(page: Page) {
  await page.goto('/', { waitUntil: 'domcontentloaded' }) // the played host has started, and forgotten all
  await page.evaluate(() => sessionStorage.setItem('orvela.host.authFlag', 'unlogin'))
  await page.reload()
}
