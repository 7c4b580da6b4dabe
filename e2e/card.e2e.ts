import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import {
  type App,
  back,
  button,
  expect,
  field,
  notice,
  paste,
  press,
  pressAgain,
  releaseLate,
  tab,
  test,
  type,
  until,
} from './app'

/** The reply must take a second, because buttons ignore a press that follows too quickly. */
const failure = { delay: 1000, status: 500, body: {} }

async function openMine({ page, signIn, servers }: App) {
  await servers.withoutStarGrade()
  await signIn()
  await tab(page, '我的').click()
}

async function editCard(app: App) {
  await openMine(app)
  await press(app.page, '个人名片')
  await press(app.page, '编辑名片')
}

async function choosePicture(page: Page) {
  const chooser = page.waitForEvent('filechooser')
  await page.getByText('从相册选取').click()
  await (await chooser).setFiles('src/res/images/ic_photo_add.png')
}

/** Closes the loading box with the back key. The request goes on. */
async function leaveBox(page: Page, text: string) {
  const box = page.getByText(text)
  await expect(box).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(box).toBeHidden()
}

test('what is being changed on the card outlasts the other editors', async (app) => {
  const { page, servers } = app
  await editCard(app)
  const upload = '/fundmobile/mobile/wdPicUploadController'
  await servers.next(upload, { hold: true })
  for (const _photo of ['first', 'better']) {
    await press(page, '上传个人风采照片')
    await choosePicture(page)
    await leaveBox(page, '上传中..')
  }

  await press(page, '编辑个人介绍')
  await field(page, '个人介绍').fill('陪您慢慢变富')
  await press(page, '编辑个性标签')
  await page.getByRole('checkbox', { name: '善于倾听' }).click()
  await servers.release(upload)
  await press(page, '保存')
  await press(page, '编辑基本信息')
  await field(page, '展业昵称').fill('小安')
  await press(page, '保存')
  await expect(page.getByText('善于倾听')).toBeVisible()
  await expect(page.locator('img[src*="/uploads/"]').first()).toBeVisible()

  await servers.next('/wd/MorningPaper/updatePersonInfo', failure)
  await press(page, '完成')
  await notice(page, '服务器繁忙')
  await press(page, '完成')
  await notice(page, '更新成功')
  const saved = (await servers.requests('/wd/MorningPaper/updatePersonInfo')).at(-1)!.params
  assert.match(saved.PIC_LOCAL_ADDRESS!, /^\/uploads\//)
  assert.equal((await servers.requests(upload)).length, 2)
  assert.deepEqual([saved.NICK_NAME, saved.INTRODUCTION], ['小安', '陪您慢慢变富'])
})

test('what is typed while the card is being saved is not lost', async (app) => {
  const { page, servers } = app
  const update = '/wd/MorningPaper/updatePersonInfo'
  await openMine(app)
  await press(page, '个人名片')
  await press(page, '编辑基本信息')
  await servers.next(update, { hold: true })
  await type(page, '展业昵称', '小按')
  await press(page, '保存')
  await leaveBox(page, '更新中..')
  await type(page, '展业昵称', '安', '按')
  await releaseLate(app, update)
  await notice(page, '个人名片信息更新成功')
  await pressAgain(button(page, '保存'))
  await expect(page.getByRole('heading', { name: '个人名片' })).toBeVisible()
  assert.deepEqual(
    (await servers.requests(update)).map(({ params }) => params.NICK_NAME),
    ['小按', '小安'],
  )
})

test('a card that was read before a save undoes nothing, on the screen or on the server', async (app) => {
  const { page, servers } = app
  const [read, update] = ['/wd/MorningPaper/queryPersonInfo', '/wd/MorningPaper/updatePersonInfo']
  const firstReading = page.waitForResponse((response) => response.url().endsWith(read))
  await openMine(app)
  const body: unknown = await (await firstReading).json()
  await servers.next(read, { hold: true, body })
  await press(page, '个人名片')
  await press(page, '编辑名片')
  await press(page, '编辑个人介绍')
  await field(page, '个人介绍').fill('陪您慢慢变富')
  await press(page, '完成')
  await notice(page, '更新成功')
  await releaseLate(app, read)

  await press(page, '编辑名片')
  await expect(page.getByText('陪您慢慢变富')).toBeVisible()
  await page.getByRole('switch', { name: '个人风采' }).click()
  await press(page, '完成')
  await until(async () => {
    const saved = (await servers.requests(update)).map(({ params }) => [params.INTRODUCTION, params.STYLE_HIDE])
    assert.deepEqual(saved, [
      ['陪您慢慢变富', '1'],
      ['陪您慢慢变富', '0'],
    ])
  })
})

test('a form is saved as it was pressed, with the photo that was still going up, though it was left', async (app) => {
  const { page, servers } = app
  const [upload, update] = ['/fundmobile/mobile/wdPicUploadController', '/wd/MorningPaper/updatePersonInfo']
  const saved = async () =>
    (await servers.requests(update)).map(({ params }) => [params.NICK_NAME, params.HEAD_PIC?.slice(0, 9)])
  await openMine(app)
  await press(page, '个人名片')
  await press(page, '编辑基本信息')
  await servers.next(upload, { hold: true })
  await press(page, '上传头像')
  await choosePicture(page)
  await leaveBox(page, '上传中..')
  await type(page, '展业昵称', '小安')
  await press(page, '保存')
  await leaveBox(page, '上传中..')
  await type(page, '展业昵称', '', '安')
  await back(page)
  await servers.release(upload)
  await notice(page, '个人名片信息更新成功')
  await expect(page.getByText('小安', { exact: true })).toBeVisible()
  assert.deepEqual(await saved(), [['小安', '/uploads/']])
})

test('a corrected number from the contacts and a photo chosen just before are saved with the card', async (app) => {
  const { page, servers } = app
  await openMine(app)
  await press(page, '个人名片')
  await press(page, '编辑基本信息')
  await type(page, '手机号', '', '168 0000 0001')
  await paste(page, '手机号', '\u202D138 0013 8000\u202C') // as iPhones copy it
  await type(page, '手机号', '139', '138 ')
  await press(page, '上传头像')
  await choosePicture(page)
  await press(page, '保存')
  await notice(page, '个人名片信息更新成功')
  const [saved] = await servers.requests('/wd/MorningPaper/updatePersonInfo')
  assert.equal(saved!.params.PHONE_NUM, '13900138000')
  assert.match(saved!.params.HEAD_PIC!, /^\/uploads\//)
})

test('what is typed on the card outlasts a reading that fails', async (app) => {
  const { page, servers } = app
  const read = '/wd/MorningPaper/queryPersonInfo'
  await openMine(app)
  await press(page, '个人名片')
  await servers.next(read, { hold: true, status: 500, body: {} })
  await press(page, '编辑基本信息')
  await field(page, '展业昵称').fill('小安')
  await releaseLate(app, read)
  await press(page, '保存')
  await notice(page, '个人名片信息更新成功')
  await expect(page.getByText('小安', { exact: true })).toBeVisible()
})

test('a change of the card that is still being saved is told only when the server has it', async (app) => {
  const { page, servers } = app
  const update = '/wd/MorningPaper/updatePersonInfo'
  await editCard(app)
  await press(page, '编辑个人介绍')
  await field(page, '个人介绍').fill('陪您慢慢变富')
  await servers.next(update, { hold: true, status: 500, body: {} })
  await press(page, '完成')
  await leaveBox(page, '更新中..')
  await pressAgain(button(page, '完成'))
  await expect(page.getByText('更新中..')).toBeVisible()
  await servers.release(update)
  await notice(page, '服务器繁忙')
  await expect(page.getByText('陪您慢慢变富')).toBeVisible()
  await pressAgain(button(page, '完成'))
  await notice(page, '更新成功')
})

test('a poster seen before bears the new name of the card', async (app) => {
  const { page } = app
  await openMine(app)
  const poster = async (name: string) => {
    await tab(page, '首页').click()
    await press(page, '获客海报')
    await press(page, '长期主义')
    await expect(page.locator(`img[src*="name=${encodeURIComponent(name)}"]`).first()).toBeVisible()
    await back(page)
    await back(page)
  }
  await poster('沈予安')
  await tab(page, '我的').click()
  await press(page, '个人名片')
  await press(page, '编辑名片')
  await press(page, '编辑基本信息')
  await field(page, '展业昵称').fill('小安')
  await press(page, '保存')
  await press(page, '完成')
  await back(page)
  await poster('小安')
})

test('social accounts that did not load with the card load before they are edited', async (app) => {
  const { page, servers } = app
  await openMine(app)
  await servers.next('/wd/MorningPaper/querySocialInfoByIndex', { status: 500, body: {} })
  await press(page, '个人名片')
  await press(page, '编辑名片')
  await press(page, '编辑个人社交信息')
  await expect(field(page, '微信号')).toHaveValue('orvela-sya001')
})

test('a refused certificate is corrected and looked at again', async (app) => {
  const { page, servers } = app
  await editCard(app)
  await press(page, '添加证书')
  await press(page, /保险从业资格证书.*审核不通过/)
  await press(page, '删除证书照片')
  await press(page, '添加证书照片')
  await choosePicture(page)
  const submit = page.getByRole('button', { name: '提交' })
  await until(async () => assert.ok(await submit.isEnabled()))
  const upload = '/wd/TPlannerCredentialsFileController/upload'
  await servers.next(upload, failure)
  await submit.click()
  await notice(page, '上传失败，请稍后重试')
  await submit.click()
  await expect(page.getByRole('button', { name: /保险从业资格证书.*审核中/ })).toBeVisible()
  const [first, second] = (await servers.requests(upload)).map(({ params }) => params)
  assert.deepEqual(first, second)
})

test('the first number of a refused certificate can be handed in after another one', async (app) => {
  const { page, servers } = app
  const upload = '/wd/TPlannerCredentialsFileController/upload'
  await editCard(app)
  await press(page, '添加证书')
  await press(page, /保险从业资格证书.*审核不通过/)
  const number = field(page, '保险从业资格证书编号')
  const first = await number.inputValue()
  await number.fill('BX-2030')
  await servers.next(upload, { hold: true })
  await press(page, '提交')
  await leaveBox(page, '正在提交...')
  await number.fill(first)
  await releaseLate(app, upload)
  await pressAgain(button(page, '提交'))
  await expect(page.getByRole('button', { name: /保险从业资格证书.*审核中/ })).toBeVisible()
  const sent = (await servers.requests(upload)).map(({ params }) => params.credentialsList)
  assert.deepEqual(
    sent.map((documents) => JSON.parse(documents!)[0].credentialsNum),
    ['BX-2030', first],
  )
})

test('the visits of a month load again after a failure, and only once', async (app) => {
  const { page, servers } = app
  await openMine(app)
  await press(page, /昨日访问/)
  const chart = page.getByText('各时段累计访问次数')
  await expect(chart).toBeVisible()
  const trends = '/wd/WdCustomerVisit/queryVisitPerson'
  await servers.next(trends, { status: 500, body: {} })
  const [week, month] = ['近7日', '近30日'].map((name) => page.getByRole('tab', { name }))
  await month!.click()
  await press(page, '网络开小差，点击重新加载')
  await expect(chart).toBeVisible()
  await week!.click()
  await month!.click()
  await expect(chart).toBeVisible()
  const days = (await servers.requests(trends)).map(({ params }) => params.DAYS)
  assert.deepEqual(days, ['7', '30', '30'])
})
