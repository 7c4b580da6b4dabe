import type { Browser } from 'playwright-core'
import { signIn } from '../../e2e/signIn'
import { allAdvisors } from '../../server/data/advisors'
import { friendsOf } from '../../server/data/friends'
import { resetState } from '../../server/data/state'
import { watchFrames } from './frames'
import { serve, withPage } from './page'

/**
 * Opens and scrolls the friends tab of an advisor with few friends and one with many. Both should take the same time.
 */
export async function measureFriendsTab(browser: Browser): Promise<string[]> {
  return [await measureWith(browser, 50), await measureWith(browser, 5000)]
}

async function measureWith(browser: Browser, friendCount: number): Promise<string> {
  resetState()
  const advisor = allAdvisors()[0]!
  advisor.friendCount = friendCount
  friendsOf(advisor) // makes the sample data now, so that its time isn't counted
  const site = await serve(process.env.SITE ?? 'dist/web')
  const result = await withPage(
    browser,
    async (page) => {
      await signIn(page, advisor.phone)
      const begin = performance.now()
      await page.getByRole('tab', { name: '好友' }).click()
      await page
        .getByRole('button', { name: /公募存量/ })
        .first()
        .waitFor()
      const time = Math.round(performance.now() - begin)

      const frames = await watchFrames(page)
      await page.mouse.move(195, 600)
      const end = page.getByText('暂无更多内容')
      while (!(await end.isVisible())) await page.mouse.wheel(0, 1600)
      return `open after ${time} ms, then to the last friend: ${await frames()}`
    },
    site.address,
  )
  await site.close()
  return `Friends tab with ${friendCount} friends: ${result}`
}
