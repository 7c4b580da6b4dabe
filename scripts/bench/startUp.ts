import type { Browser } from 'playwright-core'
import { buildPage, serve, withPage } from './page'

const ROUNDS = 7

/** From opening the address to a sign-in button, beside an app of the same libraries that has nothing else. */
export async function measureStartUp(browser: Browser): Promise<string[]> {
  const app = await serve(process.env.SITE ?? 'dist/web')
  const emptyApp = await serve(await buildPage('emptyApp.tsx'))
  const times: { app: number[]; emptyApp: number[] } = { app: [], emptyApp: [] }
  let scriptSize = 0
  // In turns, so that a busy moment of the machine strikes both.
  for (let round = 0; round < ROUNDS; round++) {
    const start = await open(browser, app.address)
    times.app.push(start.time)
    scriptSize = start.scriptSize
    times.emptyApp.push((await open(browser, emptyApp.address)).time)
  }
  await Promise.all([app.close(), emptyApp.close()])
  const [appTime, emptyTime] = [median(times.app), median(times.emptyApp)]
  return [
    `Sign-in can be used after ${appTime} ms, ${(appTime / emptyTime).toFixed(1)} times an empty app (${emptyTime} ms)`,
    `Script loaded until then: ${(scriptSize / 1e6).toFixed(2)} MB`,
  ]
}

/** Nobody is signed in, and the host knows: so neither app shows anything before its sign-in button. */
function open(browser: Browser, address: string) {
  return withPage(browser, async (page) => {
    const devTools = await page.context().newCDPSession(page)
    await devTools.send('Network.setCacheDisabled', { cacheDisabled: true })
    await page.goto(address, { waitUntil: 'domcontentloaded' })
    await page.evaluate(() => sessionStorage.setItem('orvela.host.authFlag', 'unlogin'))

    const begin = performance.now()
    await page.reload({ waitUntil: 'commit' })
    await page.getByRole('button', { name: '登录', exact: true }).waitFor()
    const time = Math.round(performance.now() - begin)
    const scriptSize = await page.evaluate(() =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name }) => name.endsWith('.js'))
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
    )
    return { time, scriptSize }
  })
}

const median = (values: number[]) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)]!
