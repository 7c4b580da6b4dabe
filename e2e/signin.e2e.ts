import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { samplePassword } from '../server/data/advisors'
import { type App, test as appTest, expect, notice, pressAgain, until } from './app'

const [ordinary, withAgreements, noAdvisor, blacklisted] = ['16800000001', '16800000004', '16800000006', '16800000007']
const LOGIN = '/fundmobile/mobile/login'
const SERVICE = '/fundmobile/mobile/service'

/** Without the assessment and the guide to the star grades, which would cover the tabs. */
const test = (name: string, run: (app: App) => Promise<void>) =>
  appTest(name, async (app) => {
    await app.servers.next('/wd/achievements/fapAssessWarn', { times: 99, body: { errorCode: 1, data: null } })
    await app.servers.withoutStarGrade()
    await run(app)
  })

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const phoneField = (page: Page) => page.getByPlaceholder('请输入注册手机号')

async function enter(page: Page, phone: string, password = samplePassword) {
  await phoneField(page).fill(phone)
  await page.getByPlaceholder('请输入登录密码').fill(password)
  await pressAgain(button(page, '登录'))
}
const home = (page: Page) => page.getByRole('tab', { name: '首页' })

/** Draws a line over the points with these ids (1 to 9). */
async function draw(page: Page, pattern: string) {
  const pad = page.getByLabel('手势密码', { exact: true })
  await pad.hover() // waits until it has stopped moving
  const { x, y, width } = (await pad.boundingBox())!
  const [first, ...others] = [...pattern].map((id) => {
    const place = (steps: number) => width * (0.2 + 0.3 * steps)
    return [x + place((Number(id) - 1) % 3), y + place(Math.floor((Number(id) - 1) / 3))] as const
  })
  await page.mouse.move(...first!)
  await page.mouse.down()
  for (const point of others) await page.mouse.move(...point)
  await page.mouse.up()
}

/** Restarts the phone. The app has been opened on it before. */
async function restart(page: Page) {
  await page.evaluate(() => {
    localStorage.setItem('async:@TwoGuideViewed', '1')
    window.phone?.restartHost()
  })
  await page.getByText(/^跳过/).click()
}

const isKnobOnTheRight = (track: Element) =>
  track.lastElementChild!.getBoundingClientRect().left - track.getBoundingClientRect().left > 15

async function openFromMine(page: Page, name: string) {
  await page.getByRole('tab', { name: '我的' }).click()
  await button(page, name).click()
}

test('who may not enter is told so, and nothing typed is lost', async ({ page, openSignIn, servers }) => {
  await openSignIn()
  await button(page, '登录').click()
  await notice(page, '请先输入手机号和密码')
  await enter(page, ordinary, 'wrong2024')
  await notice(page, '手机号或密码不正确')
  await servers.next('/wd/perm/permissionList', { status: 500, body: {} })
  await enter(page, ordinary)
  await notice(page, '服务器繁忙')
  await expect(phoneField(page)).toHaveValue('168 0000 0001')

  for (const phone of [noAdvisor, blacklisted]) {
    await enter(page, phone)
    await expect(page.getByText('您好，您暂无访问权限！')).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(page.getByText('您好，您暂无访问权限！')).toBeHidden()
  }

  const before = (await servers.requests(LOGIN)).length
  await servers.next(LOGIN, { hold: true })
  await enter(page, blacklisted)
  await expect(page.getByText('正在登录..')).toBeVisible()
  await page.keyboard.press('Escape')
  await phoneField(page).fill(ordinary)
  await pressAgain(button(page, '登录'), 2)
  await servers.release(LOGIN)
  await button(page, '跳过').click()
  await expect(home(page)).toBeVisible()
  assert.equal((await servers.requests(LOGIN)).length, before + 2)
})

test('the codes of a picture and of a text message stand in for the password', async (app) => {
  const { page, openSignIn, servers } = app
  await openSignIn()
  await phoneField(page).fill(ordinary)
  await button(page, '使用短信验证码登录').click()
  await page.getByPlaceholder('请输入图形验证码').fill('0')
  await button(page, '获取验证码').click()
  await notice(page, '图形验证码不正确')
  await page.getByPlaceholder('请输入图形验证码').fill(await servers.pictureCode())
  await pressAgain(button(page, '获取验证码'))
  await expect(button(page, '59s')).toBeVisible()
  await phoneField(page).fill('13800000000')
  await expect(button(page, '获取验证码')).toBeVisible() // the countdown is that of the first number
  await phoneField(page).fill(ordinary)
  await expect(page.getByText(/^\d+s$/)).toBeVisible()

  await page.getByPlaceholder('请输入短信验证码').fill('000000')
  await button(page, '登录').click()
  await notice(page, '短信验证码不正确')
  await page.getByPlaceholder('请输入短信验证码').fill(await servers.textCode())
  await pressAgain(button(page, '登录'))
  await button(page, '跳过').click()
  await expect(home(page)).toBeVisible()
})

test('a pattern locks the app, and five wrong ones lead to the sign-in screen', async ({ page, openSignIn }) => {
  await openSignIn()
  await enter(page, ordinary)
  await draw(page, '123')
  await expect(page.getByText('至少连续连接4个点，请重试')).toBeVisible()
  await draw(page, '1478')
  await draw(page, '1236')
  await expect(page.getByText('与首次绘制不一致，请重新绘制')).toBeVisible()
  await draw(page, '1478')
  await draw(page, '1478')
  await expect(home(page)).toBeVisible()

  await restart(page)
  await draw(page, '1236')
  await expect(page.getByText('手势密码错误，还有4次机会')).toBeVisible()
  await draw(page, '1478')
  await expect(home(page)).toBeVisible()

  await restart(page)
  for (const left of [4, 3, 2, 1]) {
    await draw(page, '1236')
    await expect(page.getByText(`手势密码错误，还有${left}次机会`)).toBeVisible()
  }
  await draw(page, '1236')
  await expect(phoneField(page)).toBeVisible()
})

test('a lock that the phone could not store does not count as set', async ({ page, signIn }) => {
  await signIn()
  await openFromMine(page, '登录设置')
  const isPathShown = page.getByRole('switch', { name: '显示手势轨迹' })
  await expect(isPathShown).toBeVisible()
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error('The phone is full')
    }
  })
  await isPathShown.click()
  await notice(page, '设置未能保存，请重试')
  // The knob of the switch must have moved back as well.
  await until(async () => assert(await isPathShown.evaluate(isKnobOnTheRight)))

  await button(page, '修改手势密码').click()
  await draw(page, '1478')
  await draw(page, '1478')
  await notice(page, '手势密码设置异常')
  await expect(page.getByText('为了您的账户安全，请设置手势密码')).toBeVisible()
})

test('agreements are signed with a face before the advisor may work', async ({ page, openSignIn, servers }) => {
  const agreements = page.frameLocator('iframe').first()
  const facePage = page.frameLocator('iframe').last()
  const sign = async (answer: string) => {
    await agreements.getByRole('button', { name: '同意签署' }).click()
    const choice = facePage.getByRole('button', { name: answer })
    // The page is visible a moment before it can talk to the app.
    await until(async () => assert(await choice.evaluate(() => 'Orvela' in window)))
    await choice.click()
  }
  const text = '<a href="/wechat/#/shop/weekNews">服务费规则</a>'
  await servers.next('/wd/WdSignAgreeController/getJujianAgreeTemplate', { body: { errorCode: 1, data: text } })
  await openSignIn()
  await enter(page, withAgreements)
  await button(page, '签署协议').click()
  await button(page, '同意授权并继续').click()
  await agreements.getByText('服务费规则').click()
  await button(page, '返回').click()
  await expect(agreements.getByText('财富工作室协议')).toBeVisible()
  await sign('认证不通过')
  await notice(page, '人脸比对未通过')

  const reason = '签约服务暂不可用'
  await servers.next('/wd/WdSignAgreeController/faceAuthSigned', { body: { errorCode: 0, message: reason } })
  await sign('认证通过')
  await expect(page.getByText(`失败原因: ${reason}`)).toBeVisible()
  await button(page, '重新签约').click()

  await page.getByRole('checkbox', { checked: false }).click()
  await button(page, '同意授权并继续').click()
  await sign('认证通过')
  await button(page, '开始你的展业之旅吧').click()
  await button(page, '跳过').click()
  await expect(home(page)).toBeVisible()
})

test('a forgotten password is replaced, and only the new one signs in', async ({ page, signIn, servers }) => {
  await signIn()
  await openFromMine(page, '登录设置')
  await button(page, '修改登录密码').click()
  await page.getByPlaceholder('请输入当前登录密码').fill('wrong2024')
  await page.getByPlaceholder('密码为6-16位').fill('changed2025')
  await page.getByPlaceholder('请再次输入新的登录密码').fill('changed2025')
  await button(page, '提交').click()
  await notice(page, '原密码不正确')

  await button(page, '忘记密码？找回登录密码').click()
  await page.getByPlaceholder('请输入图形验证码').fill(await servers.pictureCode())
  await button(page, '获取验证码').click()
  await page.getByPlaceholder('请输入短信验证码').fill(await servers.textCode())
  await button(page, '下一步').click()
  await page.getByPlaceholder('设置新密码').fill('changed 2025')
  await page.getByPlaceholder('确认新密码').fill('changed2025')
  await button(page, '完成').click()
  await notice(page, '密码重置成功')
  await expect(page.getByRole('heading', { name: '登录设置' })).toBeVisible()

  // The session has ended on the server, so the next request leads to the sign-in screen.
  await page.evaluate(() => fetch('/__host/session', { method: 'DELETE' }))
  await button(page, '修改登录密码').click()
  await page.getByPlaceholder('请输入当前登录密码').fill('changed2025')
  await page.getByPlaceholder('密码为6-16位').fill(samplePassword)
  await page.getByPlaceholder('请再次输入新的登录密码').fill(samplePassword)
  await button(page, '提交').click()
  await notice(page, '登录已过期')
  await enter(page, ordinary)
  await notice(page, '手机号或密码不正确')
  await enter(page, ordinary, 'changed 2025')
  await expect(home(page)).toBeVisible()
})

test('an answer that comes after the advisor has left a screen closes no other', async ({ page, signIn, servers }) => {
  await signIn()
  await openFromMine(page, '登录设置')
  await button(page, '修改登录密码').click()
  await page.getByPlaceholder('请输入当前登录密码').fill(samplePassword)
  await page.getByPlaceholder('密码为6-16位').fill('changed2025')
  await page.getByPlaceholder('请再次输入新的登录密码').fill('changed2025')
  await servers.next(SERVICE, { operation: '70000003', hold: true })
  await button(page, '提交').click()
  await expect(page.getByText('修改中..')).toBeVisible()
  await page.keyboard.press('Escape') // closes the loading box
  await expect(page.getByText('修改中..')).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: '修改登录密码' })).toBeHidden()
  await servers.release(SERVICE)
  await notice(page, '密码修改成功')
  await expect(page.getByRole('heading', { name: '登录设置' })).toBeVisible()
})

test('an account stays closed to its advisor until the cancellation is withdrawn', async (app) => {
  const { page, signIn, servers } = app
  await signIn()
  await openFromMine(page, '注销账户')
  await button(page, '提交申请').click()
  await button(page, '获取验证码').click()
  await page.getByPlaceholder('请输入验证码').fill(await servers.textCode())
  await button(page, '确认').dblclick()
  await button(page, '我知道了').click()
  assert.equal((await servers.requests('/wd/LcsUnsubscribe/sendApplication')).length, 1)

  await enter(page, ordinary)
  await button(page, '撤销销户').click()
  await button(page, '确认').click()
  await expect(page.getByText('销户审核中')).toBeHidden()
  await pressAgain(button(page, '登录'))
  await expect(home(page)).toBeVisible()
})

test('a session that ends in the middle of a form takes nothing typed with it', async ({ page, signIn, servers }) => {
  const openForm = async () => {
    await pressAgain(button(page, '规划'))
    await button(page, '检视订单').click()
    await page
      .getByRole('button', { name: /KYC进行中/ })
      .first()
      .click()
    await button(page, '继续KYC内容').click()
  }
  const house = page.getByRole('textbox', { name: '房产' })
  await signIn()
  await button(page, '规划').click()
  await button(page, '我知道了').click()
  await page.keyboard.press('Escape')
  await openForm()
  await house.fill('320')
  await house.blur()
  await page.evaluate(() => fetch('/__host/session', { method: 'DELETE' }))
  await button(page, '下一步').click()
  await enter(page, ordinary)
  await openForm()
  await expect(house).toHaveValue('320')
  assert.equal((await servers.requests('/zjwz/kyc/addKycSetting')).length, 1)
})
