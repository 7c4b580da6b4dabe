import assert from 'node:assert/strict'
import { back, expect, tab, test, until } from './app'

const FRIENDS = '/wd/achievements/cusManagement'

test('a long list keeps its place under a friend, and asks for nothing meanwhile', async ({
  page,
  signIn,
  servers,
}) => {
  await signIn()
  await tab(page, '好友').click()
  const rows = page.getByRole('button', { name: /公募存量/ }).filter({ visible: true })
  await expect(rows.first()).toBeVisible()
  await page.mouse.move(195, 600)
  await until(async () => {
    await page.mouse.wheel(0, 1600)
    assert.ok((await servers.requests(FRIENDS)).length >= 4)
  })
  const inTheMiddle = () =>
    page.evaluate(() => document.elementFromPoint(195, 400)?.closest('[role~=button]')?.textContent)
  const friend = await until(async () => {
    const name = await inTheMiddle()
    await page.waitForTimeout(300)
    assert.ok(name && name === (await inTheMiddle()), 'The list has not come to rest')
    return name
  })
  const asked = (await servers.requests(FRIENDS)).length

  await page.mouse.click(195, 400)
  await expect(page.getByRole('heading', { name: '好友详情' })).toBeVisible()
  await page.waitForTimeout(1000) // a list that still ran under another screen would have loaded more by now
  await back(page)
  await until(async () => assert.equal(await inTheMiddle(), friend))
  assert.equal((await servers.requests(FRIENDS)).length, asked)
})
