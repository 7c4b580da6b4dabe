/*
 * Measures how smoothly the long list scrolls and how much memory it gains on the way. It builds
 * and serves longListApp.tsx, turns the wheel until the last row shows, and returns two lines to
 * print.
 */
import type { Browser } from 'playwright-core'
import { watchFrames } from './frames'
import { buildPage, serve, withPage } from './page'

/** Scrolls through five thousand rows as fast as a thumb, and measures each frame. */
export async function measureLongList(browser: Browser): Promise<string[]> {
  const site = await serve(await buildPage('longListApp.tsx'))
  const lines = await withPage(browser, async (page) => {
    await page.goto(site.address)
    await page.getByText('好友0', { exact: true }).waitFor()
    const devTools = await page.context().newCDPSession(page)
    // Collecting garbage first leaves only the objects still in use, so that both readings can be
    // compared.
    const memory = async () => {
      await devTools.send('HeapProfiler.collectGarbage')
      return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6
    }

    const before = await memory()
    const frames = await watchFrames(page)
    await page.mouse.move(195, 400)
    const end = page.getByText('好友4999', { exact: true })
    while (!(await end.isVisible())) await page.mouse.wheel(0, 1600)
    // Read before the second memory figure, as the forced collection could pause the page and
    // count as a slow frame.
    const smoothness = await frames()
    const after = await memory()
    return [
      `Scrolling 5000 rows: ${smoothness}`,
      `Memory: ${before.toFixed(1)} MB at the first row, ${after.toFixed(1)} MB at the last`,
    ]
  })
  await site.close()
  return lines
}
