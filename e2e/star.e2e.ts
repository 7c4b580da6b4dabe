import assert from 'node:assert/strict'
import { back, button, expect, field, notice, press, pressAgain, releaseLate, tab, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

test('a health gift is remembered once a day, activated and given away', async ({ page, signIn, servers }) => {
  await signIn()
  await press(page, /星级财富顾问/)
  await press(page, '前往激活')
  const activate = page.getByRole('button', { name: '激活', exact: true })
  await expect(activate).toHaveCount(3)

  await activate.first().click()
  const card = page.frameLocator('iframe')
  await card.getByRole('button', { name: '立即激活' }).click()
  await expect(card.getByText('已激活')).toBeVisible()
  await page.goBack()
  await expect(activate).toHaveCount(2)

  await servers.next('/star/autoLoginToken', { body: { errorCode: 0, message: '该卡暂不可使用' } })
  await page.getByRole('button', { name: '使用' }).first().click()
  await expect(page.getByText('该卡暂不可使用')).toBeVisible()

  await page.goBack()
  await expect(page.getByRole('heading', { name: '我的权益' })).toBeVisible()
  await page.goBack()
  await press(page, /星级财富顾问/)
  await expect(page.getByRole('button', { name: 'Tervale健康礼包' })).toBeVisible()
  await expect(page.getByRole('button', { name: '前往激活' })).toBeHidden()
})

test('binding a school account shows whose it is, and brings the coins there', async (app) => {
  const { page, signIn, servers } = app
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'KqSchoolGoldCoin', {})
  await press(page, '去绑定')
  const phone = page.getByPlaceholder('请输入商学注册手机号')

  // The name for the first number arrives after that for the second.
  await servers.next('/star/findBizcollegeUser', { hold: true })
  await phone.fill('16800000003')
  await phone.fill('16800000002')
  await expect(page.getByText('商学昵称：程若溪同学')).toBeVisible()
  await releaseLate(app, '/star/findBizcollegeUser')
  await expect(page.getByText('商学昵称：程若溪同学')).toBeVisible()

  // A wrong code that is still being checked doesn't delay the right one.
  await servers.next('/star/sendCode/bindCode', { hold: true })
  await page.getByPlaceholder('请输入图形验证码').fill('0')
  await press(page, '获取验证码')
  await expect(page.getByText('发送中..')).toBeVisible()
  await page.goBack()
  await page.getByPlaceholder('请输入图形验证码').fill(await servers.pictureCode())
  await pressAgain(button(page, '获取验证码'))
  await page.getByPlaceholder('请输入短信验证码').fill(await servers.textCode())
  await press(page, '立即绑定')
  await expect(page.getByText('Tavric商学账户：16800000002')).toBeVisible()
  await expect(page.getByText('发放成功').first()).toBeVisible()
})

test('friends who can no longer be loaded make way for what says so', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'StarRatingData', { currentStar: '6' })
  const rows = page.getByText('证券类私募存续投资规模', { exact: true })
  await expect(rows.nth(1)).toBeVisible()
  await tab(page, '公募').click()
  await expect(rows).toHaveCount(0)
  await expect(page.getByText('非货公募存量规模', { exact: true }).nth(1)).toBeVisible()
  await servers.next('/star/customerDetails', { body: { errorCode: 0, message: '好友明细暂不可用' } })
  await tab(page, '合计').click()
  await expect(page.getByText('已为您筛选出 -- 个好友')).toBeVisible()
  await press(page, /好友明细暂不可用/)
  await expect(rows.nth(1)).toBeVisible()
})

test('an honor list that fails says so; the next one begins under the tabs wherever the head stands', async (app) => {
  const { page, signIn, servers } = app
  await takeNavigation(page)
  await signIn()
  await servers.next('/wd/ptot/rank/listRank', { body: { errorCode: 0, message: '排名暂不可用' } })
  await openScreen(page, 'HonorRoll', {})
  await page.getByText('排名暂不可用').click()
  await expect(page.getByText('入围钻石理财师')).toBeVisible()

  await page.mouse.move(200, 600)
  await page.mouse.wheel(0, 900)
  const tab = page.getByRole('tab', { name: '全球百万圆桌' })
  await tab.click()
  await until(async () => {
    const [tabs, list] = [await tab.boundingBox(), await page.getByText('入围顶级会员TOT').boundingBox()]
    assert.ok(tabs && list && tabs.y < 60 && list.y < tabs.y + 200, `${tabs?.y} ${list?.y}`)
  })
})

test('a certificate handed in on a weak line is not asked for again', async ({ page, signIn, servers }) => {
  await signIn('16800000008')
  await press(page, '进入首页')
  await press(page, /星级财富顾问/)
  await press(page, '关闭') // the reminder of a gift
  await press(page, '去认证')
  await field(page, '基金从业资格证书编号').fill('JJ-2030')
  await page.getByText('请选择获证时间').first().click()
  await press(page, '确定')
  await page.getByRole('button', { name: '添加证书照片' }).first().click()
  const chooser = page.waitForEvent('filechooser')
  await press(page, '从相册选取')
  await (await chooser).setFiles('src/res/images/ic_photo_add.png')

  await servers.next('/wd/TPlannerCredentialsTreeController/getTree', { status: 500, body: {} })
  await press(page, '提交')
  await expect(page.getByRole('button', { name: /基金从业资格证书.*审核中/ })).toBeVisible()
  await back(page)
  await pressAgain(button(page, '去认证'))
  await notice(page, '基金从业资格证书已上传')
})
