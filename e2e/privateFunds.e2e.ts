import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { privateCategories } from '../server/data/privateShelf'
import { privateFunds } from '../server/data/products'
import { button, expect, notice, press, pressAgain, tab, test, until } from './app'
import { openScreen, takeNavigation } from './tourGuide'

const PRODUCTS = '/fund/onlinePriFund/categoryProductList'
const EXAM = '/wd/WdSimuWhiteListTestController'

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

test('the shelf asks who may buy, recovers from a failure and leads into a category', async ({
  page,
  signIn,
  servers,
}) => {
  await signIn()
  await tab(page, '产品').click()
  await servers.next(PRODUCTS, { status: 500 })
  await tab(page, '私募基金').click()
  await page.getByText('网络开小差，点击重新加载').click()
  const notice = title(page, '合格投资者说明')
  await expect(notice).toBeVisible()
  await press(page, '确认')
  await expect(notice).toBeHidden()
  await tab(page, '公募基金').click()
  await tab(page, '私募基金').click()
  await expect(notice).toBeVisible()
  await press(page, '确认')

  await press(page, '指数增强')
  const chosen = page.getByRole('radio', { checked: true })
  await expect(chosen.nth(1)).toHaveText('指数增强(4)')
  await expect(page.getByText(privateFunds[7]!.name).last()).toBeVisible()

  // After several quick changes of a filter, only the last choice is loaded.
  const [strategies, risks] = privateCategories()
  const before = (await servers.requests(PRODUCTS)).length
  const filters = [strategies!.childCategoryList[0]!, strategies!.childCategoryList[4]!].map(
    ({ categoryName, productCount }) => `${categoryName}(${productCount})`,
  )
  // Pressed by a script in the page, because a busy machine would be slower than a hand.
  await page.getByRole('radio').evaluateAll(
    (radios: HTMLElement[], names) => {
      for (const name of names) radios.find(({ textContent }) => textContent === name)?.click()
    },
    [...filters, risks!.categoryName],
  )
  await expect(chosen.nth(1)).toHaveText(/^所有/)
  const asked = await until(async () => {
    const requests = (await servers.requests(PRODUCTS)).slice(before)
    assert.ok(requests.length > 0)
    return requests
  })
  assert.deepEqual(
    asked.map(({ params }) => params),
    [{ rootCategoryId: risks!.id }],
  )
})

test('a document of a fund goes to an address that can be one', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'PrivateAppointProductDetail', { productId: privateFunds[0]!.code })
  await page
    .getByRole('button', { name: /^邮件发送/ })
    .first()
    .click()
  const address = page.getByPlaceholder('接收附件的邮箱')
  await address.fill('lin@')
  await press(page, '发送')
  await expect(page.getByText('邮箱格式错误')).toBeVisible()
  await address.fill('lin@example.com')
  await pressAgain(button(page, '发送'))
  await notice(page, '发送成功')
  const [sent] = await servers.requests('/simu/privateProductLibrary/sendProductLibraryEmail')
  assert.equal(sent?.params.toUser, 'lin@example.com')
  assert.match(sent?.params.fullUri ?? '', /^http:.*\/hedge\/documents\/.*\.pdf$/)
})

/** Buttons ignore a second press within a second. */
const SLOW = 1000

const question = (id: string) => ({
  id,
  questionItemContent: `第${id}问`,
  correctAnswer: 'A',
  questionOptionList: ['A', 'B'].map((code) => ({
    questionItemId: id + code,
    optionItemCode: code,
    optionItemContent: `答案${code}`,
  })),
})
const paper = { testQuestionList: [question('1'), question('2')], questionItemPoint: 50, smbmdPassScore: 100 }

test('the road to the white list, from a failed exam to the review', async ({ page, signIn, servers }) => {
  await takeNavigation(page)
  await signIn()
  await openScreen(page, 'PrivateWhiteListEnter', {})
  await servers.next(`${EXAM}/getRandomTestQuestionList`, { times: 2, body: { status: 'success', data: paper } })
  const option = (name: string) => page.getByRole('radio', { name })
  const choose = async (place: string, name: string) => {
    await expect(page.getByText(`第${place}问`)).toBeVisible()
    await option(name).click()
  }

  await press(page, '开始考试')
  await choose('1', '答案A')
  await expect(page.getByText('第2问')).toBeVisible()
  // The second answer counts, and the card opens only once. A script presses both, as the card opens after a moment.
  await page.getByRole('radio').evaluateAll((options: HTMLElement[]) => {
    for (const each of options) each.click()
  })
  await press(page, '交卷')
  await expect(page.getByText('考试成绩：50分')).toBeVisible()
  await press(page, '重新考试')

  await press(page, '开始考试')
  await choose('1', '答案A')
  await choose('2', '答案A')
  await servers.next(`${EXAM}/doPassTest`, { delay: SLOW, body: { status: 'fail', message: '稍后再交' } })
  await press(page, '交卷')
  await expect(page.getByText('稍后再交')).toBeVisible()
  await press(page, '交卷')
  await press(page, '上传资料')

  await press(page, '上传图片')
  const chooser = page.waitForEvent('filechooser')
  await press(page, '从相册选取')
  await (await chooser).setFiles('src/res/images/ic_photo_add.png')
  const upload = '/fundmobile/mobile/wdSimuWhiteListTestUploadApply'
  await servers.next(upload, { delay: SLOW, body: { RETURN: { FLAG: 'F', MSG: '照片过大' } } })
  await press(page, '提交审核')
  await expect(page.getByText('照片过大')).toBeVisible()
  await press(page, '提交审核')
  await expect(title(page, '申请审核中')).toBeVisible()
  await servers.next(`${EXAM}/getTestState`, { status: 500, body: {} })
  const refusal = page.waitForResponse(/getTestState/)
  await press(page, '我知道了')
  await refusal
  // The list of all tools asks for itself.
  await page.getByRole('button', { name: '更多', exact: true }).first().click()
  await expect(page.getByText('审核中', { exact: true })).toBeVisible()
})
